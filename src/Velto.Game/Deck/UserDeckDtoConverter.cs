using static Velto.GameState;

namespace Velto;

/// <summary>Makes decks of the server's records, and the records that change a deck.</summary>
public class UserDeckDtoConverter
{
    static CommonSettingDeck Limits => VeltoCommonSetting.deck;

    public UserDeckData ConvertUserGetDeckListResponse(UserGetDeckListResponseData response) =>
        new()
        {
            DeckId = response.deck_id,
            DeckIndex = response.deck_index,
            LeaderCharacterId = response.leader_character_id,
            CharacterList = [.. (response.characters ?? []).Take(Limits.DECK_CHARACTER_MAX_COUNT).Select(Slot)],
        };

    /// <summary>A set of another length than the game has places for is left out as a whole.</summary>
    public static void InstallChainSetFromResponse(
        UserDeckCharacterData deckCharacter,
        UserGetDeckChainSetResponseData[]? userChainSet,
        IUserWeaponData? attackWeapon
    )
    {
        if (userChainSet is null || userChainSet.Length != Limits.DECK_CHAIN_SET_MAX_COUNT)
            return;
        for (var index = 0; index < userChainSet.Length; index++)
        {
            var gear = userChainSet[index];
            var weapon = Works.UserWeaponDataManager.GetData(gear.user_weapon_id);
            var skill = Works.UserSkillDataManager.GetChainSetSkillFromWeapon(
                gear.skill_id,
                weapon,
                attackWeapon,
                Utility.SkillFromTypeStringToEnum(gear.from_type)
            );
            // The plain attack that stands in for a skill which an update has taken away is no weapon's: the services would refuse the deck.
            var isKnown = skill.SkillId == gear.skill_id;
            deckCharacter.InstallChainSetGear(isKnown ? weapon : null, skill, index);
        }
    }

    public static void InstallChargeSetFromResponse(UserDeckCharacterData deckCharacter, UserGetDeckChargeSetResponseData[]? userChargeSet)
    {
        if (userChargeSet is null || userChargeSet.Length != Limits.DECK_CHARGE_SET_MAX_COUNT)
            return;
        for (var index = 0; index < userChargeSet.Length; index++)
        {
            var gear = userChargeSet[index];
            var weapon = Works.UserWeaponDataManager.GetData(gear.user_weapon_id);
            deckCharacter.InstallChargeSetGear(
                weapon,
                Works.UserSkillDataManager.GetChargeSetSkillFromWeapon(
                    gear.skill_id,
                    weapon,
                    Utility.SkillFromTypeStringToEnum(gear.from_type)
                )!,
                index
            );
        }
    }

    /// <summary>One record for each place of a deck, whether it is taken or not.</summary>
    public List<DeckEditCharactersDto> ConvertDeckEditCharactersDtoListRequest(IUserDeckData deck) =>
        [.. Enumerable.Range(0, Limits.DECK_CHARACTER_MAX_COUNT).Select(index => Convert(deck.CharacterList?.ElementAtOrDefault(index)))];

    public static DeckEditCharactersDto GetEmptyDeckEditCharactersDto() =>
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
                    .Range(0, Limits.DECK_CHAIN_SET_MAX_COUNT)
                    .Select(_ => new DeckEditChainSetDto { user_weapon_id = "", skill_id = "" }),
            ],
            charge_set =
            [
                .. Enumerable
                    .Range(0, Limits.DECK_CHARGE_SET_MAX_COUNT)
                    .Select(_ => new DeckEditChargeSetDto { user_weapon_id = "", skill_id = "" }),
            ],
        };

    static IUserDeckCharacterData Slot(UserGetDeckCharactersResponseData row)
    {
        var weapons = Works.UserWeaponDataManager;
        var slot = new UserDeckCharacterData((IUserCharacterData?)Works.UserCharacterDataManager.GetData(row.character_id))
        {
            Weapon = new(
                weapons.GetData(row.weapon?.attack),
                weapons.GetData(row.weapon?.defense),
                weapons.GetData(row.weapon?.accessory),
                weapons.GetData(row.weapon?.bio)
            ),
        };
        InstallChainSetFromResponse(slot, row.chain_set, slot.AttackWeapon);
        InstallChargeSetFromResponse(slot, row.charge_set);
        return slot;
    }

    static DeckEditCharactersDto Convert(IUserDeckCharacterData? slot)
    {
        if (string.IsNullOrEmpty(slot?.CharacterId))
            return GetEmptyDeckEditCharactersDto();
        return new()
        {
            character_id = slot.CharacterId,
            weapon = new()
            {
                attack = Id(slot.AttackWeapon),
                defense = Id(slot.DefenseWeapon),
                accessory = Id(slot.AccessoryWeapon),
                bio = Id(slot.BioWeapon),
            },
            // An empty place of a chain is the common attack, which the server wants named.
            chain_set =
            [
                .. (slot.ChainSet ?? [])
                    .Select(gear =>
                        gear.Skill
                        ?? Works.UserSkillDataManager.GetChainSetSkillFromWeapon(null, null, slot.AttackWeapon, SkillFromType.ACTIVE_SKILL)
                    )
                    .Zip(
                        slot.ChainSet ?? [],
                        (skill, gear) =>
                            new DeckEditChainSetDto
                            {
                                user_weapon_id = Id(gear.UserWeapon),
                                skill_id = skill.SkillId ?? "",
                                from_type = From(skill),
                            }
                    ),
            ],
            charge_set =
            [
                .. (slot.ChargeSet ?? []).Select(gear => new DeckEditChargeSetDto
                {
                    user_weapon_id = Id(gear.UserWeapon),
                    skill_id = gear.Skill?.SkillId ?? "",
                    from_type = From(gear.Skill),
                }),
            ],
        };
    }

    static string Id(IUserWeaponData? weapon) => weapon?.UserWeaponId ?? "";

    static string From(IUserWeaponSkillData? skill) => (skill?.FromType ?? SkillFromType.ACTIVE_SKILL).ToString().ToLowerInvariant();
}
