using System.Runtime.InteropServices;

namespace Velto;

/// <summary>The service that a device is registered with.</summary>
public enum PushServiceEnvironment
{
    Production = 2,
}

/// <summary>The push service of a desktop. Nobody sends anything here: it knows this installation by a token of its own and writes down what it is told.</summary>
sealed class LocalPushService
{
    const string TOKEN = "push_device_token";

    /// <summary>Empty until one was asked for.</summary>
    public string DeviceToken => Preferences.Get(TOKEN, "");

    public void Init(string appId, string credentialId, PushServiceEnvironment environment)
    {
        if (appId.Length > 0 && credentialId.Length > 0)
            Write($"application {appId}, {environment}");
    }

    public void RequestDeviceToken(string senderId)
    {
        if (DeviceToken.Length == 0)
            Preferences.Set(TOKEN, Guid.NewGuid().ToString("N"));
    }

    public void TrackEvent(string name) => Write($"event {name}");

    public void SetTag(string name) => Write($"tag {name}");

    public void SetDeviceTags()
    {
        SetTag($"version={Marlo.AppVersion.Version}");
        SetTag($"platform={RuntimeInformation.RuntimeIdentifier}");
    }

    static void Write(string line) => Log.Info("[push] " + line);
}
