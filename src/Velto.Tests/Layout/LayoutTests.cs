/*
 * Checks that a layout creates, places and fills the fields of a component, that rows keep their
 * order as children change, and that mistakes are reported with their place. Show puts a component
 * under the engine's root, which builds its layout, and the tests then read its fields. The
 * mistakes need no component on screen: Layouts.Check reads a layout from text and returns its
 * faults.
 */
namespace Velto.Tests;

public class LayoutTests : EngineTest
{
    /// <summary>
    /// The full name is needed because plain Engine means the test's own engine in here, which a
    /// static method cannot reach.
    /// </summary>
    static T Show<T>()
        where T : Component => Velto.Engine.Current.Root.AddChild<T>();

    [Fact]
    public void AFilePlacesAndFillsWhatItNames()
    {
        var made = Show<LayoutSample>();
        Assert.Equal(new Vector2(1080, 1920), made.Object.Size);
        Assert.Equal(
            (new Vector2(30, -133), new Vector2(600, 80), Anchor.TopLeft),
            (made._title.Object.Offset, made._title.Object.Size, made._title.Object.Anchor)
        );
        Assert.Equal(
            ("Quests", 44f, TextFace.Heavy, Alignment.Right),
            (made._title.Text, made._title.Style.Size, made._title.Style.Face, made._title.Align)
        );
        // Of the 1920 in height 513 stay free, and the shift of 43.5 splits them into 300 on one
        // side and 213 on the other.
        Assert.Equal((new Vector2(1080, 1407), new Vector3(0, 43.5f, 0)), (made._body.Size, made._body.Position));
        Assert.Equal([-40f, 0, 40], made._stars.Select(static star => star.Object.Position.X));
        Assert.Equal(40, made.StarAtWake.X);
        Assert.Equal((3, new Edges(10, 10, 10, 10)), (made._list.Columns, made._list.Padding));
        Assert.Equal("Start", made._start.Object.AllBelow<Label>().Single().Text);
        Assert.Equal((new Vector2(240, 132), "badge"), (made._inner.Object.Size, made._inner.Object.Children[^1].Name));
        Assert.Equal((new Vector2(400, 90), 0.5f, null), (made._cellTemplate.Size, made._speed, made._nothing));
        Assert.Equal(new Vector2(400, 90), made._cellTemplate.Create(made._body).Object.Size);
    }

    [Fact]
    public void ARowPlacesOnceAndAgainWhenAChildChangesButNotWhatATweenMoves()
    {
        var made = Show<LayoutSample>();
        // Left edges of the visible children, since a position is the middle of a child. They are
        // read anew at each call.
        float[] Left() =>
            [.. made._row.Children.Where(static child => child.Active).Select(static child => child.Position.X - child.Size.X / 2)];
        // The children are 100, 200 and 60 wide with gaps of 10, and the row is centred. The first
        // two take 310, so they start at -155 and at -155 + 110 = -45.
        Assert.Equal([-155f, -45], Left());
        // A shift by hand lasts while no child changes, even over several turns.
        made._row.Children[0].Offset += new Vector2(7, 0);
        Engine.Turn(3);
        Assert.Equal(-148, Left()[0]);
        // A third child makes the row 380 wide, so everything is placed again from -190, and the
        // shift by 7 is gone.
        made._late.Active = true;
        Engine.Turn();
        Assert.Equal([-190f, -80, 130], Left());
        made._late.MoveXTo(500, 1);
        // Without the middle child 170 remain, which gives -85 and 25. The row places the first
        // child at once, but leaves the other to its tween.
        made._row.Children[1].Active = false;
        Engine.Turn();
        Assert.Equal(-85, Left()[0]);
        Assert.NotEqual(25, Left()[1]);
        // The tween of one second is over, and the row takes the child back to 25 instead of
        // leaving it at 500.
        Engine.TurnSeconds(1.1f);
        Assert.Equal(25, Left()[1]);
    }

    [Fact]
    public void AClassWithoutAFileIsDrawnFromItsFieldsInTheFrameOfTheClassAbove()
    {
        var made = Show<LayoutDerived>();
        Assert.Equal(("Quests", "Reset"), (made._title.Text, made._resetButton.Object.AllBelow<Label>().Single().Text));
        var clicks = 0;
        made._resetButton.Clicked += () => clicks++;
        Pointer.Tap(made._resetButton.Object);
        Engine.Turn();
        Assert.Equal(1, clicks);
        // An empty container has no size. It then grows around its child as scaled: 200 by 120 at
        // half scale makes 100 by 60.
        Assert.Equal(default, made._rewardContainer.Size);
        new SceneObject("reward", made._rewardContainer) { Size = new(200, 120), Scale = new(0.5f) };
        Engine.Turn();
        Assert.Equal(new Vector2(100, 60), made._rewardContainer.Size);
    }

    [Theory]
    [InlineData("_titel text", "no field '_titel' in LayoutSample; nearest: '_title'")]
    [InlineData("_title text colour=#FFF", "'colour' is neither a word of layouts nor a member of Label; nearest: 'color'")]
    [InlineData("_title text color=#GGGGGG", "'#GGGGGG' is no colour: #RRGGBB or #RRGGBBAA")]
    [InlineData("_title text tl(4) 10x10", "'tl(4)': an offset has two numbers, such as tl(-20,40)")]
    [InlineData("_title text \"open", "the quoted text has no end")]
    [InlineData("_inner use:LayoutCell", "'_inner' holds a LayoutInner, not a LayoutCell")]
    [InlineData("_speed image", "'_speed' is a Single: write '_speed = value'")]
    [InlineData("_late box\n    -x row\n      -y box c", "'c' has no effect here: the row, column or grid places '-y'")]
    public void AMistakeNamesItsPlaceAndTheRemedy(string line, string expected)
    {
        var faults = Layouts.Check(typeof(LayoutSample), "view LayoutSample fill\n  " + line);
        Assert.Equal($"LayoutSample.ui({line.Count(static c => c == '\n') + 2}): error: {expected}", Assert.Single(faults).ToString());
    }
}
