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
                    onSuccess?.Invoke(operation.Response!);
                else
                    onFail?.Invoke(ErrorData.Of(operation));
            }
        );
}
