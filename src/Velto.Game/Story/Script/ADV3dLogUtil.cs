namespace Velto;

/// <summary>Marks the story player's log lines.</summary>
public static class ADV3dLogUtil
{
    public static string Log(object? obj) => LogUtils.ADV(obj);

    public static string Step(object? obj) => $"【ADV_STEP】{obj}";

    public static string Cmd(object? obj) => $"【ADV_COMMAND】{obj}";

    public static string Invalid(object? obj) => $"【ADV_INVALID】{obj}";
}
