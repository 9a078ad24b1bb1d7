namespace Velto;

/// <inheritdoc cref="ItemConsumableListViewModel"/>
public class ItemConsumableListView : ItemConsumableListViewBase;
