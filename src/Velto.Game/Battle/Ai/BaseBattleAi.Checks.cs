namespace Velto;

// Each check gives a decision or none; the modes differ in whom they ask first.
public abstract partial class BaseBattleAi
{
    readonly HashSet<string> _crossWaitSendingCharacterIdSet = [];
    readonly List<ChargeSkillData> _readySkills = [];

    protected static BattleParty Opponents(BattleCharacter character) => character.BattleUser.BattleParty.GetOtherBattleParty();

    // ---- who threatens a character

    /// <summary>An announced skill that is about to hit him.</summary>
    bool CheckEnemyChargeOrSpecialSkillDefense(BattleCharacter execCharacter, BattleCharacter? enemyCharacter) =>
        enemyCharacter?.ReserveEnemySkillInfo is { } reserved
        && reserved.IsReserved()
        && BattleDateTime.AddMilliSeconds(VeltoConfig.INGAME_AUTO_DEFENCE_MILLISEC) >= reserved.ExecuteTime
        && IsTargettingCharacter(execCharacter, enemyCharacter, reserved.EnemySkill!);

    bool CheckEnemyChargeOrSpecialSkillDefenseCancel(BattleCharacter execCharacter, BattleCharacter? enemyCharacter) =>
        enemyCharacter?.ReserveEnemySkillInfo is { } reserved
        && (!reserved.IsReserved() || !IsTargettingCharacter(execCharacter, enemyCharacter, reserved.EnemySkill!));

    static bool CheckEnemyChainSkillDefense(BattleCharacter execCharacter, BattleCharacter? enemyCharacter) =>
        enemyCharacter?.ActionState == BattleActionState.CHAIN_SKILL && enemyCharacter.TargettingBattleCharacter?.Id == execCharacter.Id;

    protected virtual bool IsTargettingCharacter(
        BattleCharacter myCharacter,
        BattleCharacter enemyCharacter,
        ISkillData enemyExecuteSkill
    ) =>
        Reaches(
            enemyExecuteSkill,
            (enemyCharacter.ReserveEnemySkillInfo.TargetBattleUserId ?? enemyCharacter.BattleUser.TargettingBattleUser?.Id)
                == myCharacter.BattleUser.Id,
            EffectRange.ALL,
            EffectRange.PARTY,
            EffectRange.PARTY
        );

    protected static bool Reaches(ISkillData skill, bool isTarget, EffectRange wide, EffectRange wider, EffectRange widest)
    {
        foreach (var effect in skill.SkillEffects ?? [])
            if (
                effect.Target == EffectTarget.OTHER
                && (isTarget || effect.Range == wide || effect.Range == wider || effect.Range == widest)
            )
                return true;
        return false;
    }

    protected bool IsDefenseExec(BattleCharacter execCharacter)
    {
        foreach (var user in Opponents(execCharacter).ActiveBattleUsers)
        foreach (var enemy in user.BattleCharacters)
            if (
                enemy.IsAlive()
                && (CheckEnemyChargeOrSpecialSkillDefense(execCharacter, enemy) || CheckEnemyChainSkillDefense(execCharacter, enemy))
            )
                return true;
        return false;
    }

    protected bool IsDefenseCancel(BattleCharacter execCharacter)
    {
        foreach (var user in Opponents(execCharacter).ActiveBattleUsers)
        foreach (var enemy in user.BattleCharacters)
            if (
                enemy.IsAlive()
                && (CheckEnemyChainSkillDefense(execCharacter, enemy) || !CheckEnemyChargeOrSpecialSkillDefenseCancel(execCharacter, enemy))
            )
                return false;
        return true;
    }

    protected AiExecuteSkill? CheckBossDefense(BattleCharacter execCharacter)
    {
        foreach (var user in Opponents(execCharacter).ActiveBattleUsers)
        foreach (var enemy in user.BattleCharacters)
            if (enemy.IsEnemyBoss() && enemy.IsAlive() && CheckEnemyChargeOrSpecialSkillDefense(execCharacter, enemy))
                return new() { IsDefense = true };
        return null;
    }

    protected AiExecuteSkill? CheckBossDefenseCancel(BattleCharacter execCharacter)
    {
        if (execCharacter.ActionState != BattleActionState.DEFENSE)
            return null;
        foreach (var user in Opponents(execCharacter).ActiveBattleUsers)
        foreach (var enemy in user.BattleCharacters)
            if (enemy.IsEnemyBoss() && enemy.IsAlive() && !CheckEnemyChargeOrSpecialSkillDefenseCancel(execCharacter, enemy))
                return null;
        return new() { IsDefenseCancel = true };
    }

    // ---- skills

