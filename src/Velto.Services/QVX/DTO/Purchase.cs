namespace QVX.DTO;

/// <summary>A purchase that was paid and waits for delivery.</summary>
public class Purchase
{
    public string? tid;
    public string? productId;

    /// <summary>The store's own record, a JSON text.</summary>
    public string? purchaseData;
    public string? signature;
}
