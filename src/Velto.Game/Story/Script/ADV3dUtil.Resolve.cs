using static Velto.ADV3dDefine;

namespace Velto;

// What the values of a script stand for.
public static partial class ADV3dUtil
{
    public static string ResolvePlayAnimationName(string value) =>
        ResolveLoopAnimClip(value.Replace(MOTION_BEAST_PREFIX, "").ToLowerInvariant());

    public static string ResolveLoopAnimClip(string key) =>
        LOOP_ANIM_KEYWORD.Any(loop => key.EndsWith(loop, StringComparison.Ordinal)) ? key + CharacterAnimDefine.CLIP_LOOP_SUFFIX : key;

    public static List<string> ResolveCommonClipNameList(IEnumerable<string> animClipKeyList, string skeletonType) =>
        CharacterAssetUtility.ResolveCommonClipNameList(animClipKeyList.Select(ResolveLoopAnimClip), skeletonType);

    /// <summary>The movement behind a number of version 1, which beasts and people count differently.</summary>
    public static Enum ResolveAnimationV1(string charaId, int number) =>
        IsBeast(charaId) ? (BeastAnimationTypeV1)number : (AnimationTypeV1)number;

    public static string ResolveAnimationNameV1(string charaId, int number) =>
        ResolveAnimationV1(charaId, number).ToString().Replace(MOTION_BEAST_PREFIX, "");

    public static string? ResolveMampSEId(MampType mampType)
    {
        if (!Enum.IsDefined(mampType))
            Log.Error(ADV3dLogUtil.Invalid($"MampType {mampType} が不明です"));
        return mampType switch
        {
            MampType.AMAZED => SE_MAMP_AMAZED,
            MampType.ANGRY => SE_MAMP_ANGRY,
            MampType.IMPATIENCE => SE_MAMP_IMPATIENCE,
            MampType.EXCLAMATION => SE_MAMP_EXCLAMATION,
            MampType.QUESTION => SE_MAMP_QUESTION,
            MampType.HAPPY => SE_MAMP_HAPPY,
            MampType.SURPRISE => SE_MAMP_SURPRISE,
            MampType.PANIC => SE_MAMP_PANIC,
            MampType.HEART => SE_MAMP_HEART,
            MampType.YEARING => SE_MAMP_YEARING,
            _ => null,
        };
    }

    public static string? ResolveDisplayEffectSEId(DisplayEffect displayEffectType) =>
        displayEffectType == DisplayEffect.ENCOUNT ? SE_DISPLAY_EFFECT_ENCOUNT : null;

    public static string? ResolveEffectKey(EffectTypeV1 type) =>
        Enum.IsDefined(type) ? AB_EF_COMMAND_PREFIX + type.ToString().ToLowerInvariant() : null;

    public static string? ResolveEffectKey(int type) => ResolveEffectKey((EffectTypeV1)type);

    public static bool IsBeast(string npcId) => npcId.Contains(NPC_ENEMY_PREFIX) || npcId.Contains(NPC_BOSS_PREFIX);

    public static Vector2 ResolveImageSizeVec(ImageCommandSize sizeType) =>
        sizeType switch
        {
            ImageCommandSize.SIZE_1024_1024 => new(1024, 1024),
            ImageCommandSize.SIZE_1080_1920 => new(1080, 1920),
            _ => new(512, 512),
        };

    /// <summary>Without a duration of its own, a move takes as long as its way.</summary>
    public static float ResolveMoveDuration(ADVMode mode, Vector3 nowPos, float duration, Vector3 movePos, MoveType moveType)
    {
        if (duration is > 0 or float.NaN)
            return duration;
        var runSpeed = mode == ADVMode.ADV2D ? RUN_SPEED_RATIO_2D : runSpeedRatio;
        return Vector3.Distance(nowPos, movePos) / (moveType == MoveType.RUN ? runSpeed : walkSpeedRatio);
    }

    public static string UserNameTalkTextResolver(string? text, string? userName) =>
        text?.Replace(VeltoConfig.USER_NAME_REPLACE_KEY, Label.Escape(userName)) ?? "";

    public static Color GetBodyTextColor(ADV3dDefine.TextColor color) =>
        color switch
        {
            ADV3dDefine.TextColor.SMALL => SMALL_TALK_COLOR,
            ADV3dDefine.TextColor.NARRATION => NARRATION_TALK_COLOR,
            _ => NORMAL_TALK_COLOR,
        };

    /// <param name="title">What is being loaded; the player isn't told.</param>
    public static void OnLoadProgress(float progressRatio, string title, Action<float>? onShowLoading) =>
        onShowLoading?.Invoke(progressRatio);

    // Counted back from the goal, so that the last one reaches it exactly.
    public static void OnLoadProgress(float goal, float tempProgress, int cnt, int total, string title, Action<float>? onShowLoading) =>
        OnLoadProgress(goal - (goal - tempProgress) * (1 - MathF.Min((float)cnt / total, 1)), title, onShowLoading);
}
