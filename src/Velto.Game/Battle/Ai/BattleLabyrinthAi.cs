/*
 * Decides and aims for characters in the labyrinth, as overrides of BaseBattleAi that work with a
 * target character where hunts work with a target user. GetExecuteNpcSkill goes by AiType to one
 * of three methods, and each of them answers with the first decision that fits the current
 * ActionState, or with null for nothing to do. The aiming methods then give a skill its target,
 * after the skill's own restriction has been met. The time of the last charge skill is shared by
 * the characters that this object decides for. InterruptExecuteAiSkill takes a character out of
 * automatic play until InterruptExecuteAiSkillAfterTask gives it back.
 */
namespace Velto;

/// <summary>The computer's mind in the labyrinth: all characters fight at once, each by the temper that the player has chosen, and aim at characters.</summary>
public class BattleLabyrinthAi : BaseBattleAi
{
    const float PauseOfAll = 0.02f;
    /// <summary>
    /// When a charge skill was last decided on, by whichever character; 0 means none yet, which
    /// lets the first one through without waiting.
    /// </summary>
    long _aiExecuteChargeLastTime;

    public float AutoChargeInterval => VeltoConfig.INGAME_LABYRINTH_AUTO_CHARGE_INTERVAL;

    // ---- for whom

    protected override string KeyOf(BattleCharacter battleChara) => battleChara.Id;

    protected override bool IsOnField(BattleCharacter character) => true;

    /// <summary>
    /// SP_REGENERATION is let in as well, because the decision to end it is made here; without it a
    /// character would go on gathering. InterruptAiExecute keeps out a character that the player
    /// has taken over.
    /// </summary>
    protected override bool CanExecuteAi(BattleCharacter battleChara, string myUserId, bool isHost) =>
        !battleChara.IsDead()
        && (battleChara.IsEnemy() || battleChara.BattleUser.IsWaveActive)
        && !battleChara.InterruptAiExecute
        && battleChara.ActionState is BattleActionState.IDLE or BattleActionState.DEFENSE or BattleActionState.SP_REGENERATION;

    // ---- what

    protected override AiExecuteSkill? GetExecuteNpcSkill(BattleCharacter execCharacter, BattleRandom random, bool isAuto) =>
        execCharacter.AiType switch
        {
            BattleAiType.SPEED => GetExecuteNomalNpcSkill(execCharacter, random),
            BattleAiType.ATTACK => GetExecuteAttackNpcSkill(execCharacter, random),
            BattleAiType.DEFENSE => GetExecuteDefenseNpcSkill(execCharacter, random),
            _ => null,
        };

    /// <summary>
    /// The boss defence is looked at first, since past the test for IDLE nothing could end it. An
    /// idle character then prefers a charge skill, then its chain, and defends only if neither is
    /// ready.
    /// </summary>
    AiExecuteSkill? GetExecuteNomalNpcSkill(BattleCharacter character, BattleRandom random)
    {
        if (CheckBossDefenseCancel(character) is { } cancel)
            return cancel;
        if (character.ActionState != BattleActionState.IDLE)
            return character.ActionState == BattleActionState.SP_REGENERATION ? new() { IsSpRegenerationEnd = true } : null;
        return ChargeIfAuto(character) ?? CheckChainSkill(character, random) ?? CheckBossDefense(character);
    }

    /// <summary>
    /// Never chooses to defend or to gather SP, and leaves both states as soon as it finds itself
    /// in them, so that the next decision can be a strike.
    /// </summary>
    AiExecuteSkill? GetExecuteAttackNpcSkill(BattleCharacter character, BattleRandom random) =>
        character.ActionState switch
        {
            BattleActionState.IDLE => ChargeIfAuto(character) ?? CheckChainSkill(character, random),
            BattleActionState.SP_REGENERATION => new() { IsSpRegenerationEnd = true },
            BattleActionState.DEFENSE => new() { IsDefenseCancel = true },
            _ => null,
        };

