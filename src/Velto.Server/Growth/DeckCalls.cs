/*
 * Changes who sits in a player's decks, what they carry, in which order they stand and who leads.
 * Edit builds new chairs from the request through Seat, which checks weapons itself and skills
 * through Known, then checks the party as a whole and only then replaces the deck's chairs. Sort
 * reorders the chairs that are there. Both finish in SetLeader, which also keeps the leader in the
 * player's base data in step with the current deck.
 */
namespace Velto.Server;

/// <summary>Four chairs, five times.</summary>
static class DeckCalls
{
    const int LongestOrigin = 32;

    [Endpoint("deck.changeCurrent")]
    static DeckChangeCurrentResponseDto ChangeCurrent(Call call, string deckId)
    {
        // An empty chair has "" as its character id, here and in the rest of the class. A deck of
        // such chairs has no leader to hand over, so it cannot become the current one.
        if (call.Player.Deck(deckId).characters.All(chair => chair.character_id == ""))
            throw new Refusal("nobody sits in that deck");
        call.Player.Base.current_deck_id = deckId;
        call.Player.Base.leader_character_id = call.Player.CurrentDeck.leader_character_id;
        return new() { success = true };
    }

    [Endpoint("deck.edit")]
    static DeckEditResponseDto Edit(Call call, string deckId, DeckEditCharactersDto[]? characters, string? leader, bool isCopy)
    {
        var player = call.Player;
        var setting = call.Setting.deck;
        var deck = player.Deck(deckId);
        if (characters == null || characters.Length > setting.deck_character_max_count)
            throw new Refusal("a deck has four chairs");

        // Seat makes fresh chairs, so a refusal in the checks below leaves the deck's old chairs
        // in place.
        var chairs = characters.Select(asked => Seat(call, asked)).ToList();
        // A short request is filled up with empty chairs: two characters asked for and a maximum
        // of four give two empty chairs at the end.
        while (chairs.Count < setting.deck_character_max_count)
            chairs.Add(Player.EmptyChair(call));
        var seated = chairs.Where(chair => chair.character_id != "").ToList();
        if (seated.Count == 0)
            throw new Refusal("someone has to stay in the party");
        // Characters are compared by character_group and not by id, so two different characters of
        // one group count as the same person. Empty chairs are left out, or two of them would have
        // no row to compare.
        if (seated.DistinctBy(chair => call.Data.Get<CharacterRow>(chair.character_id).character_group).Count() < seated.Count)
            throw new Refusal("nobody can sit on two chairs");
        var weapons = seated
            .SelectMany(chair => new[] { chair.weapon.attack, chair.weapon.defense, chair.weapon.accessory, chair.weapon.bio })
            .Where(id => id != "")
            .ToList();
        // These are ids of the player's own weapons, so two copies of the same model may be used
        // side by side, but one copy may not fill two places.
        if (weapons.Distinct().Count() < weapons.Count)
            throw new Refusal("nobody shares a weapon");

        deck.characters = [.. chairs];
        // The deck that the player has last looked after is the one he takes along.
        if (!isCopy)
            player.Base.current_deck_id = deckId;
        // This has to follow both the new chairs and the change of current deck: SetLeader
        // searches those chairs and compares the deck with current_deck_id.
        SetLeader(call, deck, leader);
        player.MarkInstalled();
        if (seated.Count == setting.deck_character_max_count)
            call.Count("full_party");
        return new() { success = true };
    }

