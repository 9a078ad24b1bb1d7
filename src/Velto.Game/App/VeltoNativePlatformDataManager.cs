namespace Velto;

/// <summary>Holds the last failure of the steps that begin at the player's account on this machine.</summary>
public sealed class VeltoNativePlatformDataManager
{
    public ErrorResponseDto? ErrorData { get; private set; }

    public void SaveErrorData(ErrorResponseDto? errorData) => ErrorData = errorData;

    public void ResetErrorData() => ErrorData = null;
}
