namespace Velto.Server;

/// <summary>Somebody has an idea in the middle of a fight: a skill that their weapon did not know.</summary>
static class SkillFlashes
{
    const int Percent = 8;
    const string Tutorial = "SKILL_FLASH";

    /// <summary>Decides before the battle who will have an idea, and in which wave.</summary>
    public static void Promise(Call call, BattleGetInfoPartyResponseData party, QuestRow quest, int waves)
    {
        var first =
            call.Data.Find<TutorialMasterResponseData>(Tutorial)?.quest_id == quest.quest_id
            && !call.Player.Tutorials.Exists(step => step.tutorial_id == Tutorial && step.clear);
        party.force_skill_flash = first;
        if (!first && call.Random.Next(100) >= ChanceIn(call, quest) * (1 + GuildCalls.Lift(call, "skillflash_up")))
            return;
        // An idea comes with a charge skill. The guide speaks of it in the last wave, so the first one comes there.
        var able = Array.FindAll(party.characters, static each => each.weapon.attack != null && each.charge_set is { Length: > 0 });
        if (able.Length == 0)
            return;
        var who = able[first ? 0 : call.Random.Next(able.Length)];
        var known = call.Player.CurrentDeck.characters.First(chair => chair.character_id == who.character_id).weapon.attack;
        var ideas = Ideas(call, call.Player.Weapon(known)).ToList();
        if (ideas.Count > 0)
            party.skill_flash =
            [
                new()
                {
                    wave_index = first ? waves - 1 : call.Random.Next(waves),
                    character_id = who.character_id,
                    hit_skill_id = ideas[call.Random.Next(ideas.Count)],
                },
            ];
    }

    static int ChanceIn(Call call, QuestRow quest) =>
        call
            .Data.All<SkillFlashAdjustmentMasterResponseData>()
            .FirstOrDefault(row => row.quest_ids.Contains(quest.quest_id) && Conditions.Open(call, row.term.start, row.term.end))
            is { } campaign
            ? Percent * campaign.adjustment / 100
            : Percent;

    /// <summary>Nobody thinks of what the weapon knows or its tree will teach, nor of a blow that whoever holds it would strike feebly.</summary>
    static IEnumerable<string> Ideas(Call call, UserWeapon weapon)
    {
        var row = call.Data.Get<WeaponRow>(weapon.weapon_id);
        var feeble = row.category is "bow" or "sling" or "wand" ? "physical_attack" : "magic_attack";
        return call
            .Data.All<SkillChargeMasterResponseData>()
            .Where(skill =>
                skill.priority > 0 && skill.category != feeble && (skill.attribute == row.attribute || skill.attribute == "self")
            )
            .Select(skill => skill.skill_charge_id)
            .Except(row.active_skill_ids ?? [])
            .Where(id => id != weapon.skill_flash?.skill_id);
    }

    /// <summary>Writes the idea down, if the client says that it came. A weapon that has one already asks which to keep.</summary>
    public static BattleResultSkillFlashResponseData? Learn(Call call, BattleGetInfoPartyResponseData party, bool hit, string? characterId)
    {
        if (!hit || party.skill_flash.FirstOrDefault(flash => flash.character_id == characterId) is not { } flash)
            return null;
        var chair = call.Player.CurrentDeck.characters.FirstOrDefault(chair => chair.character_id == characterId);
        if (call.Player.Weapons.Find(weapon => weapon.user_weapon_id == chair?.weapon.attack) is not { } weapon)
            return null;
        var old = weapon.skill_flash;
        if (old == null)
            weapon.skill_flash = new()
            {
                skill_id = flash.hit_skill_id,
                level = 1,
                time = new() { create = call.Now, update = call.Now },
            };
        else
        {
            call.Player.Notes.Idea = (weapon.user_weapon_id, flash.hit_skill_id);
            call.Player.Notes.IdeaBattle = call.Player.Battle.battle_id;
            call.Player.Notes.IdeaCharacter = characterId;
        }
        call.Count("idea");
        return new()
        {
            character_id = characterId,
            user_weapon_id = weapon.user_weapon_id,
            hit_skill_id = flash.hit_skill_id,
            is_new = old == null,
            is_overwrite = old != null,
        };
    }

    [Endpoint("weapon.overwriteSkillFlash")]
    static WeaponOverwriteSkillFlashResponseDto Overwrite(Call call, string weaponId, string? skillId, bool overwrite)
    {
        if (call.Player.Notes.Idea != (weaponId, skillId))
            throw new Refusal("nobody had that idea");
        call.Player.Notes.Idea = null;
        if (overwrite)
        {
            var weapon = call.Player.Weapon(weaponId);
            call.Player.ExchangeIdeas(weaponId, weapon.skill_flash?.skill_id, skillId);
            weapon.skill_flash = new()
            {
                skill_id = skillId,
                level = 1,
                time = new() { create = call.Now, update = call.Now },
            };
        }
        return new() { success = true };
    }
}
