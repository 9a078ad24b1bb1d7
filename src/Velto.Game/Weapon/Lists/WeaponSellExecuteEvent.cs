namespace Velto;

/// <summary>The chosen weapons are to be sold.</summary>
public class WeaponSellExecuteEvent;
