using System.Text.Json;
using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>Reads scripts and the words in them.</summary>
/// <remarks>What their values stand for: ADV3dUtil.Resolve.cs. The class of each command: ADV3dUtil.Commands.cs.</remarks>
public static partial class ADV3dUtil
{
    public static readonly JsonSerializerOptions Json = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        RespectNullableAnnotations = true,
    };

    /// <summary>Null, with an error in the log, when it can't be read.</summary>
    public static ADV3dDto? DeserializeJson(string? jsonText)
    {
        if (string.IsNullOrEmpty(jsonText))
        {
            Log.Error("<color=red>JSON Textが空です。</color>");
            return null;
        }
        try
        {
            return JsonSerializer.Deserialize<ADV3dDto>(jsonText, Json);
        }
        catch (JsonException fault)
        {
            Log.Error(fault.Message);
            return null;
        }
    }

    public static ADV3dDefine.CommandType ToCommandType(string? text) => Parse(text, ADV3dDefine.CommandType.NONE);

    public static MoveType ToMoveType(string? text) => Parse(text, MoveType.WALK);

    public static CharacterDefine.Face ToFace(string? text) => Parse(text, CharacterDefine.Face.NORMAL);

    public static CharacterDefine.Mouth ToMouth(string? text) => Parse(text, CharacterDefine.Mouth.NORMAL);

    public static MampType ToMampType(string? text) => Parse(text, MampType.NONE);

    public static ADV3dDefine.AudioType ToAudioType(string? text) => Parse(text, ADV3dDefine.AudioType.NONE);

    public static TextAlign ToTextAlign(string? text) => Parse(text, TextAlign.LEFT);

    public static TextSize ToTextSize(string? text) => Parse(text, TextSize.NORMAL);

    public static ADV3dDefine.TextColor ToTextColor(string? text) => Parse(text, ADV3dDefine.TextColor.NORMAL);

    public static BalloonType ToBalloonType(string? text) => Parse(text, BalloonType.NORMAL);

    public static DisplayEffect ToDisplayEffect(string? text) => Parse(text, DisplayEffect.NONE);

    public static ADV3dDefine.Effect ToEffect(string? text) => Parse(text, ADV3dDefine.Effect.NONE);

    public static CharaDepth2d ToCharaDepth2d(string? text) => Parse(text, CharaDepth2d.FRONT);

    public static EnemySize ToEnemySize(string? text) => Parse(text, EnemySize.SMALL);

    public static SyncLipType ToSyncLipType(string? text) => Parse(text, SyncLipType.RANDOM_CLOSE);

    public static Ease ToEase(string? text) => Parse(text, Ease.Linear);

    public static Ease ToEase(int number) => (Ease)number;

    public static Command3dType ToCommand3dType(int number) => (Command3dType)number;

    /// <summary>A <see cref="BeastAnimationType"/>, in any case of letters, or else an <see cref="AnimationType"/>.</summary>
    public static Enum ToEditAnimationType(string? text) =>
        Members<BeastAnimationType>.ByName.TryGetValue(text?.ToUpperInvariant() ?? "", out var beast)
            ? beast
            : Parse(text, AnimationType.IDLE2);

    // Exactly as spelt: the runtime's own parser would also take numbers, lists and blanks.
    static T Parse<T>(string? text, T otherwise)
        where T : struct, Enum => Members<T>.ByName.GetValueOrDefault(text ?? "", otherwise);

    static class Members<T>
        where T : struct, Enum
    {
        public static readonly Dictionary<string, T> ByName = Enum.GetNames<T>().ToDictionary(static name => name, Enum.Parse<T>);
    }
}
