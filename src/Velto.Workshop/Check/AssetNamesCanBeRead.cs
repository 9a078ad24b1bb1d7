using Velto.Server;

namespace Velto.Workshop;

/// <summary>The client reads skeletons and weapon kinds from the names of the files.</summary>
sealed class AssetNamesCanBeRead : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var character in data.All<CharacterMasterResponseData>())
            if (
                !character.asset_id.StartsWith($"chara_{character.skeleton_type}_", StringComparison.Ordinal)
                || !character.asset_id.Contains("_L00_", StringComparison.Ordinal)
            )
                yield return new(
                    data.PlaceOf("character", character.character_id),
                    $"asset_id must read chara_{character.skeleton_type}_<number>_L00_<look>"
                );
        foreach (var weapon in data.All<WeaponMasterResponseData>())
            if (weapon.asset_id.Split('_') is not ["prop", var category, ..] || category != weapon.category)
                yield return new(data.PlaceOf("weapon", weapon.weapon_id), $"asset_id must begin prop_{weapon.category}_");
        // A number that the bestiary doesn't know would be made all the same, as a plain beast. People have a longer name.
        var beasts = Content.Bestiary.All.Keys.Select(static name => name[..name.LastIndexOf('_')]).ToHashSet();
        foreach (var enemy in data.All<EnemyMasterResponseData>())
            if (!enemy.asset_id.StartsWith("chara_", StringComparison.Ordinal))
                yield return new(data.PlaceOf("enemy", enemy.enemy_id), "asset_id must begin chara_");
            else if (enemy.asset_id.Split('_') is [_, var kind, var number, _] && !beasts.Contains($"{kind}_{number}"))
                yield return new(
                    data.PlaceOf("enemy", enemy.enemy_id),
                    $"Bestiary.cs has no beast '{kind}_{number}'; {RowBinder.Nearest($"{kind}_{number}", beasts)}"
                );
    }
}
