/*
 * Adds to the shared data of one skill use its weapon animation trigger and the setting that the
 * pool holds for chargeSgKey at construction; one registered later isn't picked up.
 */
namespace Velto;

/// <summary>One use of a charge skill.</summary>
public class ChargeSkillEffectData(
    SceneObject? chara,
    CharaCreateInfo info,
    WeaponAnimType animTrigger,
    string? chargeSgKey,
    Attribute skillAttr,
    SkillDependence skillDep,
    bool isShowableEffect,
    bool isSEPlayable
) : SkillEffectDataBase(chara, info, skillAttr, skillDep, isShowableEffect, isSEPlayable)
{
    /// <summary>Null when it isn't loaded.</summary>
    public ChargeSkillSetting? setting = EffectPoolManager.Instance.GetChargeSkillSetting(chargeSgKey);
    public WeaponAnimType animTrigger = animTrigger;
}
