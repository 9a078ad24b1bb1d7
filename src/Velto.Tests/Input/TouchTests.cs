/*
 * Drives the pointer by hand and checks which objects hear which events, and in what order. Area
 * puts up a 100 by 100 touchable square whose Ear writes each event down as a word, so a whole
 * gesture compares as one line of text. Pointer calls set up the input and Engine.Turn lets the
 * engine work it off, so the turns between the calls are part of each scenario. Other tests ask
 * Pointer.HitsAt directly, where the order of the answer is the order from top to bottom.
 */
namespace Velto.Tests;

public class TouchTests : EngineTest
{
    public class Ear : Component, IPress, IClick, IDrag, IHover
    {
        public readonly List<string> Heard = [];
        public string Text => string.Join(" ", Heard);

        public void OnPointerDown(PointerEvent e) => Heard.Add("down");

        public void OnPointerUp(PointerEvent e) => Heard.Add("up");

        public void OnPointerClick(PointerEvent e) => Heard.Add("click");

        public void OnDragBegin(PointerEvent e) => Heard.Add("begin");

        /// <summary>
        /// The distance is part of the word, rounded to a whole number, so that a test sees how
        /// much movement one event carried.
        /// </summary>
        public void OnDrag(PointerEvent e) => Heard.Add($"drag{e.Delta.X:0}");

        public void OnDragEnd(PointerEvent e) => Heard.Add("end");

        public void OnPointerEnter(PointerEvent e) => Heard.Add("in");

        public void OnPointerExit(PointerEvent e) => Heard.Add("out");
    }

    /// <summary>
    /// HitArea goes on beside the Ear to make the square touchable. An area made later lies over an
    /// earlier one on the same layer.
    /// </summary>
    static Ear Area(string name, Vector2 at, SceneObject? parent = null)
    {
        var area = new SceneObject(name, parent) { Size = new(100, 100), Offset = at };
        area.Add<HitArea>();
        return area.Add<Ear>();
    }

    /// <summary>
    /// The finger goes down in the middle of the square, whose edge is 50 away. At 15 it is still a
    /// tap and at 30 a drag; at 300 it has also left the square, so "out" comes before "up".
    /// </summary>
    [Theory]
    [InlineData(15, "in down up click out")] // a trembling finger still taps
    [InlineData(30, "in down begin drag30 up end out")]
    [InlineData(300, "in down begin drag300 out up end")]
    public void APressIsAClickUntilItBecomesADrag(float moved, string expected)
    {
        var ear = Area("a", default);
        Pointer.Press(default);
        Engine.Turn();
        // Two moves within one turn reach the listener as one drag: 15 and 15 are heard as drag30.
        Pointer.MoveTo(new(moved / 2, 0));
        Pointer.MoveTo(new(moved, 0));
        Engine.Turn();
        Pointer.Release(new(moved, 0));
        Engine.Turn();
        Assert.Equal(expected, ear.Text);
    }

    [Theory]
    [InlineData(false, "in down out up click")]
    [InlineData(true, "in down out up")] // something came over it
    public void WhatSlidesAwayUnderAFingerIsTappedAllTheSame(bool isCovered, string expected)
    {
        var ear = Area("a", default);
        Pointer.Press(default);
        Engine.Turn();
        // The finger stays where it is and the square moves 200 away, so "out" comes without any
        // pointer movement. The later "up" still goes to the square that was pressed.
        ear.Object.Offset = new(0, -200);
        // The cover lies over the square's new place, not under the finger; that alone is enough
        // to withhold the click.
        if (isCovered)
            Area("b", new(0, -200));
        Engine.Turn();
        Pointer.Release(default);
        Engine.Turn();
        Assert.Equal(expected, ear.Text);
    }

    [Fact]
    public void WhatIsOnTopGetsTheTapByCameraDepthClipAndTouchability()
    {
        var back = Area("back", default);
        var front = Area("front", default);
        Assert.Equal([front.Object, back.Object], Pointer.HitsAt(default));
        front.Object.Touchable = false;
        Assert.Equal([back.Object], Pointer.HitsAt(default));
        front.Object.Touchable = true;

        // Now the camera decides instead of the order of creation: the popup camera's depth of 70
        // lifts "back" over "front".
        back.Object.Layer = "Popup";
        front.Object.Layer = "Content";
        var content = Place<Camera>();
        var popup = Place<Camera>();
        content.Layers.Add("Content");
        popup.Layers.Add("Popup");
        popup.Depth = 70;
        Assert.Equal([back.Object, front.Object], Pointer.HitsAt(default));

        // The window is 20 high around 40, so it shows only the strip from 30 to 50: "back" is hit
        // at 45 but not at 0. Inverted, the clip hides the strip and leaves the rest, so 0 hits
        // again.
        var window = new SceneObject("window")
        {
            Size = new(100, 20),
            Offset = new(0, 40),
            Layer = "Popup",
        };
        window.Add<Clip>();
        back.Object.MoveUnder(window);
        Assert.Equal([front.Object], Pointer.HitsAt(default));
        Assert.Equal([back.Object, front.Object], Pointer.HitsAt(new(0, 45)));
        window.Get<Clip>()!.Inverted = true;
        Assert.Equal([back.Object, front.Object], Pointer.HitsAt(default));
    }

    [Fact]
    public void AFigureIsHitWhereItsBodyIs()
    {
        var camera = Place<Camera>();
        camera.FieldOfView = 42;
        camera.Object.Position = new(0, 1, -8);
        var figure = new SceneObject("hero") { Position = new(1, 0, 0) };
        figure.Add<Capsule>();
        new SceneObject("mesh", figure).Add<Model>();
        // The body's middle is projected to canvas coordinates first, because HitsAt takes a
        // canvas point. The hit names the figure that carries the Capsule, not its mesh child.
        var middle = camera.ToCanvas(new(1, 0.8f, 0));
        Assert.Equal([figure], Pointer.HitsAt(new(middle.X, middle.Y)));
        Assert.Empty(Pointer.HitsAt(new(middle.X + 120, middle.Y)));
        Assert.Empty(Pointer.HitsAt(new(middle.X, middle.Y + 300)));
    }

    [Fact]
    public void TheWheelPlaysTwoFingersWhereNobodyScrolls()
    {
        var ear = Area("map", default);
        // One notch of the wheel puts two fingers down 230 apart. They drag 15 each in opposite
        // directions and are lifted again within half a second.
        Pointer.Turn(default, 1);
        Engine.Turn();
        Assert.Equal(2, Pointer.Down.Count);
        Assert.Equal(230, Vector2.Distance(Pointer.Down[0].Position, Pointer.Down[1].Position), 0.1f);
        Engine.TurnSeconds(0.5f);
        Assert.Empty(Pointer.Down);
        Assert.Equal(
            "down begin down begin drag-15 drag15 up end up end",
            string.Join(" ", ear.Heard.Where(static heard => heard is not ("in" or "out")))
        );
    }

    [Fact]
    public void TheBackKeyAsksTheLastOneFirst()
    {
        var asked = new List<string>();
        Pointer.Back += () =>
        {
            asked.Add("screen");
            return true;
        };
        // Added last, so asked first. One name is in the list by then, so it answers false and the
        // question passes on to the screen, whose true settles it.
        Pointer.Back += () =>
        {
            asked.Add("popup");
            return asked.Count > 1;
        };
        Pointer.PressBack();
        Engine.Turn();
        Assert.Equal(["popup", "screen"], asked);
    }
}
