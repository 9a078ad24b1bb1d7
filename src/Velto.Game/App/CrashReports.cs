namespace Velto;

/// <summary>What brings the game down is written into the log that the player can send to the support.</summary>
public static class CrashReports
{
    static string? _userId;

    /// <summary>From then on reports are written, and name the player.</summary>
    public static void SetUserId(string userId)
    {
        if (_userId is null)
            AppDomain.CurrentDomain.UnhandledException += Report;
        _userId = userId;
    }

    static void Report(object sender, UnhandledExceptionEventArgs fault) =>
        Log.Error($"The game of player {_userId} has broken down", fault.ExceptionObject as Exception);
}
