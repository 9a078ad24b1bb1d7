/*
 * Sorts a character's charge settings into those to load and those the pool already has, and
 * requests effects for both. CreateCharaEffectLoaderInfo comes first: it either calls back itself
 * and returns null, or returns a request that names the settings to load. OnLoadSetting then takes
 * a loaded setting, puts it in the pool and starts its effects and sounds.
 */
namespace Velto;

/// <summary>Prepares what a character's charge skills show.</summary>
public class ChargeSkillEffectLoader : MotionSkillEffectLoader
{
    public override CharaEffectLoaderInfo? CreateCharaEffectLoaderInfo(
        CharaCreateInfo info,
        Action? onComplete,
        Action? onError,
        bool isReload,
        LoadSeInfo? loadSeInfo
    )
    {
        // Null and an empty array both end here; having no charge skills counts as success.
        if (CharaEffectUtil.ResolveChargeSkills(info) is not [_, ..] skills)
            return Finish(onComplete);
        StartLoadCommonEffects(skills, info);
        var toLoad = new List<string>();
        foreach (var name in CharaEffectUtil.ResolveChargeSgNames(skills, info)!)
            if (isReload || Pool.GetChargeSkillSetting(name) is not { } setting)
                toLoad.Add(name);
            else if (LacksEffects(setting))
                return Finish(onError, $"MotionEffectSettingsが空のものが登録されてしまっています : ChargeSkillSetting = {name}");
            else
                StartLoadOwnEffects(setting.mosg ?? [], skills, info.attribute);
        // The effects started above carry no callbacks, so onComplete here means that no setting
        // is left to load, not that the effects have arrived.
        return toLoad.Count == 0
            ? Finish(onComplete)
            : new()
            {
                chargeSgNames = toLoad,
                charaAttr = info.attribute,
                onComplete = onComplete,
                onError = onError,
                skillDataSet = skills,
                loadSeInfo = loadSeInfo,
            };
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
        if (obj is not ChargeSkillSetting setting)
            return Reject(onError, "ChargeSkillSettingへのキャストに失敗しました");
        Pool.RegisterChargeSkillSetting(setting.Name, setting, isReplace: true);
        mosgs.AddRange(setting.mosg ?? []);
        if (LacksEffects(setting))
            return Reject(onError, $"ChargeSkillSettingに登録されているMotionEffectSettingがありません : ChargeSgName = {setting.Name}");
        // Passes the whole of mosgs, so effects the caller gathered earlier are requested too;
        // repeated names are dropped before loading. The callbacks hang on this request, not on
        // the sounds below.
        StartLoadOwnEffects(mosgs, skillDataSet, charaAttr, onComplete, onError);
        LoadMotionSeList(setting.motionSeDataList, loadSeInfo, setting.Name);
        return true;
    }

    // A skill that strikes nobody can do with its aura alone.
    static bool LacksEffects(ChargeSkillSetting setting) =>
        setting.mosg is not [_, ..] && !setting.Name.Contains(CharaEffectUtil.SKILL, StringComparison.Ordinal);
}
