using System.Diagnostics;
using System.Globalization;
using System.IO.Compression;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Velto;

/// <summary>The log files that a player can send to the support: one for each day, ten days of them.</summary>
/// <remarks>All lines go through the engine's log; this component writes them down.</remarks>
public sealed class VeltoLogger : Singleton<VeltoLogger>
{
    const int SAVE_FILE_NUM = 10,
        BUFFER_SIZE = 1024;
    const string ALTERNATE_EMPTY_USER_ID = "unknown_user_id";
    static readonly string[] Units = ["KB", "MB", "GB", "TB", "PB", "EB"];

    [ThreadStatic]
    static string? _logFilePath;
    Marlo.ILogger? _logger;

    /// <summary>For libraries that write into the game's log; none before it runs.</summary>
    public static Marlo.ILogger? Logger => Instance.Live?._logger;

    /// <summary>Brings a library's lines into the game's log.</summary>
    public sealed class CustomLogHandler : Marlo.ILogger
    {
        public void Log(LogLevel level, string tag, string message)
        {
            if (level == LogLevel.Error)
                ErrorFormat("{0}: {1}", tag, message);
            else if (level == LogLevel.Warning)
                WarningFormat("{0}: {1}", tag, message);
            else
                InfoFormat("{0}: {1}", tag, message);
        }
    }

    public static void Info(object? message) => Log.Info($"{message}");

    public static void InfoFormat(string format, params object?[] args) => Log.Info(string.Format(format, args));

    public static void Warning(object? message) => Log.Warn($"{message}");

    public static void WarningFormat(string format, params object?[] args) => Log.Warn(string.Format(format, args));

    public static void Error(object? message) => Log.Error($"{message}");

    public static void ErrorFormat(string format, params object?[] args) => Log.Error(string.Format(format, args));

    // At once: what follows it has much to say while it starts.
    protected override void AfterAwake()
    {
        if (Engine.Current.Settings.Storage is null)
            return;
        _logFilePath = Path.Combine(Files.Folder, "logs");
        Marlo.Logger.Init("velto", _logFilePath, true, SAVE_FILE_NUM);
        _logger = new CustomLogHandler();
        Log.Written += Copy;
    }

    protected override void OnFirstFrame()
    {
        if (_logger is null)
            return;
        foreach (var line in SystemReport())
            Info(line);
    }

    protected override void AfterDestroy() => Log.Written -= Copy;

    static void Copy(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
            Marlo.Logger.LogError(text);
        else if (level == LogLevel.Warning)
            Marlo.Logger.LogWarning(text);
        else
            Marlo.Logger.LogInfo(text);
    }

    static bool IsDebugBuild => typeof(VeltoLogger).Assembly.GetCustomAttribute<DebuggableAttribute>() is { IsJITOptimizerDisabled: true };

    static List<string> SystemReport()
    {
        var quality = VeltoQualitySettingManager.Instance.Live?.CurrentQuality.ResolutionSetting ?? Quality.MIDDLE;
        List<string> lines =
        [
            "---- Application ----",
            "[App ver]" + Marlo.AppVersion.Version,
            "---- SystemInfo ----",
            " << System >> ",
            "[Operating System] " + RuntimeInformation.OSDescription,
            "[Device Name] " + Environment.MachineName,
            "[Device Type] Desktop",
            "[Device Model] " + RuntimeInformation.OSArchitecture,
            "[CPU Type] " + RuntimeInformation.ProcessArchitecture,
            "[CPU Count] " + Environment.ProcessorCount,
            "[System Memory] " + GetBytesReadable(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes),
            " << Engine >> ",
            "[Version] " + RuntimeInformation.FrameworkDescription,
            "[Debug] " + IsDebugBuild,
            "[Platform] " + RuntimeInformation.RuntimeIdentifier,
            " << Display >> ",
            $"[Resolution] {Screen.WindowSize.X}x{Screen.WindowSize.Y}",
            FormattableString.Invariant($"[DPI] {Screen.Dpi}"),
            "[Fullscreen] " + Screen.IsFullScreen,
            "[Orientation] Portrait",
            " << Runtime >> ",
            $"[Quality Level] {quality} ({(int)quality})",
            " << IOS >> ",
            " << Graphics >> ",
        ];
        if (Engine.Current.Display is { Card: var card })
            lines.AddRange([
                "[Device Name] " + card.Name,
                "[Device Vendor] " + card.Vendor,
                "[Device Version] " + card.Version,
                "[Max Tex Size] " + card.LargestTexture,
                // What every card has that can run the game at all.
                "[NPOT Support] Full",
                $"[Render Textures] Yes({card.Targets})",
                "[3D Textures] True",
                "[Compute Shaders] False",
                "[Image Effects] True",
                "[Cubemaps] True",
                "[Shadows] True",
                "[Stencil] 1",
                "[Sparse Textures] False",
            ]);
        lines.Add("--------");
        return lines;
    }

    public static string GetBytesReadable(long bytes)
    {
        if (bytes < 1024)
            return $"{bytes} B";
        var value = (double)bytes;
        var unit = -1;
        for (; value >= 1024; value /= 1024)
            unit++;
        return value.ToString("0.### ", CultureInfo.InvariantCulture) + Units[unit];
    }

    /// <summary>Packs all log files into one for a mail to the support. Null when there are none.</summary>
    public static string? CreateAttachmentLogFile(string? userId)
    {
        if (_logFilePath is not { } folder || !Directory.Exists(folder))
            return null;
        var files = Directory.GetFiles(folder, "*.txt");
        if (files.Length == 0)
            return null;
        var name = string.IsNullOrEmpty(userId) ? ALTERNATE_EMPTY_USER_ID : userId;
        var path = Path.Combine(folder, name + DateUtils.NowDateTime().ToString("_yyyyMMdd", CultureInfo.InvariantCulture) + ".dat");
        Marlo.Logger.StopLog();
        Array.Sort(files, StringComparer.Ordinal);
        return PackToFile(path, files, true) ? path : null;
    }

    public static bool PackToFile(string packeFilePath, IReadOnlyCollection<string> logFiles, bool enableCompress)
    {
        if (string.IsNullOrEmpty(packeFilePath))
        {
            Log.Error("Pack.packeFilePath is empty");
            return false;
        }
        if (logFiles.Count == 0)
        {
            Log.Error("Pack.logFiles is empty");
            return false;
        }
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(packeFilePath))!);
            using var output = File.Create(packeFilePath);
            Pack(output, logFiles, enableCompress);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"pack.exception : {e.Message}");
            try
            {
                File.Delete(packeFilePath);
            }
            catch (Exception left) when (left is IOException or UnauthorizedAccessException)
            {
                Log.Error($"pack.FileDeleteException : {left.Message}");
            }
            return false;
        }
    }

    public static byte[]? PackToMemory(IReadOnlyCollection<string> logFiles, bool enableCompress)
    {
        try
        {
            using var output = new MemoryStream();
            Pack(output, logFiles, enableCompress);
            return output.ToArray();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"pack.exception : {e.Message}");
            return null;
        }
    }

    /// <summary>Players send their log by mail.</summary>
    [Spare]
    public static void UploadLog() { }

    static void Pack(Stream output, IEnumerable<string> logFiles, bool enableCompress)
    {
        using var packed = enableCompress ? new GZipStream(output, CompressionLevel.Optimal, leaveOpen: true) : null;
        foreach (var file in logFiles)
        {
            using var log = new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            log.CopyTo(packed ?? output, BUFFER_SIZE);
        }
    }
}
