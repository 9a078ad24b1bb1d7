using System.ComponentModel;
using System.Diagnostics;

namespace QVX;

/// <summary>Shows notices on the desktop at their time, as long as the game runs, where the desktop can.</summary>
sealed class LocalNotices : Velto.Component
{
    [ThreadStatic]
    static LocalNotices? _instance;
    readonly List<Timer> _waiting = [];
    int _lastId;

    public static LocalNotices Instance =>
        _instance.Live ?? (_instance = new SceneObject("Notices", Engine.Current.Root).Add<LocalNotices>());

    // On timers, since no frames are turned while the window is minimised.
    public int Add(DateTime date, string title, string body)
    {
        Log.Info($"Notice at {date:s}: {title}: {body}");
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

    static void Show(string title, string body)
    {
        // The texts go as arguments, never through a shell or into a script.
        var start =
            OperatingSystem.IsLinux() ? new ProcessStartInfo("notify-send", ["--app-name=Velto", "--", title, body])
            : OperatingSystem.IsMacOS()
                ? new ProcessStartInfo(
                    "osascript",
                    [
                        "-e",
                        "on run argv",
                        "-e",
                        "display notification (item 2 of argv) with title (item 1 of argv)",
                        "-e",
                        "end run",
                        title,
                        body,
                    ]
                )
            : null;
        if (start is null)
            return;
        try
        {
            Process.Start(start)?.Dispose();
        }
        catch (Win32Exception e)
        {
            Log.Info($"This desktop shows no notices: {e.Message}");
        }
    }
}
