/*
 * Decides whether a character's chain skills need a setting from a bundle, and takes that setting
 * in once it has come. CreateCharaEffectLoaderInfo returns a request for CharaEffectLoader to
 * queue, or finishes at once when the pool already holds the setting. For a queued request,
 * CharaEffectLoader later calls OnLoadSetting with the loaded asset, which registers it in the
 * pool and starts loading its effects.
 */
namespace Velto;

/// <summary>Prepares what a character's chain skills show.</summary>
public class ChainSkillEffectLoader : MotionSkillEffectLoader
{
    public override CharaEffectLoaderInfo? CreateCharaEffectLoaderInfo(
        CharaCreateInfo info,
        Action? onComplete,
        Action? onError,
        bool isReload,
        LoadSeInfo? loadSeInfo
    )
    {
        if (CharaEffectUtil.ResolveChainSkills(info) is not [_, ..] skills)
            return Finish(
                onError,
                LogUtils.Effect($"ChainSkillが空はありえません : CharaMasterID = {info.charaMasterId}, CharaAssetID = {info.assetId}")
            );
        StartLoadCommonEffects(skills, info);
        var name = CharaEffectUtil.ResolveChainSgName(info);
        // A reload asks for the bundle even when the pool has the setting; OnLoadSetting then
        // replaces the pooled one.
        if (isReload || Pool.GetChainSkillSetting(name) is not { } setting)
            return new()
            {
                chainSgName = name,
                charaAttr = info.attribute,
                onComplete = onComplete,
                onError = onError,
                skillDataSet = skills,
                loadSeInfo = loadSeInfo,
            };
        if (setting.mosg is not [_, ..])
            return Finish(onError, $"MotionEffectSettingsが空のものが登録されてしまっています : ChainSkillSetting = {name}");
        // A missing gear is only reported: OfAllGears skips it, so the effects of the other gears
        // still load.
        if (setting.mosg.Contains(null))
            Log.Error($"MotionEffectSettings is null : ChainSkillSetting = {setting.Name}");
        StartLoadOwnEffects(setting.OfAllGears, skills, info.attribute);
        return Finish(onComplete);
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
        if (obj is not ChainSkillSetting setting)
            return Reject(onError, "ChainSkillSettingへのキャストに失敗しました");
        Pool.RegisterChainSkillSetting(setting.Name, setting, isReplace: true);
        // The list belongs to the caller, which reads the sounds to load from it after this method
        // returns.
        mosgs.AddRange(setting.OfAllGears);
        if (mosgs.Count == 0)
            return Reject(onError, $"ChainSkillSettingに登録されているMotionEffectSettingがありません : ChainSgName = {setting.Name}");
        StartLoadOwnEffects(mosgs, skillDataSet, charaAttr, onComplete, onError);
        LoadMotionSeList(setting.motionSeGroupList, loadSeInfo, setting.Name);
        return true;
    }
}
