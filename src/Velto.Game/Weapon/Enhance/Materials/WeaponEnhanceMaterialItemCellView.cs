namespace Velto;

/// <summary>Polish or a note that can be used up.</summary>
public class WeaponEnhanceMaterialItemCellView : ItemCellView;
