/*
 * Prepares fighters for battle: it gives them the delegates by which they ask the battle for its
 * rules, starts both parties, runs passive skills and chooses the first targets. The delegates
 * have to be in place before a character asks for KP, so InitBattleData hands them out beforehand.
 * InitBattleCharacters then lets each side first initialise and afterwards run its passive skills.
 */
namespace Velto;

public abstract partial class BaseBattleWork
{
    // ---- the rules that fighters ask for

    protected void InitBattleData(BattleData battleData)
    {
        BattleData.AppVersion = Marlo.AppVersion.Version;
        foreach (var character in battleData.Party.GetBattleCharacters(true))
            SettingDelegateBattleCharacter(character);
        // Goes through all waves, not just the present one, otherwise later enemies would enter
        // without their delegates.
        foreach (var wave in battleData.Stage.Waves)
        foreach (var character in wave.EnemyParty.GetBattleCharacters(true))
            SettingDelegateBattleCharacter(character);
    }

    public void SettingDelegateBattleCharacter(BattleCharacter character)
    {
        if (character.IsEnemy())
            character.EnemySkillReserveDelegate = EnemySkillReserveLogic;
        character.RecoverKpDelegate = RecoverKpLogic;
        character.IsActiveDelegate = IsActiveLogic;
    }

    protected virtual void EnemySkillReserveLogic(ReserveEnemySkillInfo reserveEnemySkill, BattleSnapshotCharacter snapshot)
    {
        var stored = snapshot.ReserveEnemySkill;
        // The values are taken over as stored, so a restored reservation keeps its times and isn't
        // planned anew.
        reserveEnemySkill.Reserve(
            stored.AiPatternIndex,
            stored.EnemySkillIndex,
            stored.TargetBattleUserId,
            stored.ReserveTime,
            stored.ExecuteTime
        );
    }

    protected virtual bool IsActiveLogic(bool isFront) => isFront;

    /// <summary>
    /// In the back, speed buffs don't count, and the back rate applies even to somebody who
    /// defends.
    /// </summary>
    protected virtual int RecoverKpLogic(BattleCharacter character, ref long kpCheckTime) =>
        RecoverKp(
            character,
            ref kpCheckTime,
            character.IsFront,
            !character.IsFront ? VeltoConfig.INGAME_KP_BACK_CHARACTER_RATE
                : character.ActionState == BattleActionState.DEFENSE ? VeltoConfig.INGAME_KP_DEFENSE_CHARACTER_RATE
                : 1
        );

    /// <summary>A character of speed 100 wins 100 KP in 17 seconds, however often somebody looks.</summary>
    protected static int RecoverKp(BattleCharacter character, ref long kpCheckTime, bool countsBuffs, double rate)
    {
        const double Base = VeltoConfig.INGAME_KP_RECOVER_TIME * 10_000.0;
        var elapsed = BattleDateTime.GetNow() - kpCheckTime;
        rate *= VeltoConfig.INGAME_KP_RECOVER_RATE / Base;
        // Asked for several times a frame: the buffs are summed only when even the fastest would have won a point.
        if (elapsed * rate * (character.Speed + VeltoConfig.INGAME_MAX_SPEED_VALUE * VeltoConfig.INGAME_BUFF_MAX_RATE) < 1)
            return 0;
        rate *= character.Speed + (countsBuffs ? SpeedBuffs(character) : 0);
        var kp = (int)Math.Floor(elapsed * rate);
        // kpCheckTime stays as it was, so the time waited isn't lost. A rate of zero also ends
        // here, before the division.
        if (kp < 1)
            return 0;
        // Moves on by the time that the whole points cost, not to now. By the figures above a
        // point costs 0.17 seconds at speed 100: after 0.5 seconds floor(2.94) = 2 points are
        // paid, the mark moves 0.34 seconds, and 0.16 seconds count for the next call.
        kpCheckTime += (long)(kp / rate);
        return kp;
    }

