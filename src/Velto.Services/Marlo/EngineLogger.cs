namespace Marlo;

/// <summary>Writes into the engine's log.</summary>
public sealed class EngineLogger : ILogger
{
    public void Log(LogLevel level, string tag, string message)
    {
        var line = $"{tag}: {message}";
        if (level == LogLevel.Info)
            Velto.Log.Info(line);
        else if (level == LogLevel.Warning)
            Velto.Log.Warn(line);
        else
            Velto.Log.Error(line);
    }
}
