/*
 * Gets the stagings of special skills into the pool and requests the effects they name.
 * CreateCharaEffectLoaderInfo runs first: it requests what doesn't depend on a staging, then
 * either answers the caller and returns null or returns a request for the stagings to load.
 * OnLoadSetting takes over a loaded one; if the request's onError is called instead,
 * FallBackSpecialSkillSetting offers packaged stagings to the pool. Pooled, loaded and packaged
 * stagings meet in StartLoadStaging, which requests their hit, boss and motion effects.
 */
using static Velto.EffectDefine;

namespace Velto;

/// <summary>Fetches the staging of a character's special skills and all that it shows. A packaged staging stands in for one that can't be had.</summary>
public class SpecialSkillEffectLoader : SkillEffectLoaderBase
{
    public override CharaEffectLoaderInfo? CreateCharaEffectLoaderInfo(
        CharaCreateInfo info,
        Action? onComplete,
        Action? onError,
        bool isReload,
        LoadSeInfo? loadSeInfo
    )
    {
        if (SkillsOf(info) is not { } skills)
            return Finish(ReportsNoSkill(info) ? onError : onComplete);
        StartLoadSkillVisualEffect(skills, info);
        var names = new List<string>();
        foreach (var skill in skills)
        {
            // One skill without a motion type ends the whole preparation: the names gathered so
            // far are dropped, but effects already requested are not called back.
            if (CharaEffectUtil.ResolveMotionType(skill.SkillEffects) is not { } motionType)
                return Finish(
                    onError,
                    $"必殺技スキルの効果が設定されていません : SkillID = {skill.SkillId}, AssetID = {info.assetId}, CharaMasterID = {info.charaMasterId}"
                );
            if (CharaEffectUtil.ResolveSpsgName(skill, info) is not { } name)
                return Finish(onError);
            StartLoadSpSkillDefaultEffectSet(info, motionType);
            // A reload asks for the staging even if the pool has it. Otherwise a pooled one only
            // has its effects requested, for this skill alone and so in its colour.
            if (isReload || Pool.GetSpecialSkillSetting(name) is not { } setting)
                names.Add(name);
            else if (setting.settings.Count > 0)
                StartLoadStaging(setting, setting.settings, [skill], info.attribute);
            else
                return Finish(onError, $"MotionEffectSettingsが空のものが登録されてしまっています : ChainSkillSetting = {setting.Name}");
        }
        if (names.Count == 0)
            return Finish(onComplete);
        return new()
        {
            spsgNames = [.. names.Distinct()],
            charaAttr = info.attribute,
            skillDataSet = skills,
            loadSeInfo = loadSeInfo,
            onComplete = onComplete,
            onError = () =>
            {
                FallBackSpecialSkillSetting(info);
                onError?.Invoke();
            },
        };
    }

    static ISkillData[]? SkillsOf(CharaCreateInfo info) => CharaEffectUtil.ResolveSpecialSkill(info)?.OfType<ISkillData>().ToArray();

    // Lesser enemies and characters of the lowest rarity need none.
    static bool ReportsNoSkill(CharaCreateInfo info)
    {
        // A player's SR character without a special skill is logged and ends in onError; an N
        // character, or an enemy that is no boss, ends quietly in onComplete.
        var needsOne = info.IsPlayer ? info.rarity != Rarity.N : info.IsEnemyBoss();
        if (needsOne)
            Log.Error(LogUtils.Effect($"必殺技が存在しません : AssetId = {info.assetId}, CharaMasterId = {info.charaMasterId}"));
        return needsOne;
    }

    public override bool OnLoadSetting(
        Asset? obj,
        ISkillData[]? skillDataSet,
        Attribute charaAttr,
        List<MotionEffectSetting> mosgs,
        LoadSeInfo? loadSeInfo,
        Action? onComplete = null,
        Action? onError = null
    )
    {
        // One that is refused is not registered either, or it would keep its stand-in away.
        if (obj is not SpecialSkillSetting { settings: [_, ..] } setting)
            return Reject(
                onError,
                obj is SpecialSkillSetting
                    ? $"SpecialSkillSettingに登録されているMotionEffectSettingがありません : SpsgName = {obj.Name}"
                    : "SpecialSkillSettingへのキャストに失敗しました"
            );
        Pool.RegisterSpecialSkillSetting(setting.Name, setting, isReplace: true);
        mosgs.AddRange(setting.settings);
        StartLoadStaging(setting, mosgs, skillDataSet, charaAttr, onComplete, onError);
        LoadMotionSeList(setting.motionSeDataList, loadSeInfo, setting.Name);
        return true;
    }

