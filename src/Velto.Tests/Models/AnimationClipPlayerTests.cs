/*
 * Checks which motion a character ends up in after a series of wishes, and that it blends between
 * poses instead of jumping. The controller gets its motions in Init and is then asked for them by
 * key, the part of the name behind "mot_enem001_". Time passes only through the engine's turns, so
 * each wish is followed by enough of them to play out or to be cut short on purpose.
 */
namespace Velto.Tests;

public class AnimationClipPlayerTests : EngineTest
{
    /// <summary>Each wish is played, then a second passes; every motion lasts 0.6.</summary>
    [Theory]
    [InlineData("attack1", "idle_loop")]
    [InlineData("talk_ready", "talk_loop")]
    [InlineData("talk_ready end", "idle_loop")]
    [InlineData("sit_ready", "idle_loop")]
    [InlineData("run_loop attack1", "run_loop")]
    [InlineData("talk_ready attack1", "talk_loop")]
    [InlineData("run_loop attack1 end", "idle_loop")]
    [InlineData("dead attack1 unknown", "")]
    [InlineData("run_loop hidden", "idle_loop")]
    public void AfterItsMotionsACharacterIsLeftIn(string wishes, string expected)
    {
        var motions = Place<CharaAnimationController>();
        var animator = motions.Object.Add<Animator>();
        motions.Init(
            animator,
            [
                .. "idle_loop attack1 run_loop talk_ready talk_loop talk_end sit_ready sit_loop dead"
                    .Split(' ')
                    .Select(static key => new Motion
                    {
                        Name = $"mot_enem001_{key}",
                        Length = 0.6f,
                        Loops = key.EndsWith("_loop"),
                    }),
            ],
            IdleType.IDLE
        );
        foreach (var wish in wishes.Split(' '))
        {
            // The wish is made while the object is inactive and names no motion. Shown again, the
            // character stands idle and has forgotten its run.
            if (wish == "hidden")
                motions.Object.Active = false;
            motions.PlayCharaAnimation(wish, 0);
            Engine.TurnSeconds(1);
            motions.Object.Active = true;
        }
        Engine.TurnSeconds(1);
        // Names are joined without a gap, so a second motion still in the line would fail the
        // test, and an empty line gives "".
        Assert.Equal(expected, string.Concat(animator.Line.Select(static motion => motion.Name["mot_enem001_".Length..])));
    }

    /// <summary>Standing, the hand is a metre higher than in the two others.</summary>
    [Theory]
    [InlineData("glad"), InlineData("glad end"), InlineData("sit_loop glad end")]
    public void NobodyJumpsFromOnePoseIntoAnother(string wishes)
    {
        var motions = Place<CharaAnimationController>();
        var hand = new SceneObject("Hand", motions.Object);
        motions.Init(motions.Object.Add<Animator>(), [Held("idle_loop", 1), Held("glad", 0), Held("sit_loop", 0)], IdleType.IDLE);
        // Lets the hand reach its standing height first, so that the way there is not measured as
        // a jump.
        Engine.Turn();
        var steepest = 0f;
        foreach (var wish in wishes.Split(' '))
        {
            motions.PlayCharaAnimation(wish, 0.1f);
            Watch(0.3f);
        }
        Watch(1);
        Assert.Equal(1, hand.Position.Y);
        // The poses are 1 apart, so a hard cut would show as a step of 1 in one turn. The lower
        // bound makes sure that the hand moved at all.
        Assert.InRange(steepest, 0.1f, 0.3f);

        void Watch(float seconds)
        {
            // Counts down by the clock's own step, so the number of turns follows from the seconds
            // asked for.
            for (var left = seconds; left > 0; left -= Clock.Delta)
            {
                var before = hand.Position.Y;
                Engine.Turn();
                steepest = MathF.Max(steepest, MathF.Abs(hand.Position.Y - before));
            }
        }
    }

    /// <summary>
    /// A motion that keeps the hand at one height throughout. It is written to a bundle and read
    /// back, so the test plays it as a loaded one.
    /// </summary>
    static Motion Held(string key, float height)
    {
        var name = $"mot_enem001_{key}";
        var file = MotionFile.Write(0.6f, 30, key.EndsWith("_loop"), [], [new("Hand", [], [new(0, height, 0)])]);
        return Bundle.Read(new BundleWriter().Motion(name, file).ToArray(), name).Get<Motion>(name)!;
    }
}
