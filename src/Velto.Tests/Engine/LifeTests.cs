namespace Velto.Tests;

public class Traced : Component
{
    public readonly List<string> Seen = [];
    public int Frames;

    [Scene]
    TracedPart _part;

    protected override void OnWake() => Seen.Add(_part.IsAwake ? "wake after its part" : "wake too early");

    protected override void OnEnabled()
    {
        Seen.Add("on");
        Run(Held());
    }

    protected override void OnFirstFrame() => Seen.Add("start");

    protected override void OnFrame()
    {
        if (Frames++ == 0)
            Seen.Add("frame");
    }

    protected override void OnDisabled() => Seen.Add("off");

    protected override void OnDestroyed() => Seen.Add("gone");

    async Routine Held()
    {
        try
        {
            await Wait.Until(() => false);
        }
        finally
        {
            Seen.Add("cleanup");
        }
    }
}

public class TracedPart : Component
{
    public bool IsAwake;

    protected override void OnWake() => IsAwake = true;
}

public class Faulty : Component
{
    protected override void OnFrame() => throw new InvalidOperationException("on purpose");
}

public class LifeTests : EngineTest
{
    [Fact]
    public void HooksComeInOrderAndFramesStartInTheNextFrame()
    {
        var traced = Engine.Root.AddChild<Traced>();
        Assert.Equal(["wake after its part", "on"], traced.Seen);
        Engine.Turn();
        Assert.Equal(["start", "frame"], traced.Seen[2..]);
        traced.Object.Destroy();
        Assert.Equal(4, traced.Seen.Count);
        Engine.Turn();
        Assert.Equal(["cleanup", "off", "gone"], traced.Seen[4..]);
    }

    [Fact]
    public void ADestroyedThingEqualsNullIsInertAndEndsItsSubscriptions()
    {
        var thing = new SceneObject("a");
        var label = thing.Add<Label>();
        var ended = 0;
        Disposable.Create(() => ended++).EndWith(label);
        thing.Destroy();
        Assert.True(thing != null && ended == 0);
        Engine.Turn();
        Assert.True(thing == null && label == null && ended == 1);
        Assert.True(thing!.AddChild<Traced>() == null);
        label!.Text = "late answer";
        Assert.Null(label.Live);
    }

    [Fact]
    public void SwitchedOffAndOnAgainItStillGetsOneFrame()
    {
        var traced = Engine.Root.AddChild<Traced>();
        Engine.Turn();
        traced.Enabled = false;
        traced.Enabled = true;
        Engine.Turn();
        Assert.Equal(2, traced.Frames);
    }

    [Fact]
    public void AFaultyHookIsLoggedAndTheOthersGoOn()
    {
        Place<Faulty>();
        var traced = Engine.Root.AddChild<Traced>();
        Engine.Turn();
        Assert.Equal(1, traced.Frames);
        Assert.Contains("Faulty on 'Faulty'", TakeError());
    }

    [Fact]
    public void AnchorsSizesAndPivotsFollowTheParent()
    {
        var panel = new SceneObject("panel") { Size = new(400, 200) };
        var corner = new SceneObject("x", panel)
        {
            Anchor = Anchor.TopRight,
            Pivot = new(1, 1),
            Size = new(60, 60),
            Offset = new(-10, -10),
        };
        var bar = new SceneObject("bar", panel) { Anchor = Anchor.TopEdge, Size = new(380, 40) };
        Assert.Equal(new(190, 90, 0), corner.Position);
        panel.Size = new(600, 300);
        Assert.Equal((new(290, 140, 0), new Vector2(580, 40)), (corner.Position, bar.Size));
        corner.Position = new(0, 0, 5);
        Assert.Equal(new(-300, -150), corner.Offset);
    }

    [Fact]
    public void OtherThreadsHaveNoPartInTheSceneButMayHaveAnEngineOfTheirOwn()
    {
        var text = "";
        var frames = 0L;
        var thread = new Thread(() =>
        {
            text = Assert.Throws<InvalidOperationException>(() => new SceneObject("x")).Message;
            using var own = new Engine();
            own.Turn(7);
            frames = Clock.Frame;
        });
        thread.Start();
        thread.Join();
        Assert.Contains("Workers.Run", text);
        Assert.Equal((7, 0), (frames, Clock.Frame));
    }

    [Fact]
    public void AnIdleFrameAllocatesNothing()
    {
        var parent = new SceneObject("parent");
        for (var i = 0; i < 200; i++)
        {
            var child = new SceneObject("child", parent);
            child.Add<Image>();
            child.MoveTo(new Vector2(500, 0), 1000);
            child.AddChild<Traced>();
        }
        new Sequence().Then(parent.FadeTo(0, 1)).Then(parent.FadeTo(1, 1)).Repeat(back: true);
        Engine.Root.AddChild<TableView>().Show(new int[20], static (TracedCell _, int _) => { });
        var host = Place<TracedPart>();
        host.Run(Loop());
        Engine.Turn(150);
        Assert.Equal(0, Allocated(() => Engine.Turn(100)));

        static async Routine Loop()
        {
            while (true)
            {
                await Wait.Frame;
                await Wait.Seconds(0.1f);
            }
        }
    }
}

public class TracedCell : TableCell;
