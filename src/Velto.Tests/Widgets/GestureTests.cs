namespace Velto.Tests;

public class SeenGestures : GestureExtensions
{
    public readonly List<string> Heard = [];

    protected override void OnSwipe(SwipePointerEventData data) => Heard.Add($"{data.SwipeDirection}");

    protected override void OnPinch(TwoPointerEventData data) =>
        Heard.Add($"pinch {data.TwoPointerDistance / data.InitialTwoPointerDistance:0.0}");

    protected override void OnTwoFingerDrag(TwoPointerEventData data) { }

    protected override void OnTwist(TwoPointerEventData data) { }
}

public class GestureTests : EngineTest
{
    [Theory]
    [InlineData(200, 0, "Right", VeltoFlick.FlickDirection.Left), InlineData(-200, 40, "Left", VeltoFlick.FlickDirection.Right)]
    [InlineData(0, 200, "Up", VeltoFlick.FlickDirection.Up), InlineData(30, -200, "Down", VeltoFlick.FlickDirection.Down)]
    public void ASwipeHasItsDirectionAndIsOneFlick(float x, float y, string direction, VeltoFlick.FlickDirection flick)
    {
        var gestures = Sheet<SeenGestures>();
        var flicks = new List<VeltoFlick.FlickDirection>();
        gestures.Object.Add<VeltoFlick>().onFlick += flicks.Add;
        Pointer.Press(default);
        Engine.Turn();
        for (var i = 1; i <= 4; i++)
        {
            Pointer.MoveTo(new Vector2(x, y) * i / 4);
            Engine.Turn();
        }
        Pointer.Release(new(x, y));
        Engine.Turn();
        Assert.Equal([direction], gestures.Heard);
        Assert.Equal([flick], flicks);
    }

    [Fact]
    public void TwoFingersPinch()
    {
        var gestures = Sheet<SeenGestures>();
        Pointer.Press(new(-50, 0));
        Pointer.Press(new(50, 0), 1);
        Engine.Turn();
        Pointer.MoveTo(new(150, 0), 1);
        Engine.Turn();
        Pointer.Release(new(150, 0), 1);
        Pointer.Release(new(-50, 0));
        Engine.Turn();
        Assert.Equal("pinch 2.0", gestures.Heard[^1]);
    }

    static T Sheet<T>()
        where T : Component, new()
    {
        var sheet = Place<T>();
        sheet.Object.Size = new(1000, 1000);
        sheet.Object.Add<HitArea>();
        return sheet;
    }
}
