namespace Marlo;

/// <summary>Where a library writes its lines; the game puts its own log file behind it.</summary>
public interface ILogger
{
    void Log(LogLevel level, string tag, string message);
}
