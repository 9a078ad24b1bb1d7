namespace Velto;

/// <summary>Over an enemy's head: it counts down to an announced skill, and its name flashes when it turns on the player.</summary>
public class FieldEnemyCharaStatus : FieldCharaStatus
{
    public EnemyChargeGauge? ChargeGauge => _chargeGauge.Live as EnemyChargeGauge;

    public override void ChangeReserveEnemyInfo(ReserveEnemySkillInfo? info, bool isTargetSelf)
    {
        if (ChargeGauge is not { } gauge)
            Log.Error("chargeGauge is not EnemyChargeGauge");
        else if (info is null)
            gauge.ResetGauge();
        else
            gauge.StartGauge(info.SecondsLeft, isTargetSelf);
    }

    public override void ChangeIsDead(bool isDead)
    {
        if (!isDead || Object.Parent is not { Active: true })
            return;
        ChargeGauge?.ResetGauge();
        ChargeGauge?.KillAllSequence();
        Hide();
    }

    public override void SkillPreAction(BattleActionState state, EnemyGrade enemyGrade)
    {
        if (IsChain(state))
            PreActionChainSkillEffect();
    }

    void PreActionChainSkillEffect()
    {
        if (_nameText.Live is not { } name || Tween.Runs(name) || !TargetsMyUser)
            return;
        new Sequence()
            .Then(name.ColorTo(Red, 0.2f))
            .Then(name.ColorTo(Color.White, 0.1f))
            .Pause(0.05f)
            .Then(name.ColorTo(Red, 0.1f))
            .Pause(0.8f)
            .Then(name.ColorTo(Color.White, 0.3f));
    }
}
