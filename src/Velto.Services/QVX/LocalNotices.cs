using System.ComponentModel;
using System.Diagnostics;

namespace QVX;

/// <summary>Shows notices on the desktop at their time, as long as the game runs; a line in the log where the desktop can't.</summary>
sealed class LocalNotices : Velto.Component
{
    [ThreadStatic] static LocalNotices? _instance;
    readonly List<(int Id, DateTime Due, string Title, string Body)> _waiting = [];
    int _lastId;
    DateTime _next = DateTime.MaxValue;

    public static LocalNotices Instance => _instance.Live ?? (_instance = new SceneObject("Notices", Engine.Current.Root).Add<LocalNotices>());

    public int Add(DateTime date, string title, string body)
    {
        var due = date.ToUniversalTime();
        _waiting.Add((++_lastId, due, title, body));
        if (due < _next) _next = due;
        return _lastId;
    }

    public void Clear()
    {
        _waiting.Clear();
        _next = DateTime.MaxValue;
    }

    protected override void OnFrame()
    {
        if (_waiting.Count == 0 || DateTime.UtcNow is var now && now < _next) return;
        foreach (var notice in _waiting.Where(notice => notice.Due <= now).ToArray())
        {
            _waiting.Remove(notice);
            Show(notice.Title, notice.Body);
        }
        _next = _waiting.Count == 0 ? DateTime.MaxValue : _waiting.Min(static notice => notice.Due);
    }

    static void Show(string title, string body)
    {
        Log.Info($"Notice: {title}: {body}");
        if (!Engine.Current.Settings.Window) return;
        // The texts go as arguments, never through a shell or into a script.
        var start = OperatingSystem.IsLinux() ? new ProcessStartInfo("notify-send", ["--app-name=Velto", "--", title, body])
            : OperatingSystem.IsMacOS() ? new ProcessStartInfo("osascript",
                ["-e", "on run argv", "-e", "display notification (item 2 of argv) with title (item 1 of argv)", "-e", "end run", title, body])
            : null;
        if (start is null) return;
        try { Process.Start(start)?.Dispose(); }
        catch (Win32Exception e) { Log.Info($"This desktop shows no notices: {e.Message}"); }
    }
}
