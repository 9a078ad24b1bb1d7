namespace Velto;

/// <summary>Brings the game's content up to date.</summary>
public sealed class StartUpMasterApiConnection : MasterApiConnectionBase
{
    public void ExecuteStartUp(Action? onSuccess, OnFail? onFail) =>
        ExecuteMasterApi([.. Enum.GetValues<MasterKeyName>()], onSuccess, onFail);
}
