namespace Vessa;

/// <summary>Remembers beside the list of assets in which form the client keeps its files, for a later one that wants to bring them along.</summary>
static class VersionChecker
{
    const string Tag = "Vessa/VersionChecker",
        VersionFileName = "v";

    /// <summary>True when the files were of an older form, or there were none.</summary>
    public static bool Check(int version)
    {
        var isOlder = false;
        try
        {
            var path = FileUtil.UnsafePathCombine(FileUtil.GetDatabaseRoot(), VersionFileName);
            var stored = File.Exists(path)
                ? BitConverter.ToInt32(Bytes.ReverseIfNotLittleEndian(File.ReadAllBytes(path)[..sizeof(int)]))
                : 0;
            isOlder = stored < version;
            if (
                isOlder
                && (
                    FileUtil.CreateDirectory(path)
                    ?? FileUtil.WriteAllBytes(path, Bytes.ReverseIfNotLittleEndian(BitConverter.GetBytes(version)))
                )
                    is { } error
            )
                Warn(error);
        }
        catch (Exception e)
        {
            Warn(e);
        }
        return isOlder;
    }

    static void Warn(object reason) => VessaManager.Logger.Log(LogLevel.Warning, Tag, "Exception while check : " + reason);
}
