using Microsoft.Data.Sqlite;

namespace Velto.Server;

/// <summary>The players' file as it was when the services last started or ended in good order.</summary>
public static class SpareCopy
{
    const int Corrupt = 11,
        NoDatabase = 26;

    static string SpareOf(string file) => file + ".spare";

    static string NoticeIn(string folder) => Path.Combine(folder, "restored.txt");

    /// <summary>True once after the copy has taken the file's place: whoever hears it tells the player.</summary>
    public static bool TakeNotice(string folder)
    {
        if (!File.Exists(NoticeIn(folder)))
            return false;
        File.Delete(NoticeIn(folder));
        return true;
    }

    /// <summary>Puts the copy in the place of a file that is damaged, emptied or gone; the remains are kept beside it.</summary>
    internal static void RestoreIfNeeded(string file)
    {
        if (!File.Exists(SpareOf(file)) || IsSound(file))
            return;
        var aside = $"{file}.{DateTime.Now:yyyyMMddHHmmss}.broken";
        Files.Replace(NoticeIn(Path.GetDirectoryName(file)!), System.Text.Encoding.UTF8.GetBytes(aside));
        foreach (var ending in (string[])["", "-wal", "-shm"])
            if (File.Exists(file + ending))
                Files.Move(file + ending, aside + ending);
        Files.Replace(file, File.ReadAllBytes(SpareOf(file)));
    }

    internal static void Renew(SqliteConnection players, string file)
    {
        var fresh = SpareOf(file) + ".new";
        try
        {
            File.Delete(fresh);
            using var copying = players.CreateCommand();
            copying.CommandText = "VACUUM INTO $file";
            copying.Parameters.AddWithValue("$file", fresh);
            copying.ExecuteNonQuery();
            Files.Replace(SpareOf(file), File.ReadAllBytes(fresh));
        }
        catch (Exception fault) when (Store.IsDiskFull(fault) || IsDamage(fault))
        {
            Log.Warn($"The older copy of the players' file stays: {fault.Message}");
        }
        finally
        {
            File.Delete(fresh);
        }
    }

    static bool IsSound(string file)
    {
        if (!File.Exists(file) || new FileInfo(file).Length == 0)
            return false;
        try
        {
            using var players = Store.Connect(file);
            using var check = players.CreateCommand();
            check.CommandText = "PRAGMA quick_check(1)";
            return check.ExecuteScalar() is "ok";
        }
        catch (SqliteException fault) when (IsDamage(fault))
        {
            return false;
        }
    }

    static bool IsDamage(Exception fault) => fault is SqliteException { SqliteErrorCode: Corrupt or NoDatabase };
}