    /// <summary>
    /// Turns one requested chair into a stored one, beginning with an empty chair and copying just
    /// what passes the checks. A null request or one without a character gives an empty chair, and
    /// its weapons and skills are ignored.
    /// </summary>
    static UserGetDeckCharactersResponseData Seat(Call call, DeckEditCharactersDto asked)
    {
        if (string.IsNullOrEmpty(asked?.character_id))
            return Player.EmptyChair(call);
        var chair = Player.EmptyChair(call);
        chair.character_id = call.Player.Character(asked.character_id).character_id;
        // An empty id leaves the place empty; otherwise the weapon's row must name the same
        // position, so an "attack" weapon is refused as "defense".
        string Held(string? id, string position) =>
            string.IsNullOrEmpty(id) ? ""
            : call.Data.Get<WeaponRow>(call.Player.Weapon(id).weapon_id).position == position ? id
            : throw new Refusal($"'{id}' is no {position} weapon");
        chair.weapon = new()
        {
            attack = Held(asked.weapon?.attack, "attack"),
            defense = Held(asked.weapon?.defense, "defense"),
            accessory = Held(asked.weapon?.accessory, "accessory"),
            bio = Held(asked.weapon?.bio, "bio"),
        };
        // Weapons are set before this, because Known checks a skill against what the chair
        // carries. Zip ends with the shorter list, so skills beyond the chair's places are
        // dropped, and an empty skill leaves its place as EmptyChair made it.
        foreach (var (place, skill) in chair.chain_set.Zip(asked.chain_set ?? []))
            if (!string.IsNullOrEmpty(skill?.skill_id))
                (place.user_weapon_id, place.skill_id, place.from_type) = Known<SkillChainMasterResponseData>(
                    call,
                    chair,
                    skill.user_weapon_id,
                    skill.skill_id,
                    skill.from_type
                );
        foreach (var (place, skill) in chair.charge_set.Zip(asked.charge_set ?? []))
            if (!string.IsNullOrEmpty(skill?.skill_id))
                (place.user_weapon_id, place.skill_id, place.from_type) = Known<SkillChargeMasterResponseData>(
                    call,
                    chair,
                    skill.user_weapon_id,
                    skill.skill_id,
                    skill.from_type
                );
        return chair;
    }

    /// <summary>A skill comes from a weapon that is carried and has learnt it, or it is one that everybody knows.</summary>
    static (string, string, string) Known<TKind>(
        Call call,
        UserGetDeckCharactersResponseData chair,
        string? weaponId,
        string skillId,
        string? from
    )
        where TKind : class
    {
        // TKind decides which table must hold the skill, so a charge skill is not accepted in a
        // chain place unless that table has its id too. The origin is stored as the client sent
        // it, hence the bound on its length.
        if (call.Data.Find<TKind>(skillId) is null || from?.Length > LongestOrigin)
            throw new Refusal($"'{skillId}' does not fit this place");
        if (string.IsNullOrEmpty(weaponId))
            return skillId == call.Setting.skill.default_physical_skill_id || skillId == call.Setting.skill.default_magic_skill_id
                ? ("", skillId, from ?? "")
                : throw new Refusal($"'{skillId}' comes from no weapon");
        var weapon = call.Player.Weapon(weaponId);
        // Refused if the weapon is in none of the four places, or if the skill is neither among
        // its active skills nor its flash skill.
        if (
            weaponId != chair.weapon.attack
                && weaponId != chair.weapon.defense
                && weaponId != chair.weapon.accessory
                && weaponId != chair.weapon.bio
            || weapon.active_skill.All(skill => skill.skill_id != skillId) && weapon.skill_flash?.skill_id != skillId
        )
            throw new Refusal($"'{skillId}' is not learnt");
        return (weaponId, skillId, from ?? "");
    }

    [Endpoint("deck.sort")]
    static DeckSortResponseDto Sort(Call call, string deckId, List<string>? characters, string? leader)
    {
        var deck = call.Player.Deck(deckId);
        var left = deck.characters.ToList();
        var sorted = new List<UserGetDeckCharactersResponseData>();
        foreach (var id in characters ?? [])
        {
            // Each find is removed from what is left, so naming a character twice is refused. Null
            // and "" stand for an empty chair, and each one uses up one such chair.
            var chair = left.Find(each => each.character_id == (id ?? "")) ?? throw new Refusal($"'{id}' does not sit in this deck");
            left.Remove(chair);
            sorted.Add(chair);
        }
        // Chairs that were not named follow in their old order: A, B, C sorted by just C becomes
        // C, A, B.
        deck.characters = [.. sorted, .. left];
        SetLeader(call, deck, leader);
        return new() { success = true };
    }

    static void SetLeader(Call call, UserGetDeckListResponseData deck, string? leader)
    {
        // A leader who does not sit in the deck is no error; the first occupied chair leads
        // instead.
        deck.leader_character_id =
            deck.characters.FirstOrDefault(chair => chair.character_id != "" && chair.character_id == leader)?.character_id
            ?? deck.characters.FirstOrDefault(chair => chair.character_id != "")?.character_id
            ?? throw new Refusal("nobody sits in that deck");
        if (deck.deck_id == call.Player.Base.current_deck_id)
            call.Player.Base.leader_character_id = deck.leader_character_id;
    }
}
