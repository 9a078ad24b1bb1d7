namespace Velto.Server;

/// <summary>A player's deck as a battle wants to know it.</summary>
static class Fighters
{
    public static BattleGetInfoPartyResponseData Of(Call call, Player player, QuestRow quest)
    {
        var deck = player.CurrentDeck;
        var isBoosted = quest.battle_type != "labyrinth" && QuestBook.Boosted(call); // the tide doesn't reach the Storerooms
        return new()
        {
            user_id = player.Id,
            name = player.Base.name,
            rank = player.Rank,
            sync = isBoosted,
            xboost = isBoosted,
            total_power = player.Power(call, isBoosted),
            skill_flash = [],
            characters =
            [
                .. deck
                    .characters.Where(chair => chair.character_id != "")
                    .Select(chair => Of(call, player, chair, deck.leader_character_id, isBoosted)),
            ],
            warp_materials =
            [
                .. GuildCalls
                    .Ropes(call, player)
                    .Select(rope => new BattleGetInfoWarpMaterialsResponseData
                    {
                        effect_type = rope.effect_type,
                        effect_value = rope.effect_value,
                    }),
            ],
        };
    }

    static BattleGetInfoCharactersResponseData Of(
        Call call,
        Player player,
        UserGetDeckCharactersResponseData chair,
        string leader,
        bool isBoosted
    )
    {
        var character = isBoosted ? player.AtTheirBest(call, chair.character_id) : player.Character(chair.character_id);
        var row = call.Data.Get<CharacterRow>(chair.character_id);
        int Level(string weaponId, string skillId) =>
            player.Weapons.Find(weapon => weapon.user_weapon_id == weaponId) is not { } weapon
                ? 1
                : weapon.active_skill.FirstOrDefault(skill => skill.skill_id == skillId)?.level ?? weapon.skill_flash?.level ?? 1;
        return new()
        {
            character_id = chair.character_id,
            level = character.level,
            limit_break = character.limit_break,
            leader = chair.character_id == leader,
            param = Parameters.Of(call.Data, row, character.level),
            special_attack = character.special_attack == null ? null : new() { skill_id = character.special_attack.skill_id, level = 1 },
            passive_skill = character.passive_skill == null ? null : new() { skill_id = character.passive_skill.skill_id, level = 1 },
            weapon = new()
            {
                attack = Weapon<BattleGetInfoAttackResponseData>(call, player, chair.weapon.attack),
                defense = Weapon<BattleGetInfoDefenseResponseData>(call, player, chair.weapon.defense),
                accessory = Weapon<BattleGetInfoAccessoryResponseData>(call, player, chair.weapon.accessory),
                bio = Weapon<BattleGetInfoBioResponseData>(call, player, chair.weapon.bio),
            },
            chain_set =
            [
                .. chair.chain_set.Select(place => new BattleGetInfoChainSetResponseData
                {
                    skill_id = place.skill_id,
                    level = Level(place.user_weapon_id, place.skill_id),
                }),
            ],
            charge_set =
            [
                .. chair
                    .charge_set.Where(place => place.skill_id != "")
                    .Select(place => new BattleGetInfoChargeSetResponseData
                    {
                        skill_id = place.skill_id,
                        level = Level(place.user_weapon_id, place.skill_id),
                    }),
            ],
        };
    }

    static T? Weapon<T>(Call call, Player player, string id)
        where T : class =>
        player.Weapons.Find(weapon => weapon.user_weapon_id == id) is not { } weapon
            ? null
            : new BattleGetInfoAttackResponseData
            {
                weapon_id = weapon.weapon_id,
                level = weapon.level,
                evolution = weapon.evolution,
                liberation = weapon.liberation,
                param = Parameters.Of(
                    call.Data,
                    call.Data.Get<WeaponRow>(weapon.weapon_id),
                    weapon.level,
                    weapon.evolution,
                    weapon.skill_tree
                ),
                passive_skill =
                    weapon.passive_skill == null
                        ? null
                        : new() { skill_id = weapon.passive_skill.skill_id, level = weapon.passive_skill.level },
            }.As<T>();
}
