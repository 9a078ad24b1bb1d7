namespace Velto;

/// <inheritdoc cref="ItemMaterialListViewModel"/>
public class ItemMaterialListView : ItemMaterialListViewBase;
