namespace Velto;

/// <summary>The store has finished a purchase.</summary>
public class ShopPurchaseFinishEvent;