    /// <summary>Gathers SP while it is safe, and hides when it isn't. Who has enough waits for the player's special skill; on auto play nobody asks for it, so he strikes.</summary>
    AiExecuteSkill? GetExecuteDefenseNpcSkill(BattleCharacter character, BattleRandom random)
    {
        var isFull = character.Sp == VeltoConfig.INGAME_MAX_SP;
        var isWaiting = isFull && !character.BattleUser.IsAuto;
        // With full SP and no auto play, DEFENSE is kept and IDLE turns into DEFENSE, while
        // SP_REGENERATION ends first and reaches DEFENSE by way of IDLE. On auto play the same
        // full SP leads to a charge skill or the chain. Below full SP an idle character that isn't
        // threatened starts gathering, unless auto play has a charge skill for it.
        return character.ActionState switch
        {
            BattleActionState.DEFENSE => !isWaiting && IsDefenseCancel(character) ? new() { IsDefenseCancel = true } : null,
            BattleActionState.SP_REGENERATION => isFull || IsDefenseExec(character) ? new() { IsSpRegenerationEnd = true } : null,
            BattleActionState.IDLE when isWaiting || IsDefenseExec(character) => new() { IsDefense = true },
            BattleActionState.IDLE => ChargeIfAuto(character)
                ?? (isFull ? CheckChainSkill(character, random) : new() { IsSpRegenerationStart = true }),
            _ => null,
        };
    }

    AiExecuteSkill? ChargeIfAuto(BattleCharacter character) => character.BattleUser.IsAuto ? CheckChargeSkill(character) : null;

    /// <summary>
    /// The buffer lets a chain be chosen a little before its KP are there: with a buffer of 10, a
    /// chain of 100 KP is considered from 90 on. CheckExecuteChainSkill still has the last word.
    /// The target is the current one, so no change of target follows unless it changes in between.
    /// </summary>
    AiExecuteSkill? CheckChainSkill(BattleCharacter execCharacter, BattleRandom random)
    {
        var useKp = ChainKp(execCharacter);
        if (
            execCharacter.Kp < useKp - VeltoConfig.INGAME_AUTO_EXEC_CHAIN_KP_BUFFER
            || !CheckExecuteChainSkill(execCharacter, useKp, random)
        )
            return null;
        return new()
        {
            ExecuteSkills = ChainSkills(execCharacter),
            BattleActionState = BattleActionState.CHAIN_SKILL,
            TargetBattleCharacter = execCharacter.TargettingBattleCharacter,
        };
    }

    /// <summary>The characters take turns with their charge skills, so that each can be seen. Who has none ready holds nobody up.</summary>
    protected override AiExecuteSkill? CheckChargeSkill(BattleCharacter execCharacter)
    {
        // The interval is asked first, so the base doesn't search in vain. The time is set only
        // when a decision comes out; a character with nothing ready therefore doesn't use up the
        // turn of the others.
        if (!IsElapsedChargeInterval() || base.CheckChargeSkill(execCharacter) is not { } decision)
            return null;
        _aiExecuteChargeLastTime = BattleDateTime.GetNow();
        return decision;
    }

    /// <summary>
    /// Fractions of a millisecond are rounded up, so the wait is never cut short: an interval of
    /// 1.5 gives 1500.
    /// </summary>
    bool IsElapsedChargeInterval() =>
        _aiExecuteChargeLastTime == 0
        || BattleDateTime.GetNow()
            >= BattleDateTime.AddMilliSeconds(_aiExecuteChargeLastTime, (int)Math.Ceiling(AutoChargeInterval * 1000));

    // ---- at whom

    protected override bool IsTargettingCharacter(
        BattleCharacter myCharacter,
        BattleCharacter enemyCharacter,
        ISkillData enemyExecuteSkill
    ) =>
        Reaches(
            enemyExecuteSkill,
            (enemyCharacter.ReserveEnemySkillInfo.TargetBattleCharacterId ?? enemyCharacter.TargettingBattleCharacter?.Id)
                == myCharacter.Id,
            EffectRange.ALL,
            EffectRange.PARTY,
            EffectRange.DECK
        );

