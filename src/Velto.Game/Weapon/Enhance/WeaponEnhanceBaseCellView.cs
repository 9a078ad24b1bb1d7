namespace Velto;

/// <summary>A weapon that can be enhanced.</summary>
public class WeaponEnhanceBaseCellView : WeaponCellView;
