namespace Velto;

/// <summary>For calls that begin at the player's account on this machine.</summary>
public abstract class PlatformApiConnectionBase
{
    public bool IsPlatformApiErrorExist(ErrorData? error) =>
        error is not null || ServiceContainer.VeltoNativePlatformDataManager.ErrorData is not null;
}
