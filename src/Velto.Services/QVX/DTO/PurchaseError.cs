namespace QVX.DTO;

/// <summary>A purchase that failed.</summary>
public class PurchaseError : Error
{
    public string? tid;
    public string? purchaseData;

    public PurchaseError() { }

    public PurchaseError(Error err, string? tid)
        : base(err.code, err.domain, err.message) => this.tid = tid;
}
