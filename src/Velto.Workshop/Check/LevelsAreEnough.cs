using Velto.Server;

namespace Velto.Workshop;

/// <summary>Tables of levels reach as far as anybody can grow.</summary>
sealed class LevelsAreEnough : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var setting = data.Master.common_setting.data;
        var weapon = new[]
        {
            setting.weapon.max_level_n,
            setting.weapon.max_level_r,
            setting.weapon.max_level_sr,
            setting.weapon.max_level_ssr,
        }.Max(caps => caps.Max());
        var needed = new Dictionary<string, int>
        {
            ["character"] = 100,
            ["rank"] = setting.user.max_rank,
            ["weapon_needed"] = weapon,
            ["weapon_resource_n"] = weapon,
            ["weapon_resource_r"] = weapon,
            ["weapon_resource_sr"] = weapon,
            ["weapon_resource_ssr"] = weapon,
        };
        foreach (var (id, count) in needed)
            if (data.Find<LevelMasterResponseData>(id) is not { } level)
                yield return new(data.LineOf("master/levels.rows", 1), $"the level table '{id}' is missing");
            else if (level.levels.Length < count)
                yield return new(data.PlaceOf("level", id), $"{level.levels.Length} levels of {count}");
        foreach (
            var character in data.All<CharacterMasterResponseData>()
                .Where(character => character.limit_break.Length != setting.character.max_limit_break)
        )
            yield return new(
                data.PlaceOf("character", character.character_id),
                $"limit_break needs {setting.character.max_limit_break} prices"
            );
    }
}
