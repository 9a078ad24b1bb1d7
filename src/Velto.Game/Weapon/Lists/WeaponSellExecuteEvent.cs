namespace Velto;

/// <summary>The chosen weapons are to be sold.</summary>
[Spare]
public class WeaponSellExecuteEvent;
