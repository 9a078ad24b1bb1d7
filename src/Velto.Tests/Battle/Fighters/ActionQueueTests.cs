using static Velto.BattleActionState;

namespace Velto.Tests;

public class ActionQueueTests : FieldTest
{
    InGameCharaActionController Queue => Me.Object.Get<InGameCharaActionController>()!;

    void Tap(int gear) => Me.RegisterChainSkillAction(Chain, default, gear, isQuick: false, Note($"sent {gear}"));

    [Fact]
    public void ATapIsAnsweredInItsFrameAndTheNextOnlyAfterTheBlowHasLanded()
    {
        Tap(0);
        Engine.Turn();
        Assert.Equal("attack1", MotionOf(Me));

        Engine.TurnSeconds(HitAt - 0.08f);
        Tap(1); // too early, and it restarts the wait between taps
        Engine.TurnSeconds(0.12f);
        Assert.True(Me.IsQuickable);
        Tap(1);
        Assert.Equal(["sent 0"], Course);

        Engine.TurnSeconds(InGameDefine.REPEAT_TAP_INTERVAL + 0.02f);
        Tap(2);
        Assert.Equal(["sent 0", "sent 2"], Course);
        Assert.Equal("attack2", MotionOf(Me));
    }

    [Fact]
    public void TwoTapsInOneFrameAreOne()
    {
        Tap(0);
        Tap(1);
        Engine.TurnSeconds(3);
        Assert.Equal(["sent 0"], Course);
    }

    [Fact]
    public void AGuardRefusesTapsAndGoesOnWhenItIsTakenUpBeforeItWasLeft()
    {
        Me.RegisterDefenseAction(Note("guard sent"), Note("guards"));
        Engine.Turn();
        Me.RegisterDefenseCancelAction(Note("end sent"), Note("ended"));
        Me.RegisterDefenseAction(Note("second guard sent"), Note("guards on"));
        Engine.TurnSeconds(1);
        Tap(0);
        Assert.False(Me.RegisterCharaChangeAction(isShow: false, isImmediate: true, Note("change sent"), null));
        Engine.TurnSeconds(1);

        Assert.Equal(["guard sent", "guards on", "guards", "ended"], Course);
        Assert.Equal("guard_loop", MotionOf(Me));
    }

    [Fact]
    public void WhatTheHandSaysIsSentAlthoughTheEndOfTheLastHoldStillWaitsToBeShown()
    {
        Tap(0);
        Engine.Turn();
        Me.RegisterSpRegeneEndAction(null);
        Me.RegisterSpRegeneStartAction(Note("start sent"));
        Me.RegisterSpRegeneEndAction(Note("end sent"));
        Engine.TurnSeconds(2);
        Assert.Equal(["sent 0", "start sent", "end sent"], Course);
    }

    [Fact]
    public void ClearingSendsEveryCommandAndEndsEveryPose()
    {
        Me.RegisterDefenseAction(null, null);
        Me.RegisterCrossWaitAction(isChild: false);
        Engine.TurnSeconds(0.5f);
        Queue.EnqueueAction(
            new InGameCharaSkillActionData(CHARGE_SKILL, Note("sent"), Note("played"), Note("complete")) { onHit = Note("hit") }
        );
        Queue.Clear();

        Assert.Equal(["sent", "played", "hit", "complete"], Course);
        Assert.False(Queue.IsDefenseState || Queue.IsCrossWaitstate);
    }

    [Fact]
    public void DroppingOnlyTellsOfTheEnds()
    {
        Queue.EnqueueAction(new(CHANGE_TARGET, Note("sent"), Note("played"), Note("complete"), 1));
        Me.ClearActionQueue();
        Engine.TurnSeconds(2);
        Assert.Equal(["complete"], Course);
    }

    [Fact]
    public void AStepThatFailsOrNeverEndsHoldsNobodyUp()
    {
        Queue.EnqueueAction(new(CHANGE_TARGET, null, static () => throw new InvalidOperationException("broken"), Note("first")));
        Queue.EnqueueAction(new(CHANGE_TARGET, null, null, Note("second"), 0));
        Engine.TurnSeconds(InGameDefine.ENQUEUE_ACTION_TIME_OUT - 0.1f);
        Assert.Empty(Course);
        Engine.TurnSeconds(0.2f);
        Assert.Equal(["first", "second"], Course);
        Assert.Contains("broken", TakeError());
    }

    [Fact]
    public void AFighterWhoStandsStillTakesNoMemory()
    {
        Tap(0);
        Engine.TurnSeconds(5);
        Assert.Equal(0, Allocated(() => Engine.Turn(30)));
    }
}
