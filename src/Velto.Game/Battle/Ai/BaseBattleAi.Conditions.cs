using System.Runtime.InteropServices;

namespace Velto;

// A trigger asks whether a skill is called for, a restriction whether it would be wasted.
public abstract partial class BaseBattleAi
{
    readonly List<BattleCharacter> _targets = [];
    readonly List<BattleUser> _livingUsers = [];
    readonly Dictionary<(BattleCharacter, object), EnemyTriggerData> _enemyTriggers = [];

    // ---- triggers

    protected AiTriggerResult? GetNpcAiTriggerResult(BattleCharacter npcCharacter, ISkillAiTriggerData trigger) =>
        trigger.Target switch
        {
            TriggerTarget.OTHER => GetNpcAiTriggerResult(OtherSide(npcCharacter), trigger),
            TriggerTarget.ALLY => GetNpcAiTriggerResult(OwnSide(npcCharacter), trigger),
            TriggerTarget.SELF => trigger.Type == NpcAiTrigger.ALWAYS ? AiTriggerResult.Nobody
            : npcCharacter.IsAlive() && Meets(npcCharacter, trigger) ? new(npcCharacter, true)
            : AiTriggerResult.Not,
            _ => null,
        };

    /// <summary>Names the most hated one who meets it; of equals any.</summary>
    protected static AiTriggerResult? GetNpcAiTriggerResult(List<BattleCharacter> targetCharacters, ISkillAiTriggerData trigger)
    {
        if (targetCharacters.Count == 0)
            return null;
        if (trigger.Type == NpcAiTrigger.ALWAYS)
            return AiTriggerResult.Nobody;
        BattleCharacter? found = null;
        var equals = 0;
        foreach (var character in targetCharacters)
        {
            if (!character.IsAlive() || found is not null && character.Hate < found.Hate || !Meets(character, trigger))
                continue;
            equals = found is null || character.Hate > found.Hate ? 1 : equals + 1;
            if (GameRandom.Range(0, equals) == 0)
                found = character;
        }
        return new(found, found is not null);
    }

    static bool Meets(BattleCharacter character, ISkillAiTriggerData trigger) =>
        trigger.Type switch
        {
            NpcAiTrigger.FEW_HP => character.Hp <= Math.Ceiling(character.Param.Hp * trigger.Value),
            NpcAiTrigger.BATTLE_STATUS => character.Buff.IsContainEffectType(trigger.BattleStatus),
            NpcAiTrigger.DEFENSE => character.ActionState == BattleActionState.DEFENSE,
            NpcAiTrigger.ATTACK => character.ActionState is >= BattleActionState.CHAIN_SKILL and <= BattleActionState.SPECIAL_SKILL,
            NpcAiTrigger.HUMAN => character.Race == Race.HUMAN,
            NpcAiTrigger.GIANT => character.Race == Race.GIANT,
            NpcAiTrigger.ZOO => character.Race == Race.ZOO,
            NpcAiTrigger.IRVANTHE => character.Race == Race.IRVANTHE,
            NpcAiTrigger.BUFF => character.Buff.IsContainActiveSkillBuff(),
            NpcAiTrigger.PHYSICAL_ATTACK_ADVANTAGE => character.GetPhysicalAttackPower() > character.GetMagicAttackPower(),
            NpcAiTrigger.MAGIC_ATTACK_ADVANTAGE => character.GetMagicAttackPower() > character.GetPhysicalAttackPower(),
            _ => false,
        };

    /// <summary>Fires when somebody meets all conditions of an enemy's pattern at once.</summary>
    AiTriggerResult GetEnemyAiTriggerResult(
        BattleCharacter enemyCharacter,
        EnemyAiTriggerMasterResponseData? trigger,
        EnemyAiTriggersMasterResponseData[]? triggers
    )
    {
        // Read once for each enemy: words to numbers takes time and memory, and this is asked in every frame.
        var main = trigger is null
            ? null
            : Trigger(
                trigger,
                static (row, enemy) => BattleUtility.GetTriggerDataFromActiveCharacters((EnemyAiTriggerMasterResponseData)row, enemy)
            );
        var more = triggers is { Length: > 0 } ? _moreTriggers : null;
        _moreTriggers.Clear();
        foreach (var each in triggers ?? [])
            _moreTriggers.Add(
                Trigger(
                    each,
                    static (row, enemy) => BattleUtility.GetTriggerDataFromActiveCharacters((EnemyAiTriggersMasterResponseData)row, enemy)
                )
            );
        return BattleUtility.GetEnemyAiTriggerResult(main, more);

        EnemyTriggerData Trigger(object row, Func<object, BattleCharacter, IEnemyTriggerData> read)
        {
            if (!_enemyTriggers.TryGetValue((enemyCharacter, row), out var data))
                _enemyTriggers[(enemyCharacter, row)] = data = (EnemyTriggerData)read(row, enemyCharacter);
            var side = data.Target switch
            {
                TriggerTarget.OTHER => OtherSide(enemyCharacter),
                TriggerTarget.ALLY => OwnSide(enemyCharacter),
                _ => null,
            };
            if (side is not null && !CollectionsMarshal.AsSpan(side).SequenceEqual(data.TargetCharacters))
                data.TargetCharacters = [.. side];
            return data;
        }
    }