    // In groups of their own, because one missing effect takes its whole group with it. They are served in order, so the last one answers for all.
    static void StartLoadStaging(
        SpecialSkillSetting setting,
        List<MotionEffectSetting> mosgs,
        ISkillData[]? skills,
        Attribute attr,
        Action? onComplete = null,
        Action? onError = null
    )
    {
        // Hit effects take the resolved colour of each skill; two skills that resolve to the same
        // attribute make one request. Null skills make none, and the motion request below then
        // calls onError.
        foreach (var skillAttr in (skills ?? []).Select(skill => CharaEffectUtil.ResolveSkillAttribute(skill.Attribute, attr)).Distinct())
            StartLoadSpHitEffect(setting.hitEffectList, skillAttr);
        if (setting is ExBossSpecialSkillSetting)
            StartLoadEXBossEffect(attr);
        // Only this request carries the callbacks, so a failure among the hit or boss effects
        // doesn't reach onError.
        StartLoadMotionEffects(mosgs, skills, attr, onComplete, onError);
    }

    /// <summary>The auras that the manager shows with any staging.</summary>
    public static void StartLoadSpSkillDefaultEffectSet(
        CharaCreateInfo info,
        string motionType,
        Action? onComplete = null,
        Action? onError = null
    )
    {
        // Enemies without a humanoid skeleton get no weapon aura; the null that this puts in the
        // list is filtered out by StartLoadEffectTemplate.
        var isBeast = info.IsEnemy && !CharacterDefine.IsHumanoidSkeleton(info.skeletonType);
        // An SR player's character takes AttackWeaponAssetId, while an SR enemy and an SSR
        // player's character take effectWeaponAssetId.
        var weapon = info.IsEnemy || info.rarity == Rarity.SSR ? info.effectWeaponAssetId : info.AttackWeaponAssetId;
        StartLoadEffectTemplate(
            [
                isBeast ? null : CharaEffectUtil.ResolveWeaponAuraEffect(weapon, info.attribute),
                .. CharaEffectUtil.ResolveBeforeSpecialSkillEffectSet(info, motionType),
            ],
            onComplete,
            onError
        );
    }

    public static void StartLoadSpHitEffect(
        IEnumerable<MotionHitEffectData> hitEffects,
        Attribute attr,
        Action? onComplete = null,
        Action? onError = null
    ) => StartLoadEffectTemplate(hitEffects.Select(hit => SpecialSkillUtils.ResolveHitEffect(hit, attr)), onComplete, onError);

    /// <summary>
    /// Asks for five names in one request: three levels of the warning aura and two of the crack,
    /// one for each of its stages.
    /// </summary>
    public static void StartLoadEXBossEffect(Attribute attr, Action? onComplete = null, Action? onError = null) =>
        StartLoadEffectTemplate(
            [
                .. new[] { EffectLv.LV_1, EffectLv.LV_2, EffectLv.LV_3 }.Select(level =>
                    EffectColorUtils.GetAttrEffectTemplateName(EF_EXBOSS_SPRESERVE, attr, level)
                ),
                .. new[] { EffectLv.LV_1, EffectLv.LV_2 }.Select(level =>
                    EffectColorUtils.GetAttrEffectTemplateName(EF_INTERFACE_BREAK, attr, level)
                ),
            ],
            onComplete,
            onError
        );

    /// <summary>Gives the packaged staging to each special skill that has none.</summary>
    public void FallBackSpecialSkillSetting(CharaCreateInfo info)
    {
        if (SkillsOf(info) is not { } skills)
        {
            ReportsNoSkill(info);
            return;
        }
        foreach (var skill in skills)
        {
            // The choice rests on info alone, so it is the same for each skill. That is why a
            // packaged staging that can't be loaded ends the loop below: the next skill would ask
            // for the same one.
            var setting =
                info.IsPlayer || CharacterDefine.IsHumanoidSkeleton(info.skeletonType)
                    ? EffectUtils.LoadLocalSwordSpsg(info.skeletonType)
                    : EffectUtils.LoadFallbackBossSpsg();
            if (setting is null)
            {
                var lack = $"The packaged special skill setting can't be loaded : CharaMasterId = {info.charaMasterId}";
                Log.Error(LogUtils.Fallback(LogUtils.AB(lack)));
                return;
            }
            // The key is the name that the skill resolves to, because the pool is searched by it,
            // not by the packaged asset's own name. Effects are requested only if the registration
            // returns true.
            if (Pool.RegisterSpecialSkillSetting(CharaEffectUtil.ResolveSpsgName(skill, info), setting, isReplace: false))
                StartLoadStaging(setting, setting.settings, [skill], info.attribute);
        }
    }
}
