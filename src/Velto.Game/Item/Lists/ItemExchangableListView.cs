namespace Velto;

/// <inheritdoc cref="ItemExchangableListViewModel"/>
public class ItemExchangableListView : ItemExchangableListViewBase;