    protected virtual AiExecuteSkill? CheckChargeSkill(BattleCharacter execCharacter)
    {
        if (
            execCharacter.ActionState != BattleActionState.IDLE
            || execCharacter.ChargeSkill is not { Length: > 0 }
            || execCharacter.IsChargeSkillSeal
        )
            return null;
        _readySkills.Clear();
        foreach (var slot in execCharacter.ChargeSkill)
            if (slot.IsCooldownGaugeMax())
                _readySkills.Add(slot);
        foreach (var slot in Shuffle(_readySkills))
        {
            BattleCharacter? named = null;
            if (slot.SkillData.AiRuleData?.Trigger is { } trigger)
            {
                if (GetNpcAiTriggerResult(execCharacter, trigger) is not { TriggerResult: true } result)
                    continue;
                named = result.BattleCharacter;
            }
            if (!CheckDefaultAiRestriction(slot.SkillData, execCharacter, named))
                continue;
            var decision = named is null ? RestrictNobody(slot.SkillData, execCharacter) : Restrict(slot.SkillData, execCharacter, named);
            if (decision is null)
                continue;
            decision.BattleActionState = BattleActionState.CHARGE_SKILL;
            return decision;
        }
        return null;
    }

    /// <summary>A skill that nobody called for keeps the character's own target.</summary>
    protected virtual AiExecuteSkill? RestrictNobody(ISkillData skill, BattleCharacter executeCharacter) =>
        GetAiRestrictionResult(skill, executeCharacter, (BattleUser?)null);

    protected static int ChainKp(BattleCharacter character)
    {
        var kp = 0;
        foreach (var slot in character.ChainSkill)
            kp += slot.SkillData.Kp;
        return kp;
    }

    protected static ISkillData[] ChainSkills(BattleCharacter character) => [.. character.ChainSkill.Select(static slot => slot.SkillData)];

    /// <summary>The player's own characters fight whom he has chosen.</summary>
    protected virtual AiExecuteSkill? CheckChainSkill(BattleCharacter execCharacter, BattleRandom random, bool isAuto)
    {
        var useKp = ChainKp(execCharacter);
        if (
            execCharacter.Kp < useKp - VeltoConfig.INGAME_AUTO_EXEC_CHAIN_KP_BUFFER
            || !isAuto && !CheckExecuteChainSkill(execCharacter, useKp, random)
        )
            return null;
        return new()
        {
            ExecuteSkills = ChainSkills(execCharacter),
            BattleActionState = BattleActionState.CHAIN_SKILL,
            TargetBattleUser = isAuto ? execCharacter.BattleUser.TargettingBattleUser : GetNpcRandomTargetBattleUser(execCharacter, random),
        };
    }

    /// <summary>The computer waits for a little more KP than it needs, each time another little: so not all strike at once.</summary>
    protected static bool CheckExecuteChainSkill(BattleCharacter character, int useKp, BattleRandom random)
    {
        if (character.ExecuteKp == 0)
        {
            var surcharge = VeltoConfig.INGAME_AI_CHAIN_RANDOM_VALUE[random.Next(VeltoConfig.INGAME_AI_CHAIN_RANDOM_VALUE.Length)];
            character.ExecuteKp = Math.Clamp((int)Math.Ceiling(useKp * (1 + surcharge)), 0, VeltoConfig.INGAME_MAX_KP);
        }
        if (character.Kp < character.ExecuteKp)
            return false;
        character.ExecuteKp = 0;
        return true;
    }

    // ---- the others of his player

    /// <summary>With a KP of 0 anybody will do who can act.</summary>
    protected static AiExecuteSkill? CheckCharacterChange(BattleCharacter execCharacter, int selectKp)
    {
        if (
            execCharacter.IsCharacterSwapSeal
            || selectKp != 0 && execCharacter.Kp > VeltoConfig.INGAME_BEFORE_CHANGE_CHARA_KP_PER * VeltoConfig.INGAME_MAX_KP / 100
        )
            return null;
        BattleCharacter? best = null;
        var user = execCharacter.BattleUser;
        foreach (var candidate in user.BattleCharacters)
            if (
                candidate.IsAlive()
                && candidate.Kp > selectKp
                && !candidate.IsCanNotAct()
                && user.CanChangeActiveCharacter(candidate)
                && (best is null || Health(candidate) > Health(best))
            )
                best = candidate;
        return best is null ? null : new() { IsChangeCharacter = true, ChangeActiveCharacter = best };

        static float Health(BattleCharacter character) => character.Hp / (float)character.Param.Hp;
    }

    protected static int ChangeKp => VeltoConfig.INGAME_AFTER_CHANGE_CHARA_KP_PER * VeltoConfig.INGAME_MAX_KP / 100;

    protected AiExecuteSkill? CheckCrossWait(BattleCharacter execCharacter)
    {
        if (!IsCrossWaitExec(execCharacter))
            return null;
        _crossWaitSendingCharacterIdSet.Add(execCharacter.Id);
        return new() { IsCrossWait = true };
    }

    protected bool IsCrossWaitExec(BattleCharacter execCharacter) =>
        execCharacter.BattleUser.BattleParty.CrossWaitParentBattleCharacter is not null
        && !_crossWaitSendingCharacterIdSet.Contains(execCharacter.Id)
        && execCharacter.Sp >= VeltoConfig.INGAME_MAX_SP
        && !execCharacter.IsSpecialSeal;
}
