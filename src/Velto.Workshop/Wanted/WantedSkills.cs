using Velto.Content;
using Velto.Server;
using static Velto.ABInfoResolver;

namespace Velto.Workshop;

/// <summary>The settings of chain, charge and special skills, and the effects and sounds that those name.</summary>
sealed class WantedSkills : IWants
{
    static readonly string[] Uses = ["attack", "skill"],
        Grades = ["n", "r", "sr"];

    public IEnumerable<Want> Of(GameData data)
    {
        Want[] settings =
        [
            .. Want.Always(
                WantedBeings.Skeletons.SelectMany(static skeleton =>
                    WantedBeings.Weapons.SelectMany(weapon => Settings($"{skeleton}_{weapon}", Grades))
                )
            ),
            .. Want.ByRows<CharacterMasterResponseData>(
                data,
                static row =>
                    [row.rarity.Equals("ssr", StringComparison.OrdinalIgnoreCase) ? GetSpsgName($"spsg_{row.character_id}") : null]
            ),
            .. Want.ByRows<EnemyMasterResponseData>(
                data,
                static row =>
                    CharacterDefine.IsBeastSkeleton(row.skeleton_type)
                        ? Settings(row.skeleton_type, ["1"])
                        : [GetSpsgName($"spsg_{row.enemy_id}")]
            ),
            .. Want.Always(
                WantedBeings
                    .Skeletons.Select(static skeleton => $"SpecialSkill/spsg_{skeleton}_sword_sp_attack_r")
                    .Append("SpecialSkill/spsg_boss999_sp_attack_1")
            ),
            .. Want.ByRows<SkillEnemyMasterResponseData>(data, static row => [GetSpsgName(row.effect_asset_id)]),
        ];
        return
        [
            .. settings,
            // Side by side: each is made for it, and that takes nearly all the time of a check.
            .. settings
                .DistinctBy(static want => want.Path)
                .AsParallel()
                .AsOrdered()
                .SelectMany(static want => Want.All(want.Place, NamedIn(want.Path))),
        ];
    }

    static IEnumerable<string?> Settings(string who, string[] grades) =>
        [
            .. WantedEffects.SettingFiles(who.Split('_')[0]),
            .. Uses.SelectMany(use => grades.Select(grade => GetSpsgName($"spsg_{who}_sp_{use}_{grade}"))),
        ];

    static IEnumerable<object?> NamedIn(string path) =>
        Catalogue.Find(path) is not { } setting
            ? []
            : Bundle
                .Settings(setting.Make())
                .SelectMany(static json => json.Split('"'))
                .Where(static name => name.Split('_')[0] is "ef" or "se")
                .SelectMany(WantedByCode.Files);
}