    /// <summary>
    /// Keeps a named target only if it stands on the other side. With none named, or one of the own
    /// party, a living opponent is drawn at random. Skills that aren't aimed at others get null,
    /// which HasTarget accepts.
    /// </summary>
    BattleCharacter? GetTargetBattleCharacter(ISkillData skill, BattleCharacter executeCharacter, BattleCharacter? checkTargetCharacter)
    {
        if (!IsAimedAtOthers(skill))
            return null;
        return checkTargetCharacter is null || checkTargetCharacter.BattleUser.IsSameParty(executeCharacter.BattleUser)
            ? Living(Opponents(executeCharacter)).RandomSelect()
            : checkTargetCharacter;
    }

    List<BattleCharacter> GetSkillTargetCharacters(
        EffectTarget checkTarget,
        EffectRange checkRange,
        BattleCharacter executeCharacter,
        BattleCharacter? targetCharacter
    )
    {
        // AddAlive isn't handed a list, so the code counts on it filling the one that NoTargets
        // returns; a fresh list here would stay empty.
        var targets = NoTargets();
        var party = executeCharacter.BattleUser.BattleParty;
        if (
            targetCharacter is not null
            && checkTarget == EffectTarget.SELF
            && targetCharacter.BattleUser.IsSameParty(executeCharacter.BattleUser)
        )
        {
            if (checkRange == EffectRange.ONE)
                targets.Add(targetCharacter);
            else if (checkRange is EffectRange.ONE_DECK or EffectRange.DECK)
                AddAlive(targetCharacter.BattleUser);
            else
                foreach (var user in party.ActiveBattleUsers)
                    AddAlive(user);
        }
        // Reached with an empty list when no ally was named or none of those asked for is alive.
        // SELF then falls back to the executing character's own side.
        if (targets.Count > 0 || checkTarget == EffectTarget.NONE)
            return targets;
        if (checkTarget == EffectTarget.SELF)
            return AddOwnSide(checkRange, executeCharacter);
        // Against the other side the range isn't considered: the living of its active users are
        // all candidates.
        foreach (var user in party.GetOtherBattleParty().ActiveBattleUsers)
            AddAlive(user);
        return targets;
    }

    protected override AiExecuteSkill? Restrict(ISkillData skill, BattleCharacter executeCharacter, BattleCharacter? named) =>
        GetAiRestrictionResult(skill, executeCharacter, GetTargetBattleCharacter(skill, executeCharacter, named));

    /// <summary>
    /// Without a named target a restriction is checked against the executing character's own side
    /// or the opponents, and a skill without restriction keeps a null target.
    /// </summary>
    protected override AiExecuteSkill? RestrictNobody(ISkillData skill, BattleCharacter executeCharacter) =>
        GetAiRestrictionResult(skill, executeCharacter, (BattleCharacter?)null);

    /// <summary>
    /// The restriction decides whether the skill may be used, and whom it finds is not always whom
    /// the skill hits. If it asks for a weak ally and the skill is an attack, the ally satisfies
    /// the restriction, but GetTargetBattleCharacter swaps him for a random opponent. If nobody is
    /// worthy, null rejects the skill.
    /// </summary>
    AiExecuteSkill? GetAiRestrictionResult(ISkillData skill, BattleCharacter executeCharacter, BattleCharacter? targetCharacter)
    {
        if (skill.AiRuleData?.Restriction is { } restriction)
        {
            if (
                FirstWorthy(GetSkillTargetCharacters(restriction.Target, restriction.Range, executeCharacter, targetCharacter), restriction)
                is not { } target
            )
                return null;
            targetCharacter = GetTargetBattleCharacter(skill, executeCharacter, target);
        }
        return new() { ExecuteSkills = [skill], TargetBattleCharacter = targetCharacter };
    }

    /// <summary>
    /// The first skill settles the target for the whole row, so skills must not be empty.
    /// </summary>
    protected override AiExecuteSkill Aim(ISkillData[] skills, BattleCharacter executeCharacter, BattleCharacter? named) =>
        new() { ExecuteSkills = skills, TargetBattleCharacter = GetTargetBattleCharacter(skills[0], executeCharacter, named) };

