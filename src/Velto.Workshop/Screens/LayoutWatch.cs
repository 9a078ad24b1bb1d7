using Velto.Content;

namespace Velto.Workshop;

/// <summary>Looks after the layout files of the repository and shows the screen anew when one is saved.</summary>
sealed class LayoutWatch : IDisposable
{
    readonly FileSystemWatcher? _files;
    readonly Action _show;

    public LayoutWatch(Engine engine, Action show)
    {
        _show = show;
        Layouts.Changed += _show;
        if (ContentStore.WorkTree is not { } tree)
            return;
        var folder = Path.Combine(tree, "src");
        _files = new(folder, "*.ui") { IncludeSubdirectories = true, EnableRaisingEvents = true };
        // Editors write a file in several steps, or write another one and rename it.
        FileSystemEventHandler changed = (_, _) => engine.Post(() => Read(folder));
        _files.Changed += changed;
        _files.Created += changed;
        _files.Renamed += (sender, e) => changed(sender, e);
    }

    static void Read(string folder)
    {
        try
        {
            Layouts.ReadFrom(folder);
        }
        catch (IOException)
        {
            Log.Info("A layout file is still being written.");
        }
    }

    public void Dispose()
    {
        Layouts.Changed -= _show;
        _files?.Dispose();
    }
}
