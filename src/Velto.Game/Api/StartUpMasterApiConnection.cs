namespace Velto;

/// <summary>Brings the game's content up to date.</summary>
public sealed class StartUpMasterApiConnection
{
    public void ExecuteStartUp(Action? onSuccess, Action<ErrorData>? onFail) => ExecuteMasterApi([.. Enum.GetValues<MasterKeyName>()], onSuccess, onFail);

    public void ExecuteMasterApi(List<MasterKeyName> masterKeys, Action? onSuccess, Action<ErrorData>? onFail) =>
        ServiceContainer.VeltoMasterDataApiManager.GetData(masterKeys, operation =>
        {
            if (operation.IsError) onFail.SafeInvoke(ErrorData.Of(operation));
            else onSuccess.SafeInvoke();
        });
}
