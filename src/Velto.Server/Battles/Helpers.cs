namespace Velto.Server;

/// <summary>Colleagues who hold the places of a shared battle until players come for them.</summary>
static class Helpers
{
    // The last levels that people and weapons have numbers for.
    const int HighestLevel = 100,
        HighestWeaponLevel = 60;

    /// <summary>One for each place behind the first, as strong as whoever asks for help, and nobody who fights already.</summary>
    public static IEnumerable<BattleGetInfoPartyResponseData> For(Call call, BattleGetInfoPartyResponseData host)
    {
        var level = Math.Min(HighestLevel, (int)host.characters.Average(character => character.level));
        var free = call.Data.All<HelperRow>().Where(row => Conditions.Met(call, row.condition_set_id)).ToArray();
        call.Random.Shuffle(free);
        return free.OrderBy(row => host.characters.Any(character => character.character_id == row.character_id))
            .Take(Battle.MostPlayers - 1)
            .Select(row =>
                new BattleGetInfoPartyResponseData
                {
                    user_id = row.helper_id,
                    name = row.name,
                    npc = true,
                    rank = host.rank,
                    skill_flash = [],
                    warp_materials = [],
                    characters = [Soften(Lend(call, row, level, isLeader: true), row.attack[Math.Min(level, row.attack.Length) - 1])],
                }.With(helper =>
                {
                    var fighter = helper.characters[0];
                    helper.total_power = Parameters.Total(fighter.param) + Parameters.Total(fighter.weapon.attack.param);
                    fighter.param.hp = fighter.param.hp * row.health / 100;
                })
            );
    }

    static BattleGetInfoCharactersResponseData Soften(BattleGetInfoCharactersResponseData helper, int percent)
    {
        foreach (var param in new[] { helper.param, helper.weapon.attack.param })
        {
            param.physical_attack = param.physical_attack * percent / 100;
            param.magic_attack = param.magic_attack * percent / 100;
        }
        return helper;
    }

    /// <summary>Somebody for one battle, with a weapon that nobody has to own.</summary>
    public static BattleGetInfoCharactersResponseData Lend(Call call, LentFighterRow fighter, int level, bool isLeader)
    {
        var character = call.Data.Get<CharacterRow>(fighter.character_id);
        var weapon = call.Data.Get<WeaponRow>(fighter.weapon_id);
        var weaponLevel = Math.Min(HighestWeaponLevel, level);
        return new()
        {
            character_id = fighter.character_id,
            level = level,
            leader = isLeader,
            param = Parameters.Of(call.Data, character, level),
            special_attack = new() { skill_id = character.special_attack[0].skill_id, level = 1 },
            weapon = new()
            {
                attack = new()
                {
                    weapon_id = fighter.weapon_id,
                    level = weaponLevel,
                    param = Parameters.Of(call.Data, weapon, weaponLevel, 0, null),
                    passive_skill = new() { skill_id = weapon.passive_skill, level = 1 },
                },
            },
            chain_set =
            [
                .. Enumerable
                    .Repeat(fighter.chain ?? weapon.default_skill, call.Setting.deck.deck_chain_set_max_count)
                    .Select(skill => new BattleGetInfoChainSetResponseData { skill_id = skill, level = 1 }),
            ],
            charge_set = [.. fighter.charge.Select(skill => new BattleGetInfoChargeSetResponseData { skill_id = skill, level = 1 })],
        };
    }
}
