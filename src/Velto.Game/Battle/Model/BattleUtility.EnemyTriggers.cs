#nullable disable
namespace Velto;

public static partial class BattleUtility
{
    // ---- reading the conditions of an enemy: they look at everybody who lives, or only at those in front

    public static IEnemyTriggerData CreateTriggerDataFromAliveCharacters(BattleCharacter character, string target, string type, int value, string battleStatus, string id) =>
        CreateTrigger(character, target, type, value, battleStatus, id, static party => [.. party.GetAliveCharacters()]);
    public static IEnemyTriggerData CreateTriggerDataFromActiveCharacters(BattleCharacter character, string target, string type, int value, string battleStatus, string id) =>
        CreateTrigger(character, target, type, value, battleStatus, id, static party => party.GetActiveBattleCharacters());

    public static IEnemyTriggerData GetTriggerDataFromAliveCharacters(EnemyStatusChangeTriggersMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromAliveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);
    public static IEnemyTriggerData GetTriggerDataFromAliveCharacters(EnemyAiTriggerMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromAliveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);
    public static IEnemyTriggerData GetTriggerDataFromAliveCharacters(EnemyAiTriggersMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromAliveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);
    public static IEnemyTriggerData GetTriggerDataFromActiveCharacters(EnemyStatusChangeTriggersMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromActiveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);
    public static IEnemyTriggerData GetTriggerDataFromActiveCharacters(EnemyAiTriggerMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromActiveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);
    public static IEnemyTriggerData GetTriggerDataFromActiveCharacters(EnemyAiTriggersMasterResponseData row, BattleCharacter character) =>
        CreateTriggerDataFromActiveCharacters(character, row.trigger_target, row.trigger_type, row.value, row.battle_status, row.id);

