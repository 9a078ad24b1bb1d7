namespace Velto.Server;

// The people who have joined.
partial class Player
{
    public UserCharacter Character(string? characterId) =>
        Characters.Find(character => character.character_id == characterId) ?? throw new Refusal($"'{characterId}' has not joined");

    /// <summary>Somebody as Spring Tide lifts them: at the end of their present stage, with all that they learn.</summary>
    public UserCharacter AtTheirBest(Call call, string characterId)
    {
        var row = call.Data.Get<CharacterRow>(characterId);
        var stage = Character(characterId).limit_break;
        return new()
        {
            character_id = characterId,
            level = Levels.HighestOf(call.Setting, row, stage),
            limit_break = stage,
            special_attack = row.special_attack?.LastOrDefault() is { } special ? new() { skill_id = special.skill_id } : null,
            passive_skill = row.passive_skill?.LastOrDefault() is { } passive ? new() { skill_id = passive.skill_id } : null,
        };
    }

    /// <param name="level">At which somebody begins, so that he keeps up with the others; whoever is here already reaches it too.</param>
    /// <returns>Whether somebody new has come; whoever is here already brings Claim Slips instead.</returns>
    public bool AddCharacter(Call call, string characterId, int level = 1)
    {
        var row = call.Data.Get<CharacterRow>(characterId);
        if (Characters.Find(own => own.character_id == characterId) is { } colleague)
        {
            RaiseCharacter(call, colleague, level);
            Take(call, SlipsOf(call, characterId));
            return false;
        }
        var character = new UserCharacter
        {
            character_id = characterId,
            level = 1,
            time = new() { create = call.Now, update = call.Now },
        };
        Learn(call, character, row);
        RaiseCharacter(call, character, level);
        Characters.Add(character);
        CharacterBook.Add(
            new()
            {
                character_id = characterId,
                time = new() { create = call.Now },
            }
        );
        return true;
    }

    /// <summary>What somebody brings who is here already.</summary>
    static RewardDto SlipsOf(Call call, string characterId) =>
        new()
        {
            reward_type = "item",
            item_id = "item-claim-slip",
            quantity = call.Data.Get<CharacterRow>(characterId).rarity switch
            {
                "SSR" => 5,
                "SR" => 3,
                _ => 1,
            },
        };

    /// <summary>Somebody becomes another, and keeps level and chairs. Where that can't be, the other simply joins.</summary>
    /// <returns>The reward as it turned out.</returns>
    public RewardDto ChangeCharacter(Call call, RewardDto change)
    {
        var before = change.before_character_id;
        var after = change.after_character_id;
        var character = Characters.Find(own => own.character_id == before);
        if (character is null || Characters.Exists(own => own.character_id == after))
            return Give(
                call,
                new()
                {
                    reward_type = "character",
                    character_id = after,
                    level = Math.Max(1, change.level),
                    quantity = 1,
                },
                ""
            );
        AddCharacter(call, after);
        var changed = Character(after);
        changed.limit_break = character.limit_break;
        AddCharacterExp(call, changed, character.exp);
        Characters.Remove(character);
        foreach (var chair in Decks.SelectMany(static deck => deck.characters).Where(chair => chair.character_id == before))
            chair.character_id = after;
        foreach (var deck in Decks.Where(deck => deck.leader_character_id == before))
            deck.leader_character_id = after;
        Base.leader_character_id = CurrentDeck.leader_character_id;
        return change;
    }

    /// <summary>After a story, which may be what a skill has waited for.</summary>
    /// <returns>The first that somebody has learnt by it.</returns>
    public AdvReadSetSkillResponseData? LearnFromStory(Call call)
    {
        AdvReadSetSkillResponseData? first = null;
        foreach (var character in Characters)
        {
            var known = SkillsOf(character);
            Learn(call, character, call.Data.Get<CharacterRow>(character.character_id));
            if (SkillsOf(character).Except(known).FirstOrDefault() is { } learnt)
                first ??= new() { character_id = character.character_id, skill_id = learnt };
        }
        return first;

        static string?[] SkillsOf(UserCharacter character) => [character.special_attack?.skill_id, character.passive_skill?.skill_id];
    }

    /// <summary>Somebody reaches a level; whoever is beyond it stays where he is.</summary>
    public void RaiseCharacter(Call call, UserCharacter character, int level) =>
        AddCharacterExp(call, character, Math.Max(0, Levels.Row(call.Data, "character", level).exp - character.exp));

    /// <returns>Whether a level was gained.</returns>
    public bool AddCharacterExp(Call call, UserCharacter character, int exp)
    {
        var row = call.Data.Get<CharacterRow>(character.character_id);
        var highest = Levels.HighestOf(call.Setting, row, character.limit_break);
        character.exp = Math.Min(checked(character.exp + exp), Levels.Row(call.Data, "character", highest).exp);
        var level = Math.Min(Levels.Reached(call.Data, "character", character.exp), highest);
        if (level <= character.level)
            return false;
        character.level = level;
        Learn(call, character, row);
        character.time.update = call.Now;
        return true;
    }

    /// <summary>Gives somebody the best that they have reached of what their row says they learn.</summary>
    static void Learn(Call call, UserCharacter character, CharacterRow row)
    {
        var param = Parameters.Of(call.Data, row, character.level);
        character.power = new()
        {
            hp = param.hp,
            physical_attack = param.physical_attack,
            physical_defense = param.physical_defense,
            magic_attack = param.magic_attack,
            magic_defense = param.magic_defense,
            total = Parameters.Total(param),
        };
        // Somebody who is still joining does not stand in the list that other conditions look into.
        bool Reached(string? set) =>
            set == null
            || call.Data.Get<ConditionSetMasterResponseData>(set)
                .conditions.All(condition =>
                    condition.condition_type == "character_level" && condition.character_id == character.character_id
                        ? character.level >= condition.level
                        : Conditions.Meets(call, condition)
                );
        var special = row.special_attack?.LastOrDefault(step => Reached(step.condition_set_id))?.skill_id;
        if (special != null && special != character.special_attack?.skill_id)
            character.special_attack = new()
            {
                skill_id = special,
                time = new() { create = call.Now, update = call.Now },
            };
        var passive = row.passive_skill?.LastOrDefault(step => Reached(step.condition_set_id))?.skill_id;
        if (passive != null && passive != character.passive_skill?.skill_id)
            character.passive_skill = new()
            {
                skill_id = passive,
                time = new() { create = call.Now, update = call.Now },
            };
    }
}