    static int SpeedBuffs(BattleCharacter character)
    {
        var up = character.Buff.GetPoints(SkillEffectType.SPEED_UP);
        var down = character.Buff.GetActivePoints(SkillEffectType.SPEED_DOWN);
        // Each side is cut to its own limit before the subtraction. With limits of 50 and 30, say,
        // 80 up and 10 down give 50 - 10 = 40. The result may be negative.
        return Math.Clamp(up, 0, (int)Math.Ceiling(VeltoConfig.INGAME_MAX_SPEED_VALUE * VeltoConfig.INGAME_BUFF_MAX_RATE))
            - Math.Clamp(down, 0, (int)Math.Ceiling(VeltoConfig.INGAME_MAX_SPEED_VALUE * VeltoConfig.INGAME_DEBUFF_MAX_RATE));
    }

    // ---- everybody gets ready

    public virtual void InitBattleCharacters()
    {
        BattleStartInitialization(PlayerParty);
        ActiveStartInitialization(PlayerParty);
        foreach (var enemy in CurrentEnemyParty.GetActiveBattleCharacters())
            enemy.BattleStartInitialization();
        ActiveStartInitialization(CurrentEnemyParty);
    }

    public void BattleStartInitialization(BattleParty battleParty)
    {
        foreach (var character in battleParty.GetBattleCharacters(false))
            character.BattleStartInitialization();
    }

    public virtual void ActiveStartInitialization(BattleParty battleParty)
    {
        foreach (var character in battleParty.GetActiveBattleCharacters())
            ActiveStartInitialization(character);
    }

    /// <summary>What a fighter's passive skills do when he comes to the front.</summary>
    public virtual void ActiveStartInitialization(BattleCharacter battleCharacter)
    {
        if (BattleSkill.ExecutePassiveSkill(battleCharacter, 0) is not { } result)
            return;
        // Passive charge skills go out as commands after a wait, while the result list is applied
        // here at once.
        SendPassiveChargeSkills(battleCharacter, result.SkillResultList);
        BattleSkill.ApplySkillResult(battleCharacter, result.SkillResultList);
    }

    protected void SendPassiveChargeSkills(BattleCharacter executeCharacter, ISkillResult[]? executeChargeSkills)
    {
        var user = executeCharacter.BattleUser;
        // A member sends for himself and the host for NPCs; otherwise each machine that runs the
        // passive skill would send it. Past this guard the array isn't null.
        if (
            !user.IsMyUser && !(IsHost && user.IsNpc)
            || executeChargeSkills?.Any(static result => result.ExecutePassiveChargeSkillId is not null) != true
        )
            return;
        executeCharacter.ChangeBattleActionState(BattleActionState.CHARGE_SKILL);
        Run(SendEach());

        async Routine SendEach()
        {
            foreach (var result in executeChargeSkills)
                if (result.ExecutePassiveChargeSkillId is { } skillId)
                {
                    // The wait stands before the first skill too, so three skills go out after
                    // one, two and three waits.
                    await Wait.Seconds(VeltoConfig.INGAME_EXEC_PASSIVE_CHARGE_WAIT_SEC);
                    BattleCommandManager.SendChargeSkillCommand(executeCharacter, 0, false, skillId, null, null, UsualRetries);
                }
        }
    }

    /// <summary>Whom everybody fights first in a wave.</summary>
    public virtual void SetTargetting(int randomSeed)
    {
        // There is one draw for each enemy user in party order, so the same seed needs the same
        // parties in the same order to give the same targets.
        var random = new BattleRandom(randomSeed);
        var target = CurrentEnemyParty.GetAliveUsers().FirstOrDefault();
        BattleUser[] candidates = [.. PlayerParty.GetAliveUsers()];
        // With nobody alive the draw would have no places to choose from, so the fallen become
        // candidates.
        if (candidates.Length == 0)
            candidates = [.. PlayerParty.BattleUsers];
        foreach (var enemy in CurrentEnemyParty.BattleUsers)
            enemy.SetTargettingBattleUser(candidates[random.Next(candidates.Length)]);
        foreach (var user in PlayerParty.BattleUsers)
            user.SetTargettingBattleUser(target);
    }

    public BattleCharacter? GetSkillResultTargetCharacter(ISkillResult skillResult) =>
        skillResult.TargetType == BattleTargetType.BATTLE_CHARACTR ? BattleData.GetBattleCharacter(skillResult.TargetId) : null;

    public virtual void SetBattleAiType(BattleAiType aiType) { }

    public virtual BattleAiTypeInfo? GetAiTypeInfo(BattleAiType aiType) => null;

    public virtual float GetChangeAiTypeCoolDownGauge() => 0;
}