    static EnemyTriggerData CreateTrigger(BattleCharacter character, string target, string type, int value, string battleStatus, string id, Func<BattleParty, BattleCharacter[]> candidates)
    {
        var words = ServiceContainer.WorkManager.WorkUtility;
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

    // ---- who meets them

    public static BattleCharacter[] GetTriggerMatchCharacters(BattleCharacter[] candidates, IEnemyTriggerData trigger)
    {
        if (candidates is not { Length: > 0 }) return [];
        var living = Array.FindAll(candidates, static character => character.IsAlive());
        if (living.Length == 0) return [];
        var value = ServiceContainer.WorkManager.WorkUtility.ConvertRateCommonSettings(trigger.Value);
        return trigger.Type switch
        {
            EnemyAiTrigger.ALWAYS => living,
            EnemyAiTrigger.FEW_HP => Those(character => character.Hp <= Math.Ceiling(character.Param.Hp * value)),
            EnemyAiTrigger.MANY_HP => Those(character => character.Hp >= Math.Ceiling(character.Param.Hp * value)),
            EnemyAiTrigger.FEW_KP => Those(character => character.Kp <= Math.Ceiling(VeltoConfig.INGAME_MAX_KP * value)),
            EnemyAiTrigger.MANY_KP => Those(character => character.Kp >= Math.Ceiling(VeltoConfig.INGAME_MAX_KP * value)),
            EnemyAiTrigger.BATTLE_STATUS => Those(character => character.Buff.IsContainEffectType(trigger.BattleStatus)),
            EnemyAiTrigger.BREAK_TIME => Those(static character => character.IsBreak),
            EnemyAiTrigger.FEW_SP => Those(character => character.Sp <= Math.Ceiling(VeltoConfig.INGAME_MAX_SP * value)),
            EnemyAiTrigger.MANY_SP => Those(character => character.Sp >= Math.Ceiling(VeltoConfig.INGAME_MAX_SP * value)),
            EnemyAiTrigger.DEFENSE => Those(static character => character.ActionState == BattleActionState.DEFENSE),
            EnemyAiTrigger.MEMBER_COUNT => living.Length <= value ? living : [],
            EnemyAiTrigger.DEATH_COUNT => candidates.Length - living.Length >= value ? living : [],
            EnemyAiTrigger.CHARACTER or EnemyAiTrigger.ENEMY => trigger.Id is null ? [] : Those(character => character.CharacterId == trigger.Id),
            EnemyAiTrigger.WEAPON => trigger.Id is null ? [] : Those(character =>
                character.AttackWeapon?.WeaponId == trigger.Id || character.AccessoryWeapon?.WeaponId == trigger.Id || character.DefenseWeapon?.WeaponId == trigger.Id || character.BioWeapon?.WeaponId == trigger.Id),
            EnemyAiTrigger.HIGHEST_HP => Most(static character => character.Hp),
            EnemyAiTrigger.LOWEST_HP => Most(static character => -character.Hp),
            EnemyAiTrigger.HIGHEST_LEVEL => Most(static character => character.Level),
            EnemyAiTrigger.HIGHEST_PHYSICAL_ATTACK => Most(static character => character.GetPurePhysicalAttackPower()),
            EnemyAiTrigger.LOWEST_PHYSICAL_ATTACK => Most(static character => -character.GetPurePhysicalAttackPower()),
            EnemyAiTrigger.HIGHEST_PHYSICAL_DEFENSE => Most(static character => character.GetPurePhysicalDefensePower()),
            EnemyAiTrigger.LOWEST_PHYSICAL_DEFENSE => Most(static character => -character.GetPurePhysicalDefensePower()),
            EnemyAiTrigger.HIGHEST_MAGIC_ATTACK => Most(static character => character.GetPureMagicAttackPower()),
            EnemyAiTrigger.LOWEST_MAGIC_ATTACK => Most(static character => -character.GetPureMagicAttackPower()),
            EnemyAiTrigger.HIGHEST_MAGIC_DEFENSE => Most(static character => character.GetPureMagicDefensePower()),
            EnemyAiTrigger.LOWEST_MAGIC_DEFENSE => Most(static character => -character.GetPureMagicDefensePower()),
            EnemyAiTrigger.DARK => Those(static character => character.Attribute == Attribute.DARK),
            EnemyAiTrigger.EARTH => Those(static character => character.Attribute == Attribute.EARTH),
            EnemyAiTrigger.FIRE => Those(static character => character.Attribute == Attribute.FIRE),
            EnemyAiTrigger.LIGHT => Those(static character => character.Attribute == Attribute.LIGHT),
            EnemyAiTrigger.WATER => Those(static character => character.Attribute == Attribute.WATER),
            EnemyAiTrigger.WIND => Those(static character => character.Attribute == Attribute.WIND),
            _ => [],
        };

        BattleCharacter[] Those(Predicate<BattleCharacter> meet) => Array.FindAll(living, meet);

        // Of equals the last one.
        BattleCharacter[] Most(Func<BattleCharacter, int> measure)
        {
            var most = living[0];
            foreach (var character in living)
                if (measure(character) >= measure(most)) most = character;
            return [most];
        }
    }

    /// <summary>Whether an enemy's change holds for it now.</summary>
    public static AiTriggerResult GetEnemyStatusChangeTriggerResult(BattleCharacter character, IEnemyTriggerData[] triggers) =>
        new() { TriggerResult = triggers is { Length: > 0 } && Array.TrueForAll(triggers, trigger => GetTriggerMatchCharacters(trigger.TargetCharacters, trigger).Contains(character)) };

    /// <summary>Somebody who meets all conditions, by chance: the host decides alone and tells the others.</summary>
    public static AiTriggerResult GetEnemyAiTriggerResult(IEnemyTriggerData trigger, IEnemyTriggerData[] triggers)
    {
        IEnumerable<BattleCharacter> matches = null;
        foreach (var each in triggers ?? []) Meet(each);
        if (trigger is not null) Meet(trigger);
        var found = matches?.Distinct().ToArray().Shuffle();
        return found is [{ } first, ..] ? new() { BattleCharacter = first, TriggerResult = true } : new();

        void Meet(IEnemyTriggerData each)
        {
            var match = GetTriggerMatchCharacters(each.TargetCharacters, each);
            matches = matches is null ? match : matches.Intersect(match);
        }
    }
}
