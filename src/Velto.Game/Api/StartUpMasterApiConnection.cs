namespace Velto;

/// <summary>Brings the game's content up to date.</summary>
public sealed class StartUpMasterApiConnection
{
    public void ExecuteStartUp(Action? onSuccess, OnFail? onFail) =>
        ExecuteMasterApi([.. Enum.GetValues<MasterKeyName>()], onSuccess, onFail);

    public void ExecuteMasterApi(List<MasterKeyName> masterKeys, Action? onSuccess, OnFail? onFail) =>
        ServiceContainer.VeltoMasterDataApiManager.GetData(
            masterKeys,
            operation =>
            {
                if (operation.IsError)
                    onFail.SafeInvoke(ErrorData.Of(operation));
                else
                    onSuccess.SafeInvoke();
            }
        );
}
