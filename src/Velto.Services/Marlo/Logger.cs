namespace Marlo;

/// <summary>The game's log files.</summary>
public static class Logger
{
    static LogFiles? _files;

    public static string FileName { get; private set; } = "";
    public static string FilePath { get; private set; } = "";
    public static bool IsAutoFlush { get; private set; }
    public static int SaveFileNum { get; private set; } = 21;

    /// <summary>Comes before the first line.</summary>
    public static void Init(string fileName, string filePath, bool isAutoFlush, int saveFileNum)
    {
        _files?.Stop();
        FileName = fileName;
        FilePath = filePath;
        IsAutoFlush = isAutoFlush;
        SaveFileNum = saveFileNum;
        _files = new(fileName, filePath, isAutoFlush, saveFileNum, static () => DateTime.Now);
        DeleteSaveFiles();
    }

    public static void Log(object? message) => Write("[Debug]", message?.ToString());

    public static void LogFormat(string format, params object?[] args) => Write("[Debug]", string.Format(format, args));

    public static void LogInfo(object? message) => Write("[Info]", message?.ToString());

    public static void LogInfoFormat(string format, params object?[] args) => Write("[Info]", string.Format(format, args));

    public static void LogWarning(object? message) => Write("[Warn]", message?.ToString());

    public static void LogWarningFormat(string format, params object?[] args) => Write("[Warn]", string.Format(format, args));

    public static void LogError(object? message) => Write("[Error]", message?.ToString());

    public static void LogErrorFormat(string format, params object?[] args) => Write("[Error]", string.Format(format, args));

    /// <summary>Closes today's file, so that it can be read or packed; the next line opens it again.</summary>
    public static void StopLog() => _files?.Stop();

    /// <summary>Deletes the oldest files beyond the number to keep and tells how many went.</summary>
    public static int DeleteSaveFiles() => _files?.DeleteOld() ?? 0;

    static void Write(string level, string? message) =>
        (_files ?? throw new InvalidOperationException("The log has no folder yet: call Logger.Init first.")).Write(level, message);
}