    protected override bool AimAtRandom(AiExecuteSkill decision, BattleCharacter executeCharacter, BattleRandom random) =>
        (
            decision.TargetBattleCharacter = BattleUtility.RandomSelect(
                executeCharacter.BattleUser.BattleParty.GetOtherBattleParty().GetAliveCharacters(),
                random
            )
        )
            is not null;

    /// <summary>
    /// Without a reserved target the decision keeps the one it has. A reserved character that is
    /// gone or dead is replaced by a random living opponent, so that the announced skill isn't
    /// wasted.
    /// </summary>
    protected override void AimReserved(AiExecuteSkill decision, BattleCharacter enemy, BattleRandom random)
    {
        if (enemy.ReserveEnemySkillInfo.TargetBattleCharacterId is not { } id)
            return;
        var target = enemy.BattleUser.BattleParty.BattleData.GetBattleCharacter(id);
        if (target?.IsAlive() == true)
            decision.TargetBattleCharacter = target;
        else
            AimAtRandom(decision, enemy, random);
    }

    // ---- how

    protected override void Reserve(BattleCharacter battleChara, AiExecuteSkill decision, Action onExecuted) =>
        EnemySKillReserveTargetCharaDelegate(
            battleChara,
            decision.ExecPatternIndex,
            decision.ExecuteSkillIndexes[0],
            decision.TargetBattleCharacter,
            decision.ReserveTime,
            decision.ExecuteTime,
            null,
            onExecuted
        );

    protected override bool HasTarget(BattleCharacter battleChara, AiExecuteSkill decision) =>
        decision.TargetBattleCharacter is null || battleChara.TargettingBattleCharacter is not null;

    /// <summary>
    /// A decision without a target never asks for a change. Retarget relies on this when it passes
    /// the target on as not null.
    /// </summary>
    protected override bool IsOtherTarget(BattleCharacter battleChara, AiExecuteSkill decision) =>
        decision.TargetBattleCharacter is { } target && target.Id != battleChara.TargettingBattleCharacter?.Id;

    protected override void Retarget(BattleCharacter battleChara, AiExecuteSkill decision, Action onExecuted) =>
        EnemyRetargettingCharacterDelegate(battleChara, decision.TargetBattleCharacter!, onExecuted);

    /// <summary>
    /// A missing target counts as not alive, because null is not equal to false.
    /// </summary>
    protected override bool IsTargetAlive(AiExecuteSkill decision) => decision.TargetBattleCharacter?.IsDead() == false;

    protected override float PauseAfterSkill(BattleCharacter battleChara) => PauseOfAll;

    /// <summary>An enemy stops after each skill: the floors are made for that.</summary>
    protected override bool IsInterrupted(BattleCharacter battleChara) =>
        battleChara.IsEnemy()
        || battleChara.ActionState == BattleActionState.CHARGE_SKILL
        || battleChara.AiType == BattleAiType.DEFENSE && IsDefenseExec(battleChara)
        || battleChara.AiType == BattleAiType.ATTACK && IsCrossWaitExec(battleChara);

    /// <summary>The player wants to use a character himself: whatever it was doing ends first.</summary>
    public async Routine InterruptExecuteAiSkill(BattleCharacter character, Action? onComplete)
    {
        // Set before anything is awaited, so that CanExecuteAi refuses new decisions while the
        // defence or the gathering comes to its end. It stays set until
        // InterruptExecuteAiSkillAfterTask is called; a caller that forgets this leaves the
        // character without automatic play.
        character.InterruptAiExecute = true;
        if (character.ActionState == BattleActionState.SP_REGENERATION)
            await ExecuteSpRegenerationEnd(character);
        else if (character.ActionState == BattleActionState.DEFENSE)
            await ExecuteDefenseCancel(character, false);
        StopExecuteAi(character);
        onComplete?.Invoke();
    }

    public void InterruptExecuteAiSkillAfterTask(BattleCharacter character, Action? onComplete)
    {
        character.InterruptAiExecute = false;
        onComplete?.Invoke();
    }
}
