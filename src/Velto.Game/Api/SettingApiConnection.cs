namespace Velto;

/// <summary>Fetches the common settings alone, before there is a login.</summary>
public sealed class SettingApiConnection
{
    const string KEY = "common_setting";

    public void ExecuteGetCommonSetting(Action<MasterResponseDto>? onSuccess, OnFail? onFail) =>
        VeltoApiClient.ExecuteGetCommonSetting(
            new()
            {
                [KEY] = new()
                {
                    method = "master.get",
                    data = new() { key = KEY },
                },
            },
            operation =>
            {
                if (operation.IsSuccess)
                    onSuccess?.Invoke(operation.Response!);
                else
                    onFail?.Invoke(ErrorData.Of(operation));
            }
        );
}