    readonly List<IEnemyTriggerData> _moreTriggers = [];

    // ---- restrictions

    /// <summary>The skill aimed at somebody on whom it isn't wasted; none when there is nobody.</summary>
    protected virtual AiExecuteSkill? Restrict(ISkillData skill, BattleCharacter executeCharacter, BattleCharacter? named) =>
        GetAiRestrictionResult(skill, executeCharacter, GetTargetBattleUser(skill, executeCharacter, named?.BattleUser));

    AiExecuteSkill? GetAiRestrictionResult(ISkillData skill, BattleCharacter executeCharacter, BattleUser? targetUser)
    {
        if (skill.AiRuleData?.Restriction is { } restriction)
        {
            if (
                FirstWorthy(GetSkillTargetCharacters(restriction.Target, restriction.Range, executeCharacter, targetUser), restriction)
                is not { } target
            )
                return null;
            targetUser = GetTargetBattleUser(skill, executeCharacter, target.BattleUser);
        }
        return new() { ExecuteSkills = [skill], TargetBattleUser = targetUser };
    }

    protected static BattleCharacter? FirstWorthy(List<BattleCharacter> candidates, ISkillAiRestrictionData restriction)
    {
        foreach (var character in Shuffle(candidates))
            if (!IsWasted(character, restriction))
                return character;
        return null;
    }

    protected static AiRestrictionResult GetAiRestrictionResult(BattleCharacter targetCharacter, ISkillAiRestrictionData restriction) =>
        new()
        {
            TargetBattleUser = targetCharacter.BattleUser,
            TargetBattleCharacter = targetCharacter,
            Result = !IsWasted(targetCharacter, restriction),
        };

    static bool IsWasted(BattleCharacter target, ISkillAiRestrictionData restriction)
    {
        // Only a revival is for the fallen.
        if (target.IsDead() && restriction.Type != AiRestriction.NOT_DEAD)
            return true;
        return restriction.Type switch
        {
            AiRestriction.BATTLE_STATUS => Has(restriction.BattleStatus),
            AiRestriction.PHYSICAL_ATTACK_UP => Has(SkillEffectType.PHYSICAL_ATTACK_UP),
            AiRestriction.MAGIC_ATTACK_UP => Has(SkillEffectType.MAGIC_ATTACK_UP),
            AiRestriction.PHYSICAL_DEFENSE_UP => Has(SkillEffectType.PHYSICAL_DEFENSE_UP),
            AiRestriction.MAGIC_DEFENSE_UP => Has(SkillEffectType.MAGIC_DEFENSE_UP),
            AiRestriction.CRITICAL_UP => Has(SkillEffectType.CRITICAL_UP),
            AiRestriction.PARAMETER_UP => Has(SkillEffectType.PARAMETER_UP),
            AiRestriction.DARK_SKILL_UP => Has(SkillEffectType.DARK_SKILL_UP),
            AiRestriction.EARTH_SKILL_UP => Has(SkillEffectType.EARTH_SKILL_UP),
            AiRestriction.FIRE_SKILL_UP => Has(SkillEffectType.FIRE_SKILL_UP),
            AiRestriction.LIGHT_SKILL_UP => Has(SkillEffectType.LIGHT_SKILL_UP),
            AiRestriction.WATER_SKILL_UP => Has(SkillEffectType.WATER_SKILL_UP),
            AiRestriction.WIND_SKILL_UP => Has(SkillEffectType.WIND_SKILL_UP),
            AiRestriction.SPEED_UP => Has(SkillEffectType.SPEED_UP),
            AiRestriction.BLIND_RESIST_UP => Has(SkillEffectType.BLIND_RESIST_UP),
            AiRestriction.POISON_RESIST_UP => Has(SkillEffectType.POISON_RESIST_UP),
            AiRestriction.PARALYSIS_RESIST_UP => Has(SkillEffectType.PARALYSIS_RESIST_UP),
            AiRestriction.CONFUSION_RESIST_UP => Has(SkillEffectType.CONFUSION_RESIST_UP),
            AiRestriction.CURSE_RESIST_UP => Has(SkillEffectType.CURSE_RESIST_UP),
            AiRestriction.REFLECT_DAMAGE => Has(SkillEffectType.REFLECT_DAMAGE),
            AiRestriction.MAX_HP => target.Hp == target.Param.Hp,
            AiRestriction.NO_BATTLE_STATUS => IsJammed(target),
            AiRestriction.NO_BUFF => target.Buff.IsContainActiveSkillBuff(),
            AiRestriction.NOT_DEAD => target.IsAlive(),
            _ => false,
        };

        bool Has(SkillEffectType effect) => target.Buff.IsContainEffectType(effect);
    }

