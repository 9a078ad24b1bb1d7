using System.ComponentModel;
using System.Diagnostics;

namespace QVX;

/// <summary>Shows notices on the desktop at their time, as long as the game runs, where the desktop can.</summary>
sealed class LocalNotices : Velto.Component
{
    const string AppleNotice = "on run argv\ndisplay notification (item 2 of argv) with title (item 1 of argv)\nend run";
    const string WindowsBalloon =
        "Add-Type -AssemblyName System.Windows.Forms, System.Drawing; $tray = New-Object System.Windows.Forms.NotifyIcon; "
        + "$tray.Icon = [System.Drawing.SystemIcons]::Information; $tray.Visible = $true; "
        + "$tray.ShowBalloonTip(8000, $env:VELTO_NOTICE_TITLE, $env:VELTO_NOTICE_BODY, 'Info'); Start-Sleep 9; $tray.Dispose()";

    [ThreadStatic]
    static LocalNotices? _instance;
    readonly List<Timer> _waiting = [];
    int _lastId;

    public static LocalNotices Instance =>
        _instance.Live ?? (_instance = new SceneObject("Notices", Engine.Current.Root).Add<LocalNotices>());

    // On timers, since no frames are turned while the window is minimised.
    public int Add(DateTime date, string title, string body)
    {
        Log.Info($"Notice at {date.ToLocalTime():s}: {title}: {body}");
        var delay = Math.Clamp((date.ToUniversalTime() - DateTime.UtcNow).TotalMilliseconds, 0, int.MaxValue);
        if (Engine.Current.Settings.Window)
            _waiting.Add(new(_ => Show(title, body), null, (int)delay, Timeout.Infinite));
        return ++_lastId;
    }

    public void Clear()
    {
        foreach (var timer in _waiting)
            timer.Dispose();
        _waiting.Clear();
    }

    protected override void OnDestroyed() => Clear();

    // The texts go as arguments or in the environment, never through a shell or into a script.
    static ProcessStartInfo Messenger(string title, string body)
    {
        if (OperatingSystem.IsWindows())
            return new("powershell", ["-NoProfile", "-NonInteractive", "-Command", WindowsBalloon])
            {
                CreateNoWindow = true,
                Environment = { ["VELTO_NOTICE_TITLE"] = title, ["VELTO_NOTICE_BODY"] = body },
            };
        if (OperatingSystem.IsMacOS())
            return new("osascript", ["-e", AppleNotice, title, body]);
        return new("notify-send", ["--app-name=Velto", "--", title, body]);
    }

    static void Show(string title, string body)
    {
        try
        {
            Process.Start(Messenger(title, body))?.Dispose();
        }
        catch (Win32Exception e)
        {
            Log.Info($"This desktop shows no notices: {e.Message}");
        }
    }
}
