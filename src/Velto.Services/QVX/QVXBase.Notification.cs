using QVX.DTO;

namespace QVX;

public sealed partial class QVXBase
{
    /// <summary>The player wants no notices.</summary>
    public static bool DisableLocalNotification
    {
        get => Now.DisableLocalNotification;
        set => Now.DisableLocalNotification = value;
    }

    public static void AddActionLog(ActionLog dto, Action? callback = null, Action<Error>? errorCallback = null) =>
        bridge.AddActionLog(dto, CreateCallbackAction(error => CallbackResult(callback, errorCallback, error)));

    /// <summary>Shows a notice at the given time. The notice's id, or -1 when there will be none.</summary>
    public static int RegisterLocalNotification(DateTime date, string body, string title, string smallIcon) =>
        DisableLocalNotification ? -1 : bridge.RegisterLocalNotification(date, body, title, smallIcon);

    public static int RegisterLocalNotification(float seconds, string body, string title, string smallIcon) =>
        RegisterLocalNotification(DateTime.UtcNow.AddSeconds(seconds), body, title, smallIcon);

    public static void CancelAllLocalNotification(bool clearIosBadge = false) => bridge.CancelAllLocalNotification(clearIosBadge);

    /// <summary>Only the other mobile platform has a badge.</summary>
    [Spare]
    public static void ClearIosBadge() { }
}
