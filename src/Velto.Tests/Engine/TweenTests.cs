namespace Velto.Tests;

public class TweenTests : EngineTest
{
    readonly SceneObject _thing;
    readonly List<string> _seen = [];

    public TweenTests() => _thing = new("thing");

    [Fact]
    public void ASequenceRunsInOrderAndFinishesWithItsCalls()
    {
        var sequence = new Sequence()
            .Then(_thing.MoveTo(new Vector2(100, 0), 0.5f, Ease.Linear))
            .With(_thing.FadeTo(0, 0.25f))
            .Then(() => _seen.Add("there"))
            .Pause(0.1f)
            .Then(() => _seen.Add("end"))
            .OnDone(() => _seen.Add("done"));
        Engine.TurnSeconds(0.25f);
        Near(50, _thing.Offset.X);
        Near(0, _thing.Alpha);
        sequence.Finish();
        Assert.Equal(["there", "end", "done"], _seen);
        Near(100, _thing.Offset.X);
    }

    [Fact]
    public void TweensAreHeldAndStoppedByTheirTargetAlsoInsideASequence()
    {
        var swing = _thing.MoveXTo(100, 0.1f, Ease.Linear).Repeat(back: true);
        new Sequence().Pause(0.1f).Then(_thing.FadeTo(0, 0.1f, Ease.Linear)).Then(() => _seen.Add("end"));
        Engine.TurnSeconds(0.15f);
        Tween.Pause(_thing);
        Engine.Turn(5);
        Near(50, _thing.Offset.X);
        Near(0.5f, _thing.Alpha);
        Tween.Pause(_thing, false);
        Engine.Turn(3);
        Near(0, _thing.Alpha);
        Assert.Equal(["end"], _seen);
        Tween.Stop(_thing);
        Assert.False(swing.IsRunning || Tween.Runs(_thing));
    }

    [Fact]
    public void ARepeatedSequenceMakesItsCallsInEachPassAndBeginsFromTheStart()
    {
        new Sequence().Then(_thing.MoveXTo(100, 0.05f, Ease.Linear)).Then(() => _seen.Add($"{_thing.Offset.X}")).Repeat(3);
        Engine.Turn(5);
        Near(66.67f, _thing.Offset.X);
        Engine.TurnSeconds(0.5f);
        Assert.Equal(["100", "100", "100"], _seen);
    }

    [Fact]
    public void BackAndForthTheValuesFollowTheTimeLine()
    {
        new Sequence()
            .Then(_thing.FadeTo(0, 0.1f, Ease.Linear))
            .Then(_thing.FadeTo(1, 0.1f, Ease.Linear).OnDone(() => _seen.Add("done")))
            .Repeat(2, back: true);
        foreach (var expected in new[] { 0.5f, 0, 0.5f, 1, 0.5f, 0, 0.5f, 1 })
        {
            Engine.Turn(3);
            Near(expected, _thing.Alpha);
        }
        Assert.Equal(["done"], _seen);
    }

    [Fact]
    public void ADestroyedTargetEndsItSilently()
    {
        _thing.ScaleTo(2, 1).OnDone(() => _seen.Add("never"));
        _thing.Destroy();
        Engine.TurnSeconds(1.1f);
        Assert.Empty(_seen);
    }

    // csharpier-ignore
    public static TheoryData<string, Func<SceneObject, Tween>> Swings => new()
    {
        { "shake", thing => thing.Shake(0.5f, new(20, 20, 0)) },
        { "punch", thing => thing.Punch(new(20, 0, 0), 0.5f) },
        { "shake turn", thing => thing.ShakeTurn(0.5f, new(0, 0, 20)) },
        { "punch scale", thing => thing.PunchScale(new(0.5f), 0.5f) },
    };

    [Theory, MemberData(nameof(Swings))]
    public void WhatSwingsMovesAndComesToRestWhereItWas(string what, Func<SceneObject, Tween> start)
    {
        _thing.Position = new(7, 8, 9);
        var rest = (_thing.Position, _thing.Rotation, _thing.Scale);
        var tween = start(_thing);
        Engine.TurnSeconds(0.05f);
        Assert.True(rest != (_thing.Position, _thing.Rotation, _thing.Scale), what);
        Engine.TurnSeconds(0.5f);
        Assert.False(tween.IsRunning);
        Assert.Equal(rest, (_thing.Position, _thing.Rotation, _thing.Scale));
    }

    [Fact]
    public void ASkippedTimelineReachesItsEndWithoutTheCallsOnTheWay()
    {
        var calls = new List<string>();
        var value = 0f;
        var animator = _thing.Add<Animator>();
        animator.Name("show", Show, next: "rest");
        animator.Name("rest", static () => new Sequence().Pause(9));
        animator.Play("show");
        Engine.TurnSeconds(0.2f);
        animator.SkipToEnd();
        Assert.Equal((5f, 1f), (value, animator.Progress));
        Engine.Turn();
        Assert.Equal(["early", "done"], calls);
        Assert.Equal("rest", animator.State);

        Tween Show() =>
            new Sequence()
                .At(0.1f, () => calls.Add("early"))
                .At(1, Tween.Value(0, 5, 1, now => value = now).OnDone(() => calls.Add("inner")))
                .Then(new Sequence().At(1, () => calls.Add("nested")))
                .Then(() => calls.Add("late"))
                .OnDone(() => calls.Add("done"));
    }

    [Fact]
    public void APathGoesThroughItsPointsAtAnEvenSpeed()
    {
        _thing.FollowPath([new(100, 0, 0), new(100, 300, 0)], 1, lookAhead: true);
        var longest = 0f;
        var nearest = 1000f;
        var last = _thing.Position;
        for (var i = 0; i < 60; i++)
        {
            Engine.Turn();
            longest = Math.Max(longest, Vector3.Distance(last, _thing.Position));
            nearest = Math.Min(nearest, Vector3.Distance(new(100, 0, 0), _thing.Position));
            last = _thing.Position;
        }
        Assert.Equal(new(100, 300, 0), last);
        Assert.InRange(nearest, 0, 4);
        Assert.InRange(longest, 5, 8); // 400 pixels and a little more in 60 frames
        Assert.InRange(Vector3.Transform(Vector3.UnitZ, _thing.Rotation).Y, 0.9f, 1.01f);
    }
}
