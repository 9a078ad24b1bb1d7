namespace Velto;

/// <summary>Downloads tables of the game's content.</summary>
public abstract class MasterApiConnectionBase
{
    public void ExecuteMasterApi(List<MasterKeyName> masterKeys, Action? onSuccess, OnFail? onFail) =>
        ServiceContainer.VeltoMasterDataApiManager.GetData(
            masterKeys,
            operation =>
            {
                if (operation.IsError)
                    onFail?.Invoke(CreateErrorData(operation));
                else
                    onSuccess?.Invoke();
            }
        );

    public ErrorData CreateErrorData(IVeltoApiRequestOp<MasterResponseDto> reqOp) => ErrorData.Of(reqOp);
}
