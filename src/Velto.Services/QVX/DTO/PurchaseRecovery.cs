namespace QVX.DTO;

/// <summary>A paid purchase that an earlier run left undelivered.</summary>
public class PurchaseRecovery
{
    /// <summary>A digest of the account that paid; none in those of older versions.</summary>
    public string? user;
    public string? tid;
    public string? signature;
    public PurchaseData? purchaseData;

    /// <summary>The store's record of it.</summary>
    public class PurchaseData
    {
        public string? mItemType;
        public string? mOrderId;
        public string? mPackageName;

        /// <summary>The product's id.</summary>
        public string? mSku;
        public long mPurchaseTime;
        public int mPurchaseState;
        public string? mDeveloperPayload;
        public string? mToken;
        public string? mOriginalJson;
        public string? mSignature;
    }

    public Purchase ToPurchase() =>
        new()
        {
            tid = tid,
            productId = purchaseData?.mSku,
            signature = signature,
            purchaseData = JsonParser.ToJson(purchaseData),
        };
}
