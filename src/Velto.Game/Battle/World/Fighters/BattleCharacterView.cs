namespace Velto;

/// <summary>Passes what happens to a character on to its figure. Until there is one, nothing happens: its user's view catches it up then.</summary>
public class BattleCharacterView : BattleCharacterViewBase
{
    InGameCharacter? _chara;

    public InGameCharacter? Chara =>
        _chara = _chara.Live ?? (InGameView.HasInstance ? InGameView.World.GetInGameCharacter(BattleCharacter!.Id) : null);

    protected override void IsDeadChanged(bool isDead) => Chara?.RegisterDeadAction(isDead, () => ExecuteDeadComplete(BattleCharacter!.Id));

    protected override void IsBreakChanged(bool isBreak) => Chara?.ExecuteBreak(isBreak);

    protected override void RegenerationValueChanged(int healHp)
    {
        if (healHp >= 0 && Chara is { IsOnField: true } chara)
            chara.ExecuteRegeneration(healHp);
    }

    // ---- ailments

    protected override void IsParalysisChanged(bool isOn) => Chara?.ExecuteParalysisEffect(isOn);

    protected override void IsCurseChanged(bool isOn) => Chara?.ExecuteCurseEffect(isOn);

    protected override void IsBlindChanged(bool isOn) => Chara?.ExecuteBlindEffect(isOn);

    protected override void IsPoisonChanged(bool isOn) => Chara?.ExecutePoisonEffect(isOn);

    protected override void IsConfusionChanged(bool isOn) => Chara?.ExecuteConfusionEffect(isOn);

    protected override void IsFaintChanged(bool isOn) => Chara?.ExecuteFaintEffect(isOn);

    protected override void IsFrozenChanged(bool isOn) => Chara?.ExecuteFrozenEffect(isOn);

    protected override void IsBurnChanged(bool isOn) => Chara?.ExecuteBurnEffect(isOn);

    protected override void IsCharmChanged(bool isOn) => Chara?.ExecuteCharmEffect(isOn);

    protected override void IsSpecialSealChanged(bool isOn) => Chara?.ExecuteSpecialSealEffect(isOn);

    protected override void IsChargeSealChanged(bool isOn) => Chara?.ExecuteChargeSealEffect(isOn);

    // ---- skills

    protected override void IsExecutableSpAttackChanged(bool isExecutable) => Chara?.IsExecutableSpAttack = isExecutable;

    protected override void IsChainPreActionChanged(bool isOn)
    {
        if (isOn)
            Chara?.ExecutePreAction(SkillType.CHAIN);
    }

    protected override void IsChargePreActionChanged(bool isOn)
    {
        if (isOn)
            Chara?.ExecutePreAction(SkillType.CHARGE);
    }

    protected override void IsSpPreActionChanged(bool isOn)
    {
        if (isOn)
            Chara?.ExecutePreAction(SkillType.SPECIAL);
    }

    protected override void ReserveEnemySkillChanged(ReserveEnemySkillInfo? info) => Chara?.OnChangeReserveEnemySkill(info);

    protected override void IsSpRegeneStateChanged(bool isOn)
    {
        if (isOn)
            Chara?.RegisterSpRegeneStartAction(null);
        else
            Chara?.RegisterSpRegeneEndAction(null);
    }

    // ---- lessons

    protected override void IsPauseMotionChanged(bool isPause) => Chara?.CharacterMotionPause(isPause);

    protected override void IsPauseTargetLineChanged(bool isOn)
    {
        if (isOn)
            Chara?.PauseTargetLine();
        else
            Chara?.ResumeTargetLine();
    }

    protected override void ClearActionQueueTriggerChanged(bool isOn)
    {
        if (isOn)
            Chara?.ClearActionQueue();
    }

    protected override void IsForceQuickChanged(bool isOn)
    {
        if (isOn)
            Chara?.ForceQuick();
    }

    protected override void IsPlayTutorialDeadMotionChanged(bool isOn)
    {
        if (isOn)
            Chara?.PlayTutorialDeadMotion();
    }
}
