using static Velto.CharaEffectUtil;

namespace Velto;

/// <summary>Base of the loaders that work out which effects and sounds the skills of one kind will show, and fetch them before the battle.</summary>
/// <remarks>Each operation that begins with Start answers once, with one of its two callbacks.</remarks>
public abstract class SkillEffectLoaderBase
{
    protected static EffectPoolManager Pool => EffectPoolManager.Instance;

    /// <summary>The settings that have yet to be loaded; null when there are none, and then it has called back itself.</summary>
    /// <param name="isReload">Also those that the pool has already.</param>
    public abstract CharaEffectLoaderInfo? CreateCharaEffectLoaderInfo(
        CharaCreateInfo info,
        Action? onComplete,
        Action? onError,
        bool isReload,
        LoadSeInfo? loadSeInfo
    );

    /// <summary>Takes over a setting that was loaded and adds its effects to <paramref name="mosgs"/>; false when it is of no use.</summary>
    public abstract bool OnLoadSetting(
        Asset? obj,
        ISkillData[]? skillDataSet,
        Attribute charaAttr,
        List<MotionEffectSetting> mosgs,
        LoadSeInfo? loadSeInfo,
        Action? onComplete = null,
        Action? onError = null
    );

    /// <summary>Answers the caller in place of a request.</summary>
    protected static CharaEffectLoaderInfo? Finish(Action? answer, string? error = null)
    {
        if (error is not null)
            Log.Error(error);
        answer?.Invoke();
        return null;
    }

    protected static bool Reject(Action? onError, string error)
    {
        Finish(onError, LogUtils.Effect(error));
        return false;
    }

    public static void StartLoadEffectTemplate(IEnumerable<string?>? effectAssetNames, Action? onComplete = null, Action? onError = null)
    {
        if (effectAssetNames?.OfType<string>().Distinct().ToArray() is [_, ..] names)
            EffectLoader.Instance.Load(
                new()
                {
                    effectAssetNames = names,
                    onComplete = onComplete,
                    onError = onError,
                }
            );
        else
            onComplete?.Invoke();
    }

    // Without skills the caller has made a mistake.
    static void StartLoadFor(ISkillData[]? skills, Func<ISkillData[], IEnumerable<string?>> names, Action? onComplete, Action? onError)
    {
        if (skills is [_, ..])
            StartLoadEffectTemplate(names([.. skills.OfType<ISkillData>()]), onComplete, onError);
        else
            onError?.Invoke();
    }

    /// <summary>The effects on the one who acts, in the colour of each skill.</summary>
    public static void StartLoadMotionEffects(
        IEnumerable<MotionEffectSetting?> mosgs,
        ISkillData[]? skills,
        Attribute charaAttr,
        Action? onComplete = null,
        Action? onError = null
    ) =>
        StartLoadFor(
            skills,
            all => ResolveMotionEffectIds(mosgs, all.Select(skill => ResolveSkillAttribute(skill.Attribute, charaAttr))),
            onComplete,
            onError
        );

    public static IEnumerable<string?> ResolveMotionEffectIds(IEnumerable<MotionEffectSetting?> mosgs, IEnumerable<Attribute> attributes) =>
        from mosg in mosgs
        where !string.IsNullOrEmpty(mosg?.id)
        from attribute in attributes
        select mosg.isApplyAttributeColor ? EffectColorUtils.GetAttrEffectTemplateName(mosg.id, attribute, mosg.efLv) : mosg.id;

    /// <summary>The effects on those who are hit or helped.</summary>
    public static void StartLoadSkillVisualEffect(
        ISkillData[]? skillDataSet,
        CharaCreateInfo info,
        Action? onComplete = null,
        Action? onError = null
    ) =>
        StartLoadFor(
            skillDataSet,
            all =>
                all.SelectMany(skill =>
                    ResolveSkillEffectVisualEffectIds(
                        skill.SkillEffects,
                        ResolveSkillAttribute(skill.Attribute, info.attribute),
                        info.IsPlayer
                            ? EffectDefine.ResolvePlayerEffectLevel(
                                skill.SkillType,
                                ResolveSkillRarity(skill.SkillType, skill.Rarity, info.rarity)
                            )
                            : EffectDefine.ResolveEnemyEffectLevel(skill.SkillType, info.charaLv)
                    )
                ),
            onComplete,
            onError
        );

