/*
 * Carries what CharaSkillEffectManager.ExecuteChainSkill needs, and looks the setting up in the
 * pool once, on construction.
 */
namespace Velto;

/// <summary>One use of a chain skill.</summary>
public class ChainSkillEffectData(
    SceneObject? chara,
    CharaCreateInfo info,
    string? chainSgKey,
    Attribute skillAttr,
    SkillDependence skillDep,
    int currentGear,
    bool isShowableEffect,
    bool isSEPlayable
) : SkillEffectDataBase(chara, info, skillAttr, skillDep, isShowableEffect, isSEPlayable)
{
    /// <summary>Null when it isn't loaded.</summary>
    public ChainSkillSetting? setting = EffectPoolManager.Instance.GetChainSkillSetting(chainSgKey);
    public bool isQuick;
    /// <summary>
    /// Zero-based index into the setting's gear lists, both for effects and for sounds.
    /// </summary>
    public int currentGear = currentGear;
}
