using System.Runtime.CompilerServices;

namespace Vessa;

/// <summary>The client's folder, and files whose failures become errors that its callers understand. From any thread.</summary>
static class FileUtil
{
    const string Tag = "Vessa/FileUtil",
        VessaDirectory = "vessa";

    static readonly ConditionalWeakTable<Engine, string> Roots = [];

    /// <summary>Holds all that the client keeps.</summary>
    public static string GetMobileVessaRoot() => Roots.GetValue(Engine.Current, Choose);

    public static string GetCachePath() => GetMobileVessaRoot();

    public static string GetDatabaseRoot() => GetMobileVessaRoot();

    // An engine without storage forgets everything, so its cache goes with the process.
    static string Choose(Engine engine)
    {
        if (engine.Settings.Storage is { } storage)
            return UnsafePathCombine(storage, VessaDirectory);
        var folder = Directory.CreateTempSubdirectory("velto").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        return folder;
    }

    /// <summary>Takes the parts as they are: nothing that others sent may be among them unchecked.</summary>
    public static string UnsafePathCombine(string root, params object[] parts) =>
        string.Join(Path.DirectorySeparatorChar, [Path.EndsInDirectorySeparator(root) ? root[..^1] : root, .. parts]);

    /// <summary>False when there was no such file, or it stays.</summary>
    public static bool FileDelete(string path)
    {
        try
        {
            if (!File.Exists(path))
                return false;
            File.Delete(path);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Warn("fail delete file reason : " + e);
            return false;
        }
    }

    /// <summary>Those right in the folder.</summary>
    public static void DeleteAllFiles(string directory)
    {
        foreach (var path in Directory.GetFiles(directory))
            try
            {
                File.Delete(path);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Warn($"Failed to remove file: path={path}, e={e.Message}");
            }
    }

    /// <summary>Makes the folder that the file lies in.</summary>
    public static Error? CreateDirectory(string filePath) =>
        Path.GetDirectoryName(filePath) is { Length: > 0 } folder
            ? Try("direcotry", folder, () => Directory.CreateDirectory(folder))
            : null;

    /// <summary>None, with a line in the log, for what can't be read.</summary>
    public static byte[]? ReadAllBytes(string path)
    {
        try
        {
            return File.ReadAllBytes(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Warn($"Error while reading file: path='{path}', message='{e.Message}'");
            return null;
        }
    }

    /// <summary>One array after the other. A crash in the middle leaves half a file: for what can be made again.</summary>
    public static Error? WriteAllBytes(string path, params byte[][] arrays) =>
        Try(
            "file",
            path,
            () =>
            {
                using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.ReadWrite);
                foreach (var bytes in arrays)
                    file.Write(bytes);
            }
        );

    /// <summary>The whole new file, or the old one as it was.</summary>
    public static Error? Replace(string path, byte[] bytes) => Try("file", path, () => Files.Replace(path, bytes));

    static Error? Try(string kind, string path, Action write)
    {
        try
        {
            write();
            return null;
        }
        catch (UnauthorizedAccessException)
        {
            return new(DownloadErrorCode.IOPermission, $"Does not have WRITE permission for {kind}: {path}");
        }
        catch (Exception e)
        {
            return new(DownloadErrorCode.FromIOException(e), $"Failed to write {kind}: path='{path}', message='{e.Message}");
        }
    }

    /// <summary>What is protected can't be deleted on every system.</summary>
    public static bool RemoveReadonlyAttribute(string directory)
    {
        try
        {
            foreach (var path in Directory.GetFiles(directory).Prepend(directory))
                File.SetAttributes(path, FileAttributes.Normal);
            return Directory.GetDirectories(directory).All(RemoveReadonlyAttribute);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Warn("fail RemoveReadonlyAttribute reason : " + e);
            return false;
        }
    }

    // The client's own logger belongs to the scene's thread.
    static void Warn(string text) => Log.Warn($"{Tag}: {text}");
}
