/*
 * Turns the condition rows of an enemy into trigger data and finds out who meets them. The
 * overloads for the row types pass their columns on to CreateTrigger, which translates the words
 * into enums and settles the candidates at that moment. Later questions run over these stored
 * candidates: Meets judges one character by one trigger, and MeetsAll joins several triggers with
 * a logical and. A status change asks about one given character, while the enemy AI looks for
 * somebody among the candidates and picks by chance. Build the triggers anew when other characters
 * should be candidates, since asking does not refresh them.
 */
namespace Velto;

public static partial class BattleUtility
{
    // ---- reading the conditions of an enemy: they look at everybody who lives, or only at those in front

    public static IEnemyTriggerData CreateTriggerDataFromAliveCharacters(
        BattleCharacter character,
        string target,
        string type,
        int value,
        string battleStatus,
        string id
    ) => CreateTrigger(character, target, type, value, battleStatus, id, static party => [.. party.GetAliveCharacters()]);

    /// <summary>
    /// Differs from the alive variant only in the function that picks the candidates. That function
    /// matters for OTHER and ALLY; with SELF the character itself is the one candidate in both
    /// variants.
    /// </summary>
    public static IEnemyTriggerData CreateTriggerDataFromActiveCharacters(
        BattleCharacter character,
        string target,
        string type,
        int value,
        string battleStatus,
        string id
    ) => CreateTrigger(character, target, type, value, battleStatus, id, static party => party.GetActiveBattleCharacters());

