namespace Velto;

/// <summary>Marks log lines with their topic.</summary>
public static class LogUtils
{
    public static string Effect(object? o) => $"【EFFECT】{o}";

    public static string Audio(object? o) => $"【Audio】{o}";

    public static string Character(object? o) => $"【CHARA】{o}";

    public static string Fallback(object? o) => $"【FALLBACK】{o}";

    public static string Error(object? o) => $"【ERROR】{o}";

    public static string Gesture(object? o) => $"【GESTURE】{o}";

    public static string Voice(object? o) => $"【VOICE】{o}";

    public static string BGM(object? o) => $"【BGM】{o}";

    public static string SE(object? o) => $"【SE】{o}";

    public static string AB(object? o) => $"【AB】{o}";

    public static string Cache(object? o) => $"【Cache】{o}";

    public static string Quest(object? o) => $"【Quest】{o}";

    public static string ChainSkill(object? o) => $"【CHAIN】{o}";

    public static string ChargeSkill(object? o) => $"【CHARGE】{o}";

    public static string SpecialSkill(object? o) => $"【SPECIAL】{o}";

    public static string Camera(object? o) => $"【Camera】{o}";

    public static string Tutorial(object? o) => $"【Tutorial】{o}";

    public static string Loading(object? o) => $"【Loading】{o}";

    public static string BattleMain(object? o) => $"【BattleMain】{o}";

    public static string ADV(object? o) => $"【ADV】{o}";
}
