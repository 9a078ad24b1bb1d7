/*
 * Checks widgets that set a state before growth beside the one after it, and the layout that
 * stacks such blocks. A test gives a widget its values, turns the engine until the animation
 * should have reached a known point, and reads labels, colours or offsets from the scene. Check is
 * shared by the tests of DiffStatus rows.
 */
namespace Velto.Tests;

public class ComparisonTests : EngineTest
{
    /// <summary>
    /// Half of the way from 200 to 300 is 250, and from 200 to 150 it is 175. Without a difference
    /// or without a value before, the text stays empty.
    /// </summary>
    [Theory]
    // csharpier-ignore
    [InlineData(200, 300, 0.5f, "250", 1), InlineData(200, 150, 0.5f, "175", -1), InlineData(200, 200, 0.5f, "", 0), InlineData(null, 300, 1, "", 0)]
    public void TheValueAfterClimbsFromTheOneBefore(int? before, int after, float progress, string shown, int direction)
    {
        var row = Engine.SceneRoot.AddChild<DiffStatus>();
        if (before is { } known)
            row.SetStatus(known);
        row.SetAfterStatus(after, progress);
        Engine.TurnSeconds(0.5f);
        Check(row, shown, direction);
    }

    [Fact]
    public void RatesAreWholePercents()
    {
        var row = Engine.SceneRoot.AddChild<DiffStatus>();
        row.SetStatus(0.125);
        row.SetAfterStatus(0.15, 1);
        Engine.TurnSeconds(0.5f);
        // 0.125 is 12.5 percent and reads as 12%.
        Assert.Equal("12%", row.Object.Find("_before")!.Get<Label>()!.Text);
        Check(row, "15%", 1);
    }

    /// <summary>
    /// Direction gives the colour: above zero a gain, below zero a loss, and zero stays white. The
    /// label must also be fully visible by now.
    /// </summary>
    static void Check(DiffStatus row, string shown, int direction)
    {
        var after = row.Object.Find("_after")!.Get<Label>()!;
        Assert.Equal(
            (
                shown,
                direction switch
                {
                    > 0 => VeltoConfig.ATTENTION_ORANGE_TEXT_COLOR,
                    < 0 => VeltoConfig.MINUS_BLUE_TEXT_COLOR,
                    _ => Color.White,
                }
            ),
            (after.Text, after.Color)
        );
        Near(1, after.Object.Alpha);
    }

    [Fact]
    public void NewStarsPopUpOneAfterTheOther()
    {
        var row = Engine.SceneRoot.AddChild<LimitBreakStarAnimation>();
        // One star is there from before and two are new, so the second and third appear in turn
        // while the fourth stays dark.
        row.SetLimitBreakStarAnimation(1, 3);
        Engine.TurnSeconds(1);
        Assert.Equal("x...", Stars());
        row.ShowAnimation();
        Engine.TurnSeconds(0.3f);
        Assert.Equal("xO..", Stars());
        Engine.TurnSeconds(0.2f);
        Assert.Equal("xOO.", Stars());
        // Going from three stars down to two is refused with an error, which the test takes out
        // and compares.
        row.SetLimitBreakStarAnimation(3, 2);
        Assert.Equal("limitbreak count error", TakeError());

        // Writes the row as text: a dot for an invisible star, O for a white one and x for a
        // visible one of another colour.
        string Stars() =>
            string.Concat(
                row.Object.AllBelow<Image>()
                    .Where(static star => star.Sprite!.Name == "degree_on")
                    .Select(static star =>
                        star.Alpha == 0 ? '.'
                        : star.Color == Color.White ? 'O'
                        : 'x'
                    )
            );
    }

    [Fact]
    public void AStackGrowsWithItsBlocksFromTheInsideOut()
    {
        var stack = Place<StackLayout>();
        stack.paddingTop = 20;
        stack.paddingBottom = 30;
        stack.Object.Size = new(300, 5);
        StackLayout Block(SceneObject parent, float height)
        {
            var block = parent.AddChild<StackLayout>();
            block.Object.Size = new(300, height);
            block.marginTop = 10;
            block.marginBottom = 5;
            return block;
        }
        // The inner block makes this one 100 high. It starts at 20 + 10 = 30 and ends, with its
        // lower margin, at 135. The last block then starts at 145, ends at 200 with its margin,
        // and the bottom padding makes 230.
        var first = Block(stack.Object, 1);
        Block(first.Object, 85); // 100 with its margins
        // Switched off, it must take no room, neither for its height nor for its margins.
        Block(stack.Object, 700).Object.Active = false;
        var last = Block(stack.Object, 50);
        Assert.Same(stack, last.Root);
        // The update is started from the innermost knowledge of the root, and the blocks inside
        // must be measured before the stack can place what follows them.
        last.Root.UpdateLayout();
        Assert.Equal((-30, -145, 230), (first.Object.Offset.Y, last.Object.Offset.Y, stack.Object.Size.Y));
    }
}