    /// <summary>
    /// Four of the values handed on are strings, so two of them in the wrong order would still
    /// compile. Keep target, type, battle status and id in the order of the parameters.
    /// </summary>
    public static IEnemyTriggerData GetTriggerDataFromAliveCharacters(
        EnemyStatusChangeTriggersMasterResponseData row,
        BattleCharacter character
    ) => CreateTriggerDataFromAliveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);

    public static IEnemyTriggerData GetTriggerDataFromAliveCharacters(EnemyAiTriggerMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromAliveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);

    public static IEnemyTriggerData GetTriggerDataFromAliveCharacters(EnemyAiTriggersMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromAliveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);

    public static IEnemyTriggerData GetTriggerDataFromActiveCharacters(
        EnemyStatusChangeTriggersMasterResponseData row,
        BattleCharacter character
    ) => CreateTriggerDataFromActiveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);

    public static IEnemyTriggerData GetTriggerDataFromActiveCharacters(EnemyAiTriggerMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromActiveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);

    public static IEnemyTriggerData GetTriggerDataFromActiveCharacters(EnemyAiTriggersMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromActiveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);

    /// <summary>
    /// The candidates function is called only for OTHER and ALLY, and with the party as seen from
    /// the character: OTHER is the side facing it, ALLY its own. A target that is none of the three
    /// gets an empty array, so nobody can meet such a trigger.
    /// </summary>
    static EnemyTriggerData CreateTrigger(
        BattleCharacter character,
        string target,
        string type,
        int value,
        string battleStatus,
        string id,
        Func<BattleParty, BattleCharacter[]> candidates
    )
    {
        var words = GameState.Utility;
        // Translated before the object is built, because the result is needed twice: as the stored
        // Target and to choose the candidates.
        var whom = words.TriggerTargetStringToEnum(target);
        return new EnemyTriggerData
        {
            Type = words.EnemyAiTriggerStringToEnum(type),
            Target = whom,
            Value = value,
            BattleStatus = words.SkillEffectTypeStringToEnum(battleStatus),
            Id = id,
            TargetCharacters = whom switch
            {
                TriggerTarget.OTHER => candidates(character.BattleUser.BattleParty.GetOtherBattleParty()),
                TriggerTarget.ALLY => candidates(character.BattleUser.BattleParty),
                TriggerTarget.SELF => [character],
                _ => [],
            },
        };
    }

    // ---- who meets them. Enemies ask in every frame, so this takes no memory.

    public static BattleCharacter[] GetTriggerMatchCharacters(BattleCharacter[]? candidates, IEnemyTriggerData trigger) =>
        [.. (candidates ?? []).Where(character => Meets(character, candidates!, trigger))];

    /// <summary>
    /// Judges one character by one trigger. The candidates serve as the group for comparison, so
    /// HIGHEST_HP or MEMBER_COUNT depend on the array passed in, not only on the character. A type
    /// without a case is never met.
    /// </summary>
    static bool Meets(BattleCharacter character, BattleCharacter[] candidates, IEnemyTriggerData trigger)
    {
        // Candidates were chosen when the trigger was built and may have died since. The dead meet
        // nothing, not even ALWAYS, and the comparisons in IsMost rely on starting from somebody
        // alive.
        if (!character.IsAlive())
            return false;
        var value = GameState.Utility.ConvertRateCommonSettings(trigger.Value);
        // Limits for HP, KP and SP are rounded up and belong to both sides: with 251 as the
        // highest HP and a factor of 0.5 the limit is 126, so a character with exactly 126 meets
        // FEW_HP as well as MANY_HP. The LOWEST cases negate the measure to use the same search
        // for the greatest: of 30 and 50 HP, -30 is the greater.
        return trigger.Type switch
        {
            EnemyAiTrigger.ALWAYS => true,
            EnemyAiTrigger.FEW_HP => character.Hp <= Math.Ceiling(character.Param.Hp * value),
            EnemyAiTrigger.MANY_HP => character.Hp >= Math.Ceiling(character.Param.Hp * value),
            EnemyAiTrigger.FEW_KP => character.Kp <= Math.Ceiling(VeltoConfig.INGAME_MAX_KP * value),
            EnemyAiTrigger.MANY_KP => character.Kp >= Math.Ceiling(VeltoConfig.INGAME_MAX_KP * value),
            EnemyAiTrigger.BATTLE_STATUS => character.Buff.IsContainEffectType(trigger.BattleStatus),
            EnemyAiTrigger.BREAK_TIME => character.IsBreak,
            EnemyAiTrigger.FEW_SP => character.Sp <= Math.Ceiling(VeltoConfig.INGAME_MAX_SP * value),
            EnemyAiTrigger.MANY_SP => character.Sp >= Math.Ceiling(VeltoConfig.INGAME_MAX_SP * value),
            EnemyAiTrigger.DEFENSE => character.ActionState == BattleActionState.DEFENSE,
            EnemyAiTrigger.MEMBER_COUNT => Living(candidates) <= value,
            EnemyAiTrigger.DEATH_COUNT => candidates.Length - Living(candidates) >= value,
            EnemyAiTrigger.CHARACTER or EnemyAiTrigger.ENEMY => trigger.Id is not null && character.CharacterId == trigger.Id,
            EnemyAiTrigger.WEAPON => trigger.Id is { } id
                && (
                    character.AttackWeapon?.WeaponId == id
                    || character.AccessoryWeapon?.WeaponId == id
                    || character.DefenseWeapon?.WeaponId == id
                    || character.BioWeapon?.WeaponId == id
                ),
            EnemyAiTrigger.HIGHEST_HP => IsMost(character, candidates, static each => each.Hp),
            EnemyAiTrigger.LOWEST_HP => IsMost(character, candidates, static each => -each.Hp),
            EnemyAiTrigger.HIGHEST_LEVEL => IsMost(character, candidates, static each => each.Level),
            EnemyAiTrigger.HIGHEST_PHYSICAL_ATTACK => IsMost(character, candidates, static each => each.GetPurePhysicalAttackPower()),
            EnemyAiTrigger.LOWEST_PHYSICAL_ATTACK => IsMost(character, candidates, static each => -each.GetPurePhysicalAttackPower()),
            EnemyAiTrigger.HIGHEST_PHYSICAL_DEFENSE => IsMost(character, candidates, static each => each.GetPurePhysicalDefensePower()),
            EnemyAiTrigger.LOWEST_PHYSICAL_DEFENSE => IsMost(character, candidates, static each => -each.GetPurePhysicalDefensePower()),
            EnemyAiTrigger.HIGHEST_MAGIC_ATTACK => IsMost(character, candidates, static each => each.GetPureMagicAttackPower()),
            EnemyAiTrigger.LOWEST_MAGIC_ATTACK => IsMost(character, candidates, static each => -each.GetPureMagicAttackPower()),
            EnemyAiTrigger.HIGHEST_MAGIC_DEFENSE => IsMost(character, candidates, static each => each.GetPureMagicDefensePower()),
            EnemyAiTrigger.LOWEST_MAGIC_DEFENSE => IsMost(character, candidates, static each => -each.GetPureMagicDefensePower()),
            EnemyAiTrigger.DARK => character.Attribute == Attribute.DARK,
            EnemyAiTrigger.EARTH => character.Attribute == Attribute.EARTH,
            EnemyAiTrigger.FIRE => character.Attribute == Attribute.FIRE,
            EnemyAiTrigger.LIGHT => character.Attribute == Attribute.LIGHT,
            EnemyAiTrigger.WATER => character.Attribute == Attribute.WATER,
            EnemyAiTrigger.WIND => character.Attribute == Attribute.WIND,
            _ => false,
        };
    }

    /// <summary>
    /// Counted anew at each call, as the array keeps its length when members die. DEATH_COUNT
    /// builds on that: four candidates of whom three live make one death. Somebody who was not
    /// among the candidates from the start is not counted.
    /// </summary>
    static int Living(BattleCharacter[] candidates)
    {
        var count = 0;
        foreach (var character in candidates)
            if (character.IsAlive())
                count++;
        return count;
    }

    // Of equals the last one.
    static bool IsMost(BattleCharacter character, BattleCharacter[] candidates, Func<BattleCharacter, int> measure)
    {
        // Starting with the character itself is harmless, because the loop comes past it again.
        // With HP of 80, 100 and 100, the second loses its place to the third, while the third
        // loses it to the second and then takes it back. So just one of several equals is the
        // most.
        var most = character;
        foreach (var other in candidates)
            if (other.IsAlive() && measure(other) >= measure(most))
                most = other;
        return most == character;
    }

    /// <summary>
    /// An empty list is met by everybody. Callers for whom no conditions should mean no result have
    /// to check for that first, as GetEnemyStatusChangeTriggerResult does.
    /// </summary>
    static bool MeetsAll(BattleCharacter character, IReadOnlyList<IEnemyTriggerData> triggers)
    {
        for (var i = 0; i < triggers.Count; i++)
            if (!MeetsOwn(character, triggers[i]))
                return false;
        return true;
    }

    /// <summary>
    /// Each trigger brings its own candidates, and the character must be among them before its
    /// state is looked at. Several triggers together can therefore only be met by somebody who is
    /// in all their target lists. The candidates must not be null here.
    /// </summary>
    static bool MeetsOwn(BattleCharacter character, IEnemyTriggerData trigger) =>
        Array.IndexOf(trigger.TargetCharacters!, character) >= 0 && Meets(character, trigger.TargetCharacters!, trigger);

    /// <summary>Whether an enemy's change holds for it now.</summary>
    public static AiTriggerResult GetEnemyStatusChangeTriggerResult(BattleCharacter character, IEnemyTriggerData[] triggers) =>
        triggers is { Length: > 0 } && MeetsAll(character, triggers) ? AiTriggerResult.Nobody : AiTriggerResult.Not;

    /// <summary>Somebody who meets all conditions, by chance: the host decides alone and tells the others.</summary>
    public static AiTriggerResult GetEnemyAiTriggerResult(IEnemyTriggerData? trigger, IReadOnlyList<IEnemyTriggerData>? triggers)
    {
        // Without a list only the single trigger decides, since MeetsAll lets everybody through
        // when it has nothing to check.
        triggers ??= [];
        // The single trigger provides the candidates, or else the first of the list. The first is
        // enough: whoever meets the whole list must be among its targets anyway. With neither of
        // them there is nobody to choose from.
        if ((trigger ?? (triggers.Count > 0 ? triggers[0] : null))?.TargetCharacters is not { } candidates)
            return AiTriggerResult.Not;
        BattleCharacter? found = null;
        var count = 0;
        // Chooses evenly in one pass without collecting the matches. With the upper bound of Range
        // left out, the first match is taken for certain, the second replaces it with a chance of
        // 1/2 and the third with 1/3, so each of three ends up with 1/3. The draw has to stay last
        // in the condition, because count may rise only for those who meet everything.
        foreach (var character in candidates)
            if (
                (trigger is null || Meets(character, candidates, trigger))
                && MeetsAll(character, triggers)
                && GameRandom.Range(0, ++count) == 0
            )
                found = character;
        return new(found, found is not null);
    }
}
