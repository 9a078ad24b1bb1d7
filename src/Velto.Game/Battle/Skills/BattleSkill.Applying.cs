/*
 * Turns worked-out results into changes on fighters and parties. The first ApplySkillResult
 * settles what concerns the acting fighter (events, KP, SP), then hands the list of hits to the
 * second, which sends each entry by its target type to the character method or the party method.
 * Those who die are gathered on the way and told of it after the whole list has been applied.
 * Defense and swapping are entries of their own that don't pass through that list.
 */
namespace Velto;

public partial class BattleSkill
{
    /// <returns>Those who died of it; none for a skill that did nothing.</returns>
    public List<BattleCharacter>? ApplySkillResult(IBattleSkillResult battleSkillResult)
    {
        if (battleSkillResult is not { ExecuteBattleCharacter: var who } result)
            return null;
        if (result.SkillFlash)
        {
            // Raised before the skill is learned, so handlers still see the fighter as he was.
            OnSkillFlashLearned?.Invoke(who);
            who.ApplyLearnSkillFlash();
        }
        if (result.Quick)
            OnQuicked?.Invoke(who);
        if (result.SkillType == SkillType.SPECIAL)
        {
            OnSpecialSkillExecuted?.Invoke(who);
            if (result.Gear >= 1)
                OnCrossSpecialSkillExecuted?.Invoke(who);
        }
        if (result.UseKp != 0)
        {
            // Raised before the KP is taken, so handlers read the old amount from the fighter;
            // ApplyDefense does it the other way round.
            OnUseKp?.Invoke(who, result.UseKp, result.IsDefneseExecute);
            who.IncrementKp(-result.UseKp);
        }
        if (result.GainSp != 0)
            who.IncrementSp(result.GainSp);
        if (result.UseSp != 0)
            who.IncrementSp(-result.UseSp);
        // Damage is a negative ConversionHp, so the sign is turned: hits of -30, +10 and -50 give
        // 50. Starting from 0 means that a skill which only heals raises no OnDamaged. These are
        // the worked-out values, read before any HP has changed.
        var hardest = 0;
        foreach (var hit in result.SkillResultList)
            hardest = Math.Max(hardest, -hit.ConversionHp);
        if (hardest > 0)
            OnDamaged?.Invoke(who, hardest);
        return ApplySkillResult(who, result.SkillResultList);
    }

    /// <inheritdoc cref="ApplySkillResult(IBattleSkillResult)"/>
    public List<BattleCharacter>? ApplySkillResult(BattleCharacter executeCharacter, ISkillResult[] skillResults)
    {
        // A null or empty list gives null, whereas an applied list in which nobody died gives an
        // empty one.
        if (skillResults is not { Length: > 0 })
            return null;
        var dead = new List<BattleCharacter>();
        foreach (var result in skillResults)
        {
            // A miss changes nothing, and neither does an entry that names a passive charge skill
            // to execute.
            if (result.IsMiss || result.ExecutePassiveChargeSkillId is not null)
                continue;
            // Party and character are the two target types handled; an entry for BATTLE_USER
            // passes through without effect.
            if (result.TargetType == BattleTargetType.BATTLE_PARTY)
                ApplyPartySkillResult(executeCharacter, result);
            else if (
                result.TargetType == BattleTargetType.BATTLE_CHARACTR
                && ApplyCharacterSkillResult(executeCharacter, result) is { } fallen
            )
                dead.Add(fallen);
        }
        // Kept out of the loop above so that every entry is applied before any death is announced.
        foreach (var fallen in dead)
            fallen.OnCharacterDead(false);
        return dead;
    }

    /// <summary>
    /// Only enemies count as broken here; for a player's fighter this is false whatever IsBreak
    /// says.
    /// </summary>
    static bool HasBroken(BattleCharacter character) => character.IsEnemy() && character.IsBreak;

