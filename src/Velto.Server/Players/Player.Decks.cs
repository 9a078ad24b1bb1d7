namespace Velto.Server;

// Five decks of four chairs. Every chair has four chain and four charge places, empty or not: a deck whose sets have
// another length loses its skills.
partial class Player
{
    public UserGetDeckListResponseData Deck(string? deckId) =>
        Decks.Find(deck => deck.deck_id == deckId) ?? throw new Refusal($"there is no deck '{deckId}'");

    public UserGetDeckListResponseData CurrentDeck => Deck(Base.current_deck_id);

    internal static UserGetDeckCharactersResponseData EmptyChair(Call call) =>
        new()
        {
            character_id = "",
            weapon = new()
            {
                attack = "",
                defense = "",
                accessory = "",
                bio = "",
            },
            chain_set =
            [
                .. Enumerable
                    .Range(0, call.Setting.deck.deck_chain_set_max_count)
                    .Select(_ => new UserGetDeckChainSetResponseData
                    {
                        user_weapon_id = "",
                        skill_id = call.Setting.skill.default_physical_skill_id,
                        from_type = "",
                    }),
            ],
            charge_set =
            [
                .. Enumerable
                    .Range(0, call.Setting.deck.deck_charge_set_max_count)
                    .Select(_ => new UserGetDeckChargeSetResponseData
                    {
                        user_weapon_id = "",
                        skill_id = "",
                        from_type = "",
                    }),
            ],
        };

    /// <summary>Seats somebody with weapons, and fills the skill places with what these can do.</summary>
    internal UserGetDeckCharactersResponseData Chair(Call call, string characterId, params UserWeapon?[] weapons)
    {
        var chair = EmptyChair(call);
        chair.character_id = characterId;
        string Of(string position) =>
            weapons
                .FirstOrDefault(weapon => weapon != null && call.Data.Get<WeaponRow>(weapon.weapon_id).position == position)
                ?.user_weapon_id
            ?? "";
        chair.weapon = new()
        {
            attack = Of("attack"),
            defense = Of("defense"),
            accessory = Of("accessory"),
            bio = Of("bio"),
        };
        var skills = weapons
            .OfType<UserWeapon>()
            .SelectMany(weapon => weapon.active_skill.Select(skill => (weapon.user_weapon_id, skill.skill_id)))
            .ToList();
        var plain = PlainSkill(call, Array.Find(weapons, weapon => weapon?.user_weapon_id == chair.weapon.attack));
        foreach (var place in chair.chain_set)
            place.skill_id = plain;
        foreach (
            var (place, skill) in chair.chain_set.Zip(
                skills.Where(skill => call.Data.Find<SkillChainMasterResponseData>(skill.skill_id) != null)
            )
        )
        {
            place.user_weapon_id = skill.user_weapon_id;
            place.skill_id = skill.skill_id;
            place.from_type = "active_skill";
        }
        foreach (
            var (place, skill) in chair.charge_set.Zip(
                skills.Where(skill => call.Data.Find<SkillChargeMasterResponseData>(skill.skill_id) != null)
            )
        )
        {
            place.user_weapon_id = skill.user_weapon_id;
            place.skill_id = skill.skill_id;
            place.from_type = "active_skill";
        }
        return chair;
    }

    /// <summary>What fills a chain for which nothing is learnt: wands, slings and bows cast it.</summary>
    static string PlainSkill(Call call, UserWeapon? attack) =>
        attack != null && call.Data.Get<WeaponRow>(attack.weapon_id).category is "wand" or "sling" or "bow"
            ? call.Setting.skill.default_magic_skill_id
            : call.Setting.skill.default_physical_skill_id;

    /// <summary>What the current party is worth, as the client counts it.</summary>
    public int Power(Call call, bool isBoosted = false) =>
        CurrentDeck
            .characters.Where(chair => chair.character_id != "")
            .Sum(chair =>
            {
                var row = call.Data.Get<CharacterRow>(chair.character_id);
                var weapons = new[] { chair.weapon.attack, chair.weapon.defense, chair.weapon.accessory, chair.weapon.bio }
                    .Select(id => Weapons.Find(weapon => weapon.user_weapon_id == id))
                    .OfType<UserWeapon>();
                var character = isBoosted ? AtTheirBest(call, chair.character_id) : Character(chair.character_id);
                return Parameters.Total(Parameters.Of(call.Data, row, character.level))
                    + weapons.Sum(weapon =>
                    {
                        var kind = call.Data.Get<WeaponRow>(weapon.weapon_id);
                        var isSpecialty = kind.category == row.specialty_weapon.attack || kind.category == row.specialty_weapon.defense;
                        return Parameters.Total(
                            Parameters.Of(call.Data, kind, weapon.level, weapon.evolution, weapon.skill_tree),
                            isSpecialty ? 1 + call.Setting.parameter.specialty_weapon_rate / 10_000.0 : 1
                        );
                    });
            });

    /// <summary>Marks the weapons that stand in a deck.</summary>
    internal void MarkInstalled()
    {
        var used = Decks
            .SelectMany(deck => deck.characters)
            .SelectMany(character =>
                new[] { character.weapon.attack, character.weapon.defense, character.weapon.accessory, character.weapon.bio }
            )
            .ToHashSet();
        foreach (var weapon in Weapons)
            weapon.installed = used.Contains(weapon.user_weapon_id);
    }

    /// <summary>After a tree was reset: no deck may go on using what is no longer known.</summary>
    internal void ForgetSkills(Call call, string userWeaponId, HashSet<string> skills)
    {
        foreach (var chair in Decks.SelectMany(deck => deck.characters))
            ClearPlaces(call, chair, (weapon, skill) => weapon == userWeaponId && skills.Contains(skill));
    }

    /// <summary>Whoever strikes with a weapon's old idea strikes with the new one from now on.</summary>
    internal void ExchangeIdeas(string userWeaponId, string? old, string? idea)
    {
        foreach (var place in Decks.SelectMany(deck => deck.characters).SelectMany(chair => chair.charge_set))
            if (place.user_weapon_id == userWeaponId && place.skill_id == old)
                place.skill_id = idea;
    }

    void Strip(Call call, UserGetDeckCharactersResponseData chair, List<string> gone)
    {
        string Left(string? weapon) => weapon != null && gone.Contains(weapon) ? "" : weapon ?? "";
        chair.weapon = new()
        {
            attack = Left(chair.weapon.attack),
            defense = Left(chair.weapon.defense),
            accessory = Left(chair.weapon.accessory),
            bio = Left(chair.weapon.bio),
        };
        ClearPlaces(call, chair, (weapon, _) => gone.Contains(weapon));
    }

    /// <summary>Empties places, and lets the plain skills follow the weapon that is carried now.</summary>
    /// <param name="isGone">Asked with the weapon and the skill of each place.</param>
    void ClearPlaces(Call call, UserGetDeckCharactersResponseData chair, Func<string, string, bool> isGone)
    {
        var plain = PlainSkill(call, Weapons.Find(weapon => weapon.user_weapon_id == chair.weapon.attack));
        foreach (var place in chair.chain_set.Where(place => place.user_weapon_id == "" || isGone(place.user_weapon_id, place.skill_id)))
        {
            place.user_weapon_id = "";
            place.skill_id = plain;
            place.from_type = "";
        }
        foreach (var place in chair.charge_set.Where(place => isGone(place.user_weapon_id, place.skill_id)))
        {
            place.user_weapon_id = "";
            place.skill_id = "";
            place.from_type = "";
        }
    }
}
