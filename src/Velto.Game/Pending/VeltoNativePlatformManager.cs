using QVX.DTO;

namespace Velto;

public partial class VeltoNativePlatformManager : Component
{
    public void ExecuteStartUp(Action<IVeltoApiRequestOp<LoginResponseDto>>? onComplete, Action<Error>? onError) => throw new NotImplementedException();
    public void ExecutePurchase(string? productId, string? description, string? tid, Action<Purchase?, PurchaseError?> onFinished) => throw new NotImplementedException();
    public void ExecuteFinishServersidePurchase(string? productId, Action<bool, Error?> onFinished) => throw new NotImplementedException();
}