    static bool IsJammed(BattleCharacter character) => character.Buff.GetActiveJammings() is { Count: > 0 };

    /// <summary>Nobody heals the healthy. The first effect is what a skill is for; the others come with it.</summary>
    bool CheckDefaultAiRestriction(ISkillData skill, BattleCharacter executeCharacter, BattleCharacter? named) =>
        skill.SkillEffects is not [var effect, ..]
        || CheckDefaultAiRestrictionByEffect(
            effect,
            effect.Effect == SkillEffectType.REVIVE
                ? Fallen(executeCharacter)
                : GetSkillTargetCharacters(
                    effect.Target,
                    effect.Range,
                    executeCharacter,
                    named is null ? null : GetTargetBattleUser(skill, executeCharacter, named.BattleUser)
                )
        );

    static bool CheckDefaultAiRestrictionByEffect(ISkillEffectData effect, List<BattleCharacter> targetCharacters) =>
        effect.Effect switch
        {
            SkillEffectType.HEAL => targetCharacters.Exists(static character => character.IsAlive() && character.Hp != character.Param.Hp),
            SkillEffectType.CLEANSE => targetCharacters.Exists(static character => IsJammed(character)),
            SkillEffectType.REVIVE => targetCharacters.Count > 0,
            _ => true,
        };

    // ---- whom a skill reaches, as far as these questions go

    /// <summary>Good until the next call.</summary>
    List<BattleCharacter> GetSkillTargetCharacters(
        EffectTarget checkTarget,
        EffectRange checkRange,
        BattleCharacter executeCharacter,
        BattleUser? targetUser
    )
    {
        _targets.Clear();
        var party = executeCharacter.BattleUser.BattleParty;
        if (
            targetUser is not null
            && (
                checkTarget == EffectTarget.OTHER
                    ? party.GetOtherBattleParty().GetActiveBattleUser(targetUser.Id) is not null
                    : checkTarget == EffectTarget.SELF && targetUser.IsSameParty(executeCharacter.BattleUser)
            )
        )
            switch (checkRange)
            {
                case EffectRange.ONE:
                    _targets.Add(targetUser.ActiveBattleCharacter);
                    break;
                case EffectRange.ONE_PARTY or EffectRange.PARTY:
                    _targets.AddRange(OnField(targetUser.BattleParty));
                    break;
                case EffectRange.ALL:
                    foreach (var user in targetUser.BattleParty.ActiveBattleUsers)
                        _targets.AddRange(user.BattleCharacters);
                    break;
                default:
                    AddAlive(targetUser);
                    break;
            }
        if (_targets.Count > 0)
            return _targets;
        if (checkTarget == EffectTarget.OTHER)
        {
            foreach (var user in party.GetOtherBattleParty().ActiveBattleUsers)
                if (user.IsAlive)
                    _targets.Add(user.ActiveBattleCharacter);
        }
        else if (checkTarget == EffectTarget.SELF)
            AddOwnSide(checkRange, executeCharacter);
        return _targets;
    }

    protected List<BattleCharacter> AddOwnSide(EffectRange checkRange, BattleCharacter executeCharacter)
    {
        switch (checkRange)
        {
            case EffectRange.ONE:
                _targets.Add(executeCharacter);
                break;
            case EffectRange.ONE_PARTY or EffectRange.PARTY:
                _targets.AddRange(OwnSide(executeCharacter));
                break;
            case EffectRange.ONE_DECK or EffectRange.DECK:
                AddAlive(executeCharacter.BattleUser);
                break;
            case EffectRange.ALL:
                foreach (var user in executeCharacter.BattleUser.BattleParty.ActiveBattleUsers)
                    AddAlive(user);
                break;
        }
        return _targets;
    }

    protected List<BattleCharacter> NoTargets()
    {
        _targets.Clear();
        return _targets;
    }

    protected void AddAlive(BattleUser user)
    {
        foreach (var character in user.BattleCharacters)
            if (character.IsAlive())
                _targets.Add(character);
    }

    /// <summary>Good until the next call.</summary>
    List<BattleUser> LivingUsers(BattleParty party)
    {
        _livingUsers.Clear();
        foreach (var user in party.ActiveBattleUsers)
            if (user.IsAlive)
                _livingUsers.Add(user);
        return _livingUsers;
    }

    protected static bool IsAimedAtOthers(ISkillData skill)
    {
        foreach (var effect in skill.SkillEffects ?? [])
            if (effect.Target == EffectTarget.OTHER)
                return true;
        return false;
    }

    /// <summary>None for a skill that helps the own side.</summary>
    protected BattleUser? GetTargetBattleUser(ISkillData skill, BattleCharacter executeCharacter, BattleUser? checkTargetUser)
    {
        if (!IsAimedAtOthers(skill))
            return null;
        return checkTargetUser is null || checkTargetUser.IsSameParty(executeCharacter.BattleUser)
            ? LivingUsers(Opponents(executeCharacter)).RandomSelect()
            : checkTargetUser;
    }
}
