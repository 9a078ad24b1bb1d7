namespace Velto;

/// <summary>Files of this machine, below the game's own folder. A write replaces the whole file or fails leaving the old one.</summary>
/// <remarks>An engine without storage keeps them in memory; so does one whose disk is full, until there is room.</remarks>
public static class Files
{
    const int HandleDiskFull = 0x27,
        DiskFull = 0x70,
        NoSpaceLeft = 28, // Windows, Windows, Linux and macOS
        SharingViolation = 0x20,
        WouldBlock = 11,
        WouldBlockOnMac = 35,
        MoveAttempts = 20,
        ClearAttempts = 1200,
        MovePause = 50; // milliseconds

    /// <summary>Something waits for room on the disk, and is lost if the game ends before.</summary>
    public static bool IsBehind => !Engine.Current.Backlog.IsEmpty || Engine.Current.Preferences.IsBehind;

    public static bool IsDiskFull(Exception fault) =>
        fault is IOException
        && (OperatingSystem.IsWindows() ? (fault.HResult & 0xFFFF) is DiskFull or HandleDiskFull : fault.HResult == NoSpaceLeft);

    /// <summary>Somebody else has opened the file for himself alone.</summary>
    public static bool IsTaken(IOException fault) =>
        OperatingSystem.IsWindows()
            ? (fault.HResult & 0xFFFF) == SharingViolation
            : fault.HResult == (OperatingSystem.IsMacOS() ? WouldBlockOnMac : WouldBlock);

    /// <summary>The folder for all that the game keeps.</summary>
    public static string Folder =>
        Engine.Current.Settings.Storage ?? throw new InvalidOperationException("This engine was started without storage.");

    /// <summary>Null when there is no such file.</summary>
    public static byte[]? Read(string path)
    {
        if (Engine.Current.Settings.Storage is not { } folder)
            return Engine.Current.Stored.GetValueOrDefault(path);
        var file = Inside(folder, path);
        return Engine.Current.Backlog.Read(file) ?? (File.Exists(file) ? File.ReadAllBytes(file) : null);
    }

    /// <param name="sure">Waits until the disk has it. Without, a power cut can damage the file: for what can be fetched or made again.</param>
    public static void Write(string path, ReadOnlySpan<byte> bytes, bool sure = true)
    {
        if (Engine.Current.Settings.Storage is { } folder)
            Engine.Current.Backlog.Write(Inside(folder, path), bytes, sure);
        else
            Engine.Current.Stored[path] = bytes.ToArray();
    }

    public static void Delete(string path)
    {
        if (Engine.Current.Settings.Storage is not { } folder)
            Engine.Current.Stored.Remove(path);
        else
        {
            var file = Inside(folder, path);
            Engine.Current.Backlog.Forget(file);
            if (File.Exists(file))
                File.Delete(file);
        }
    }

    /// <summary>Deletes a folder with all that lies in it.</summary>
    public static void DeleteFolder(string path)
    {
        var engine = Engine.Current;
        if (engine.Settings.Storage is { } folder)
        {
            var full = Inside(folder, path);
            engine.Backlog.Forget(full);
            if (Directory.Exists(full))
                Directory.Delete(full, recursive: true);
        }
        else
            foreach (var file in engine.Stored.Keys.Where(file => file.StartsWith(path + "/", StringComparison.Ordinal)).ToArray())
                engine.Stored.Remove(file);
    }

    /// <summary>Deletes any folder, from any thread, though somebody whose game has just ended still writes his last words there.</summary>
    public static void Clear(string folder)
    {
        for (var attempt = 1; Directory.Exists(folder); attempt++)
            try
            {
                Directory.Delete(folder, recursive: true);
            }
            catch (IOException) when (attempt < ClearAttempts)
            {
                Thread.Sleep(MovePause);
            }
    }

    /// <summary>The files right in a folder, in no order.</summary>
    public static string[] In(string path)
    {
        if (Engine.Current.Settings.Storage is not { } folder)
            return [.. Engine.Current.Stored.Keys.Where(file => Path.GetDirectoryName(file) == path)];
        return Inside(folder, path) is var full && Directory.Exists(full)
            ? [.. Directory.EnumerateFiles(full).Where(static file => !file.EndsWith(".new", StringComparison.Ordinal))]
            : [];
    }

    static string Inside(string folder, string path)
    {
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        var file = Path.GetFullPath(path, root);
        return file.StartsWith(root, StringComparison.Ordinal)
            ? file
            : throw new ArgumentException($"'{path}' lies outside the game's folder.");
    }

    /// <summary>False when the disk is full.</summary>
    internal static bool TryReplace(string file, ReadOnlySpan<byte> bytes, bool sure = true)
    {
        try
        {
            Replace(file, bytes, sure);
        }
        catch (IOException e) when (IsDiskFull(e))
        {
            return false;
        }
        return true;
    }

    /// <summary>Windows replaces no file that somebody has open, such as a virus scanner, which soon lets go of it.</summary>
    public static void Move(string from, string to, bool overwrite = true)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                File.Move(from, to, overwrite);
                return;
            }
            catch (Exception e) when (attempt < MoveAttempts && IsHeld(e))
            {
                Thread.Sleep(MovePause);
            }
        }
    }

    static bool IsHeld(Exception fault) =>
        OperatingSystem.IsWindows() && (fault is UnauthorizedAccessException || (fault.HResult & 0xFFFF) == SharingViolation);

    /// <summary>The same for any file, from any thread. Only the player may read what it makes.</summary>
    /// <remarks>The new file is complete on the disk before it takes the old one's name, so a kill at any moment leaves one of the two whole.</remarks>
    /// <param name="overwrite">Without, it fails when somebody else was first.</param>
    public static void Replace(string file, ReadOnlySpan<byte> bytes, bool sure = true, bool overwrite = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var fresh = $"{file}.{Guid.NewGuid():N}.new";
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        try
        {
            using (var stream = new FileStream(fresh, options))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: sure);
            }
            Move(fresh, file, overwrite);
        }
        catch
        {
            File.Delete(fresh);
            throw;
        }
    }
}
