namespace Velto;

/// <inheritdoc cref="ItemFragmentListViewModel"/>
public class ItemFragmentListView : ItemFragmentListViewBase;
