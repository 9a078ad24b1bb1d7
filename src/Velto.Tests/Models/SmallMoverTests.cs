/*
 * Runs each helper component alone in an engine and compares its state after a known time or
 * number of frames. Nothing is delivered here; motions and bodies are built in the tests.
 */
using System.Numerics;

namespace Velto.Tests;

/// <summary>The small components that turn, slide and size things for others.</summary>
public class SmallMoverTests : EngineTest
{
    [Fact]
    public void ATapSendsAShowOnOnceAndOnlyWhileItMayBeSkipped()
    {
        var show = Engine.Root.AddChild<AnimationController>();
        var plays = 0;
        // The counter sits inside the sequence named Next, so it rises only when a tap really
        // starts that sequence.
        show.Object.GetOrAdd<Animator>().Name("Next", () => new Sequence().Then(() => plays++));
        show.ActivateSkipButton();
        Tap();
        show.DeactivateSkipButton();
        Tap();
        Assert.Equal(1, plays);

        void Tap() => new ScriptedPlayer(Engine).PressAt(new(400, -800));
    }

    [Fact]
    public void PagesSlideToTheirPlacesAndSaySo()
    {
        var anchored = Place<UIAnchor>();
        var free = new SceneObject("page");
        var arrived = 0;
        AnimationSlideUtility.SlideSubContentSequence(anchored, new(-1, 0), () => arrived++);
        AnimationSlideUtility.SlideSubContent(free, new(0, 200, 0), () => arrived++);
        Engine.TurnSeconds(0.2f);
        Assert.Equal(0, arrived);
        Engine.TurnSeconds(0.2f);
        // Both slides are still under way at 0.2 seconds and done by 0.4. An offset of -1 moves
        // the anchored page by a whole width, to -1080, while the free one takes its 200 as given.
        Assert.Equal((2, -1080, 200), (arrived, anchored.Object.Position.X, free.Position.Y));
    }

    [Fact]
    public void ASpinGoesOnWithEveryFrame()
    {
        var spin = Place<SpriteRotation>();
        spin.RotationSpeed = new(0, 0, 6);
        Engine.Turn(30);
        // Thirty frames at 6 degrees make half a turn, so the X axis points backwards.
        Near(-1, Vector3.Transform(Vector3.UnitX, spin.Object.Rotation).X);
    }

    [Theory]
    [InlineData(0.3f, 1.6f, 1), InlineData(0.5f, 2.31f, 2), InlineData(2, 5, 3)]
    public void EffectsGrowWithABodyWithinBounds(float radius, float height, float scale)
    {
        var body = Place<Capsule>();
        var effects = Place<EffectScale>();
        body.Radius = radius;
        body.Height = height;
        effects.Set(body);
        Near(scale, effects.Get());
    }

    [Fact]
    public void AnEffectPlaysItsMotionToTheEnd()
    {
        var effect = Place<EffectAnimation>();
        var marks = new List<string>();
        effect.PlayAnimation(null);
        effect.PlayAnimation(new() { Length = 0.5f, Marks = [(0.4f, "landed")] });
        // Listening after the start is early enough, as marks are passed only when the engine
        // turns. One second covers the half-second motion twice, so a single mark also proves that
        // it does not repeat.
        effect.Object.Get<Animator>()!.Marked += marks.Add;
        Engine.TurnSeconds(1);
        Assert.Equal(["landed"], marks);
    }
}
