namespace Velto;

/// <summary>Asks whether the game is closed for maintenance.</summary>
public sealed class MaintenanceApiConnection
{
    public void ExecuteCheckMaintenance(Action<MaintenanceResponseDto>? onSuccess, OnFail? onFail) =>
        VeltoApiClient.ExecuteMaintenance(
            new() { method = "maintenance.get" },
            operation =>
            {
                if (operation.IsSuccess)
                    onSuccess.SafeInvoke(operation.Response!);
                else
                    onFail.SafeInvoke(ErrorData.Of(operation));
            }
        );
}
