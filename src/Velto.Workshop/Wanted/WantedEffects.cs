using Velto.Content;
using Velto.Server;
using static Velto.CharaEffectUtil;
using static Velto.EffectDefine;

namespace Velto.Workshop;

/// <summary>The effects and the chain and charge settings to which the game's name rules lead, whatever a skill does and whoever uses it.</summary>
public sealed class WantedEffects : IWants
{
    static readonly Attribute[] Attributes =
    [
        Attribute.NONE,
        Attribute.FIRE,
        Attribute.WATER,
        Attribute.WIND,
        Attribute.EARTH,
        Attribute.LIGHT,
        Attribute.DARK,
    ];
    static readonly EffectLv[] Levels = [EffectLv.LV_1, EffectLv.LV_2, EffectLv.LV_3];
    static readonly WeaponCategory[] Weapons =
    [
        .. Enum.GetValues<WeaponCategory>().Where(static category => category is >= WeaponCategory.WAND and <= WeaponCategory.SWORD),
    ];

    IEnumerable<Want> IWants.Of(GameData data) =>
        Want.Always([
            .. Ids.Select(ABInfoResolver.GetEffectName),
            .. PlayedUnloaded.Select(GetPackagedPath),
            .. EffectList.All.Select(static recipe => recipe.Sound),
            "Effects/shapes",
        ]);

    // Those of menus, and those that stand in for a missing one.
    static IEnumerable<string> PlayedUnloaded =>
        typeof(EffectDefine)
            .GetFields()
            .Select(static constant => (constant.Name, Id: (string)constant.GetRawConstantValue()!))
            .Where(static one =>
                one.Name.StartsWith("FALLBACK_", StringComparison.Ordinal)
                || one.Id.StartsWith("ef_ui_", StringComparison.Ordinal) && one.Id != EF_INTERFACE_BREAK
            )
            .Select(static one => one.Id);

    public static IEnumerable<string> Ids =>
        (
            (IEnumerable<string?>)
                [
                    .. CHARA_DEFAULT_SET,
                    .. ENEMY_CHARA_DEFAULT_SET,
                    .. BOSS_CHARA_DEFAULT_SET,
                    EF_SKILLMOVE_00,
                    EF_SKILLMOVE_01,
                    EF_SKILLMOVE_11,
                    .. from type in Enum.GetValues<SkillEffectType>()
                    from attribute in Attributes
                    from level in Levels
                    from id in SkillEffectLoaderBase.ResolveSkillEffectAssetNameList(
                        new SkillEffectData { Effect = type },
                        attribute,
                        level
                    )
                    select id,
                    .. from attribute in Attributes
                    from weapon in Weapons
                    select ResolveWeaponAuraEffect($"prop_{weapon}".ToLowerInvariant(), attribute),
                    .. Attributes.Select(static attribute =>
                        EffectColorUtils.GetAttrEffectTemplateName(EF_HUMANBOSS_AURA, attribute, EffectLv.NONE)
                    ),
                    .. Attributes.SelectMany(static attribute =>
                        ResolveBeforeSpecialSkillEffectSet(new() { IsEnemy = true, attribute = attribute }, ATTACK)
                    ),
                    .. Enum.GetValues<Rarity>()
                        .SelectMany(static rarity => ResolveBeforeSpecialSkillEffectSet(new() { rarity = rarity }, ATTACK)),
                    .. StoryScript.Effects.Select(static name => ADV3dDefine.AB_EF_COMMAND_PREFIX + name),
                    .. Enum.GetNames<GachaDefine.GahcaEffectType>().Select(static name => name.ToLowerInvariant()),
                    LimitBreakAnim.EFFECT_IMPACT,
                ]
        )
            .OfType<string>()
            .Distinct();

    /// <summary>Of a person with any weapon, or of a beast.</summary>
    public static IEnumerable<string> SettingFiles(string skeleton) =>
        Weapons
            .SelectMany(weapon =>
            {
                var info = new CharaCreateInfo
                {
                    IsEnemy = true,
                    skeletonType = skeleton,
                    AttackWeaponCategory = weapon,
                };
                return ResolveChargeSgNames([Skill(SkillEffectType.DAMAGE), Skill(SkillEffectType.HEAL)], info)!
                    .Select(ABInfoResolver.GetChargeSgName)
                    .Append(ABInfoResolver.GetChainSgName(ResolveChainSgName(info)));
            })
            .OfType<string>()
            .Distinct();

    static SkillData Skill(SkillEffectType effect) => new() { SkillEffects = [new SkillEffectData { Effect = effect }] };
}
