/*
 * Starts and stops the muted auras of special skills: around a character's body, around its
 * weapon, and one on the ground shared by all. The Show methods play an effect and keep a
 * reference to it, which the matching Hide methods use to stop it. Body and weapon auras are kept
 * by character through RegisterEffectToDictionary and StopEffect, while the ground aura has a
 * field of its own. When an aura completes, its callback clears that reference.
 */
using static Velto.CharacterDefine;
using static Velto.EffectDefine;

namespace Velto;

public partial class SpecialSkillManager
{
    const float SpaceSize = 2,
        PawOffset = 0.2f;

    // By character. The pool owns the effects; these only serve to stop them.
    readonly Dictionary<SceneObject, EffectBase> _weaponRAuraDic = [],
        _weaponLAuraDic = [],
        _spAuraDic = [];
    EffectBase? _spSpaceAura;

    // ---- around the body

    public void ShowPlayerCharaSpAura(SceneObject tr, Rarity rarity, Vector3 offset, float scale, bool isFollowTarget)
    {
        var effect = PlayAtFeet(
            tr,
            rarity switch
            {
                Rarity.SSR => EF_SPSPACE_01,
                Rarity.SR => EF_SPATTACK_10,
                Rarity.R => EF_SPATTACK_00,
                _ => null,
            },
            scale,
            offset
        );
        // If nothing was played, the null-conditional call skips its arguments too, so no waist is
        // searched for on a missing character.
        if (isFollowTarget)
            effect?.Object.GetOrAdd<EffectFollowTarget>().Setup(tr.SearchRecursively(SKL_WAIST, isActive: true), offset, isWithoutY: true);
        RegisterEffectToDictionary(tr, effect, _spAuraDic);
    }

    /// <summary>
    /// Shares _spAuraDic with the player's aura, so a character is tracked with one of the two at a
    /// time and HideSpAura ends either.
    /// </summary>
    public void ShowEnemyCharaSpAura(SceneObject tr, Attribute attribute, bool isApplyAttrColor, float modelScale) =>
        RegisterEffectToDictionary(
            tr,
            PlayAtFeet(
                tr,
                EffectColorUtils.GetAttrEffectTemplateName(
                    EF_MONSTER_SKILLMOVE,
                    isApplyAttrColor ? attribute : Attribute.NONE,
                    EffectLv.NONE
                ),
                modelScale
            ),
            _spAuraDic
        );

    public void HideSpAura(SceneObject tr) => StopEffect(tr, _spAuraDic);

    static EffectBase? PlayAtFeet(SceneObject tr, string? id, float scale, Vector3 offset = default) =>
        tr == null
            ? null
            : Effects.PlayEffect(
                new(tr)
                {
                    id = id,
                    position = tr.GetOrAdd<EffectPosition>().Get(EffectPosition.EffectPosTypeWithChara.FOOT) + offset,
                    scaleFactor = scale,
                    isMute = true,
                }
            );

    // ---- on the ground: one for all, whoever began it

    public void ShowSPSpaceAura(SceneObject tr)
    {
        // A running aura stays where it began, even when another character asks for one.
        if (_spSpaceAura.Live is { IsPlaying: true })
            return;
        _spSpaceAura = PlayAtFeet(tr, EF_SPSPACE_00, SpaceSize);
        _spSpaceAura?.complete = () => _spSpaceAura = null;
    }

    public void HideSPSpaceAura()
    {
        // Detached first: the callback clears the field, so a late call would drop the reference
        // to a newer aura.
        _spSpaceAura?.complete = null;
        _spSpaceAura?.Stop();
        _spSpaceAura = null;
    }

    // ---- around the weapon

    public void ShowWeaponAura(SceneObject tr, string weaponKey, Attribute attribute, string? skeletonType)
    {
        if (tr == null)
            return;
        Show(HumanoidCharaWeapons.WEAPON_R_NAME, 1, _weaponRAuraDic, "SKL_R_Weapon");
        if (weaponKey == WEAPON_GLOVE)
            Show(HumanoidCharaWeapons.WEAPON_L_NAME, -1, _weaponLAuraDic, "Weapon_L_Skl");

        // A missing bone only logs an error and leaves an earlier aura running, since that is
        // stopped on registration. For SKELETON_ZOO with gloves, side shifts the effect along x: 1
        // * 0.2 = 0.2 on the right, -1 * 0.2 = -0.2 on the left.
        void Show(string boneName, int side, Dictionary<SceneObject, EffectBase> effects, string missing)
        {
            if (tr.SearchRecursively(boneName, isActive: true) is not { } bone)
                Log.Error($"Not Found {missing} : サーチ対象 = {tr.Name}");
            else
                RegisterEffectToDictionary(
                    tr,
                    Effects.PlayEffect(
                        new(bone)
                        {
                            id = EffectColorUtils.GetAttrEffectTemplateName($"ef_pr_aura_{weaponKey}", attribute, EffectLv.NONE),
                            scaleFactor = GetWeaponAuraScaleFactor(weaponKey, skeletonType),
                            isMute = true,
                            position = (skeletonType, weaponKey) is (SKELETON_ZOO, WEAPON_GLOVE) ? new(side * PawOffset, 0, 0) : default,
                        }
                    ),
                    effects
                );
        }
    }

    public void HideWeaponAura(SceneObject tr)
    {
        StopEffect(tr, _weaponRAuraDic);
        StopEffect(tr, _weaponLAuraDic);
    }

    public static float GetWeaponAuraScaleFactor(string weaponType, string? skeletonType) =>
        skeletonType switch
        {
            SKELETON_ZOO => weaponType == WEAPON_GLOVE ? 1.5f : 1.4f,
            SKELETON_IRVANTHE => 0.9f,
            _ => 1,
        };

    // ---- keeping track

    static void RegisterEffectToDictionary(SceneObject key, EffectBase? value, Dictionary<SceneObject, EffectBase> effects)
    {
        // Without a new effect the earlier one stays, running and tracked.
        if (value is null)
            return;
        // Must come before the new entry is stored, or it would stop the new effect and leave the
        // old one running untracked.
        StopEffect(key, effects);
        effects[key] = value;
        // Once it has ended the pool may hand it to somebody else, who must not be stopped in its place.
        value.complete = () => effects.Remove(key);
    }

    static void StopEffect(SceneObject key, Dictionary<SceneObject, EffectBase> effects)
    {
        if (!effects.Remove(key, out var effect))
            return;
        // The callback removes by character, not by effect, so an old one left attached could take
        // out its successor's entry.
        effect.complete = null;
        effect.Stop();
    }
}
