namespace Velto;

/// <summary>Opens the shop.</summary>
public class ShopOpenEvent;