    /// <returns>The target when it died of it.</returns>
    public BattleCharacter? ApplyCharacterSkillResult(BattleCharacter executeCharacter, ISkillResult skillResult)
    {
        // The id is looked up in the executor's own party first, then in the opposing one. An id
        // found in neither gives null, the same answer as for a target who lived.
        var party = executeCharacter.BattleUser.BattleParty;
        if (
            (party.GetBattleCharacter(skillResult.TargetId) ?? party.GetOtherBattleParty().GetBattleCharacter(skillResult.TargetId))
            is not { } target
        )
            return null;
        // Both values have to be read before the changes below, which they are later compared
        // with.
        var wasBroken = HasBroken(target);
        var beforeHp = target.Hp;
        // Who falls to his own reflected blow is not raised by what that blow drains.
        var staysDead = skillResult.ConversionHp > 0 && target.IsDead() && skillResult.SkillEffectType != SkillEffectType.REVIVE;
        // A drain of +40 on a dead target is passed on as 0, while a REVIVE of +40 is passed on
        // whole. The rest of the result is applied in either case.
        var isDead = target.IncrementHp(staysDead ? 0 : skillResult.ConversionHp, skillResult.AttackUserId);
        target.IncrementSp(skillResult.ConversionSp);
        if (skillResult.ConversionKp != 0)
            target.IncrementKp(skillResult.ConversionKp);
        target.IncrementBreak(skillResult.AddBreakPoint);
        foreach (var status in skillResult.AddActiveSkillBuffStatus ?? [])
        {
            // Told before the status is added, and once for each such status.
            if (status.Effect is SkillEffectType.PARALYSIS or SkillEffectType.FAINT or SkillEffectType.FROZEN)
                target.OnCanNotActCharacter();
            target.Buff.AddActiveBuffStatus(BattleBuffSource.NONE, skillResult.EffectRange, status);
        }
        if (skillResult.AddPassiveSkillBuffStatus is { } passive)
            target.Buff.AddPassiveBuffStatus(skillResult.BattleBuffSource, skillResult.EffectRange, passive);
        foreach (var effect in skillResult.MinusBuffStatus ?? [])
            target.Buff.MinusBuffStatus(effect);
        // The used-up kind exists only on the concrete SkillResult, so other results skip this. It
        // is removed from active and passive buffs alike.
        if (skillResult is SkillResult { MinusOnceBuffStatus: not SkillEffectType.NONE and var used })
        {
            target.Buff.DeleteOnceActiveBuff(used);
            target.Buff.DeleteOncePassiveBuff(used);
        }
        foreach (var change in skillResult.SkillCooldownReduceResultList ?? [])
            target.ShortnChargeSkill(change.TargetSkillId, change.ChangeTime);
        foreach (var change in skillResult.SkillCooldownIncreaseResultList ?? [])
            target.LengthenChargeSkill(change.TargetSkillId, change.ChangeTime);
        if (skillResult.DebuffIncreaseSec != 0)
            target.Buff.DebuffIncrease(skillResult.DebuffIncreaseSec);
        // True only for the result that causes the break; further hits on an enemy already broken
        // give false.
        var isBreak = !wasBroken && HasBroken(target);
        // Has to come before the event, so that its handlers find the real values already in the
        // result.
        skillResult.SetApplyResultRealValue(beforeHp, target.Hp, isBreak);
        OnApplyCharacterSkillResult?.Invoke(executeCharacter, skillResult, beforeHp, target.Hp, isBreak);
        return isDead ? target : null;
    }

    /// <summary>
    /// The target id decides between the executor's party and the opposing one; if it fits neither,
    /// nothing happens.
    /// </summary>
    public void ApplyPartySkillResult(BattleCharacter executeCharacter, ISkillResult skillResult)
    {
        var party = executeCharacter.BattleUser.BattleParty;
        if (party.Id != skillResult.TargetId)
            party = party.GetOtherBattleParty();
        if (party.Id != skillResult.TargetId)
            return;
        party.AddComboCount(skillResult.AddComboCount);
        party.AddBuffStatus(skillResult.AddPassiveSkillBuffStatus, executeCharacter);
    }

    /// <summary>
    /// The KP is already taken when OnUseKp is raised, and the event gets the cost as a positive
    /// number.
    /// </summary>
    public void ApplyDefense(BattleCharacter executeCharacter)
    {
        executeCharacter.ActionState = BattleActionState.DEFENSE;
        executeCharacter.IncrementKp(-VeltoConfig.INGAME_DEFENSE_USE_KP);
        OnUseKp?.Invoke(executeCharacter, VeltoConfig.INGAME_DEFENSE_USE_KP, true);
    }

    /// <summary>
    /// Both fighters get the change time before the user swaps them. IsActive is read only after
    /// the swap, since it decides whether the party drops the buffs of the one who left; those of
    /// the newcomer are added again last.
    /// </summary>
    public void ApplySwapCharacterResult(CharacterChangeResult result, bool isAuto)
    {
        var before = result.BattleCharacter;
        var now = result.TargetBattleCharacter;
        before.SwapActiveCharacter(result.ChangeTime);
        now.SwapActiveCharacter(result.ChangeTime);
        before.BattleUser.SwapActiveBattleCharacter(now.Id, isAuto, before.IsDead());
        // In the labyrinth he fights on.
        if (!before.IsActive)
            before.BattleUser.BattleParty.MinusBuffStatus(before);
        before.BattleUser.BattleParty.ReAddBuffStatus(now);
    }
}