    public static List<string> ResolveSkillEffectVisualEffectIds(
        ISkillEffectData[]? skillEffects,
        Attribute attr,
        EffectDefine.EffectLv efLv
    ) => [.. (skillEffects ?? []).SelectMany(effect => ResolveSkillEffectAssetNameList(effect, attr, efLv))];

    public static IEnumerable<string> ResolveSkillEffectAssetNameList(
        ISkillEffectData skillEffect,
        Attribute attr,
        EffectDefine.EffectLv efLv
    )
    {
        var type = skillEffect.Effect;
        if (TryGetHitAssetName(type, efLv, attr, out var name))
            yield return name;
        // A blow that lands looks different from a spell.
        if (!EffectDefine.IsMagic(skillEffect.Dependence) && TryGetHitAssetName(type, efLv, attr, skillEffect.Dependence, out name))
            yield return name;
        foreach (var ailment in ShownAilment.All)
            if (ailment.ComesOf(type) && TryGetStatusButAssetName(ailment.Effect, out name))
                yield return name;
        if (TryGetSealAssetName(type, out name))
            yield return name;
        if (TryGetStatusUpAssetName(type, efLv, out name))
            yield return name;
        if (TryGetStatusDownAssetName(type, efLv, out name))
            yield return name;
        if (TryGetHealAssetName(type, efLv, out name))
            yield return name;
        if (TryGetStatusClearAssetName(type, out name))
            yield return name;
        if (TryGetRevivalAssetName(type, out name))
            yield return name;
        if (TryGetReflectAssetName(type, isLoop: true, out name))
            yield return name;
        if (TryGetReflectAssetName(type, isLoop: false, out name))
            yield return name;
    }

    /// <summary>The light that gathers around one who charges or casts.</summary>
    public static void StartLoadBeforeSkillEffects(
        ISkillData[]? skills,
        bool isPlayer,
        Action? onComplete = null,
        Action? onError = null
    ) =>
        StartLoadFor(
            skills,
            all =>
            {
                var charges = all.Any(static skill => skill.SkillType == SkillType.CHARGE);
                var casts =
                    all.All(static skill => skill.SkillType != SkillType.SPECIAL)
                    && all.Any(skill =>
                        skill.SkillEffects is [_, ..] effects
                        && (
                            effects.Any(static effect => EffectDefine.IsMagic(effect.Dependence))
                            || charges && ResolveMotionType(effects) == SKILL
                        )
                    );
                return
                [
                    charges ? EffectDefine.EF_SKILLMOVE_00 : null,
                    !casts ? null
                    : isPlayer ? EffectDefine.EF_SKILLMOVE_01
                    : EffectDefine.EF_SKILLMOVE_11,
                ];
            },
            onComplete,
            onError
        );

    public static void LoadMotionSeList(IEnumerable<CoreSEDataGroup>? motionSeGroupList, LoadSeInfo? loadSeInfo, string settingName) =>
        LoadMotionSeList(motionSeGroupList?.SelectMany(static group => group.seDataList), loadSeInfo, settingName);

    /// <summary>Nobody waits for them; each is reported when it has come.</summary>
    public static void LoadMotionSeList(IEnumerable<CoreSEData>? motionSeGroupList, LoadSeInfo? loadSeInfo, string settingName)
    {
        if (loadSeInfo is null || motionSeGroupList is null)
            return;
        var wanted = motionSeGroupList.Where(sound => sound.priority >= loadSeInfo.priority).ToArray();
        foreach (var (i, sound) in wanted.Index())
            VeltoAudioManager.Instance.Load(
                sound.seId,
                loadSeInfo.audioTag,
                success => loadSeInfo.onLoadComplete?.Invoke($"{settingName},{sound.seId}", (float)i / wanted.Length, success)
            );
    }
}
