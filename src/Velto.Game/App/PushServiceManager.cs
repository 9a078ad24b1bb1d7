using QVX;

namespace Velto;

/// <summary>Registers this installation with the push service, so that the game's server could call the player.</summary>
public sealed class PushServiceManager : Singleton<PushServiceManager>
{
    readonly LocalPushService _service = new();
    string _token = "";

    protected override void AfterAwake()
    {
        _service.Init(VeltoConfig.PUSH_SERVICE_APP_ID, VeltoConfig.PUSH_SERVICE_CREDENTIAL_ID, VeltoConfig.PUSH_SERVICE_ENV);
        _service.RequestDeviceToken(VeltoConfig.PUSH_SERVICE_SENDER_ID);
        _token = _service.DeviceToken;
        TrackEvent("Launch");
        _service.SetDeviceTags();
        QVXBase.ClearIosBadge();
    }

    /// <summary>As it was at the start; empty where there is no push service.</summary>
    public static string GetDeviceToken() => Instance.Live?._token ?? "";

    public void TrackEvent(string name) => _service.TrackEvent(name);

    public void SetTag(string name) => _service.SetTag(name);
}
