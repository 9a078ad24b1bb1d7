using QVX.DTO;

namespace Velto;

public partial class ShopWork : BaseWork
{
    public List<ShopProductCellData>? ProductList => throw new NotImplementedException();

    // True as long as nothing can be bought.
    public bool HasUnfinishedPurchase() => false;
    public void GetProductsList(Action<Error?> onFinished) => throw new NotImplementedException();
    public Routine StartRecoveryProcess(Action<bool> onFinished, Action<Purchase> onPurchaseSuccess, Action<Error> onQVXFail,
        Action<ErrorData> onApiFail, Action<IUserMissionCompleteData> onMissionComplete) => throw new NotImplementedException();
}
