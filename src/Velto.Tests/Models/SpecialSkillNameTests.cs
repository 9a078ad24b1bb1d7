/*
 * Pins the conventions by which special skills and weapon poses are read from, or turned into,
 * names. The methods under test are static and take plain strings and lists, so nothing is loaded;
 * each row is one input with its result.
 */
using static Velto.EffectDefine;

namespace Velto.Tests;

public class SpecialSkillNameTests : EngineTest
{
    /// <summary>
    /// A giant counts as humanoid and has a weapon in its name; boss names have none. The last part
    /// gives the level, 3 being LV_3, while 4 and sr fall back to LV_1.
    /// </summary>
    [Theory]
    [InlineData("spsg_giant_axe_sp_attack_sr", false, false, "axe", EffectLv.LV_1)]
    [InlineData("spsg_boss999_sp_attack_1", true, false, null, EffectLv.LV_1)]
    [InlineData("spsg_boss001_sp_skill_3", true, false, null, EffectLv.LV_3)]
    [InlineData("spsg_boss001_sp_skill_4", true, false, null, EffectLv.LV_1)]
    [InlineData("spsg_character-aria", false, true, null, EffectLv.LV_1)]
    public void ANameTellsWhoseSettingItIs(string name, bool isBeast, bool isOwn, string? weapon, EffectLv level) =>
        Assert.Equal(
            (isBeast, isOwn, weapon, level),
            (
                !SpecialSkillUtils.IsHumanoidSpsg(name),
                SpecialSkillUtils.IsSSR(name.Split('_')),
                SpecialSkillUtils.ResolveWeapon(name),
                SpecialSkillUtils.ResolveEffectLv(name)
            )
        );

    /// <summary>
    /// An empty list keeps the first motion. Heal with blind takes the second, but a drain hurts
    /// and an SSR skill stays with the first.
    /// </summary>
    [Theory]
    [InlineData(false, WeaponAnimType.SPECIAL1)]
    [InlineData(false, WeaponAnimType.SPECIAL2, SkillEffectType.HEAL, SkillEffectType.BLIND)]
    [InlineData(false, WeaponAnimType.SPECIAL1, SkillEffectType.HEAL, SkillEffectType.DRAIN_ATTACK)]
    [InlineData(true, WeaponAnimType.SPECIAL1, SkillEffectType.HEAL)]
    public void OnlyASkillThatHurtsNobodyTakesTheSecondMotion(bool isSSR, WeaponAnimType motion, params SkillEffectType[] effects) =>
        Assert.Equal(
            motion,
            SpecialSkillUtils.ResolveSpecialType([.. effects.Select(static effect => new SkillEffectData { Effect = effect })], isSSR)
        );

    /// <summary>
    /// Null and empty both fall back to the skill's id, and the closing number becomes 1 either
    /// way.
    /// </summary>
    [Theory]
    [InlineData(null, "mot_skill-special-aria-1")]
    [InlineData("", "mot_skill-special-aria-1")]
    [InlineData("mot_skill-special-other-2", "mot_skill-special-other-1")]
    public void ASkillWithoutAMotionOfItsOwnIsNamedAfterItself(string? motionAssetId, string clip) =>
        Assert.Equal(clip, CharacterAssetUtility.GetSSRAnimationClipName("skill-special-aria-2", motionAssetId));

    /// <summary>
    /// Lances borrow the sword's pose and coats use mant. An id without a second part leaves that
    /// place empty instead of throwing.
    /// </summary>
    [Theory]
    [InlineData("prop_lance_306_sr_li", "motion/mot_sword_pose1.dat")]
    [InlineData("prop_coat_001", "motion/mot_mant_pose1.dat")]
    [InlineData("prop_bow_001", "motion/mot_bow_pose1.dat")]
    [InlineData("prop", "motion/mot__pose1.dat")]
    public void WeaponsShareTheirPoses(string id, string file) => Assert.Equal(file, PropFactory.CreatePoseClipAssetBundleName(id));
}
