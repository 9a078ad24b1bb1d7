namespace Velto;

/// <summary>Nothing to see; all that the shop shows are popups.</summary>
public class ShopView : ShopViewBase;
