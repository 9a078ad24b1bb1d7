namespace Velto;

/// <summary>The step of a skill: its motion tells when it strikes and when it is done.</summary>
public class InGameCharaSkillActionData : InGameCharaActionData
{
    public Action? onHit;
    public Action? onDone;

    bool _isOnHitExecuted;
    bool _isOnDoneExecuted;
    float _stagingSeconds = float.PositiveInfinity;

    public InGameCharaSkillActionData(BattleActionState state, Action? fireCommand, Action? onAction, Action? onComplete)
        : base(state, fireCommand, onAction, onComplete) { }

    public InGameCharaSkillActionData(
        BattleActionState state,
        Action? fireCommand,
        Action? onAction,
        Action? onComplete,
        float completeTime
    )
        : base(state, fireCommand, onAction, onComplete, completeTime) { }

    public bool IsOnHitExecuted => _isOnHitExecuted;
    public bool IsOnDoneExecuted => _isOnDoneExecuted;
    public bool IsStaging { get; private set; }

    protected override float TimeOutSeconds => base.TimeOutSeconds + (actionState == BattleActionState.SPECIAL_SKILL ? _stagingSeconds : 0);

    public override Routine Timer() => CountToTimeOut();

    /// <summary>A special skill lasts as long as its staging, whatever its motion says, and can't time out before that length is known.</summary>
    public void BeginStaging(float seconds)
    {
        _stagingSeconds = seconds;
        IsStaging = true;
    }

    public void EndStaging() => IsStaging = false;

    public void OnHit() => RunOnce(onHit, ref _isOnHitExecuted);

    public void OnDone() => RunOnce(onDone, ref _isOnDoneExecuted);
}
