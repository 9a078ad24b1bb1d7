using System.Globalization;
using System.Text;

namespace Marlo;

/// <summary>Log files in a folder: one for each day, the newest kept.</summary>
sealed class LogFiles(string fileName, string filePath, bool isAutoFlush, int saveFileNum, Func<DateTime> now)
{
    readonly Lock _gate = new(); // errors of the background arrive on threads of their own
    readonly StringBuilder _sb = new();
    StreamWriter? _sw;
    DateTime _currentDateTimeToday;
    int _lost;

    public void Write(string level, string? message)
    {
        lock (_gate)
        {
            var time = now();
            _sb.Clear().Append(time.ToString("[yyyy/MM/dd HH:mm:ss.fff]", CultureInfo.InvariantCulture)).Append(level).Append(message);
            try
            {
                var writer = GetWriter(time.Date);
                if (_lost > 0)
                    writer.WriteLine($"[{_lost} lines could not be written]");
                writer.WriteLine(_sb);
                _lost = 0;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                _lost++;
            } // whoever writes a line must not fail because of it
        }
    }

    public void Stop()
    {
        lock (_gate)
        {
            _sw?.Dispose();
            _sw = null;
        }
    }

    /// <summary>Deletes the oldest files beyond the number to keep and tells how many went.</summary>
    public int DeleteOld()
    {
        var files = Directory.Exists(filePath) ? Directory.GetFiles(filePath, "*.txt") : [];
        if (files.Length <= saveFileNum)
            return 0;
        Array.Sort(files, StringComparer.Ordinal);
        return files[..^saveFileNum].Count(TryDelete);
    }

    static bool TryDelete(string file)
    {
        try
        {
            File.Delete(file);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        } // open elsewhere: next start tries again
    }

    StreamWriter GetWriter(DateTime today)
    {
        if (_sw is not null && _currentDateTimeToday == today)
            return _sw;
        Stop();
        Directory.CreateDirectory(filePath);
        _currentDateTimeToday = today;
        var name = fileName + today.ToString("yyyyMMdd", CultureInfo.InvariantCulture) + ".txt";
        // Shared, because a second client on this machine may write the same day's file. No buffer of its own: it would keep what a full disk has refused.
        var file = new FileStream(
            Path.Combine(filePath, name),
            FileMode.Append,
            FileAccess.Write,
            FileShare.ReadWrite | FileShare.Delete,
            bufferSize: 0
        );
        return _sw = new StreamWriter(file, new UTF8Encoding(false)) { AutoFlush = isAutoFlush };
    }
}
