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
            if (wish == "hidden")
                motions.Object.Active = false;
            motions.PlayCharaAnimation(wish, 0);
            Engine.TurnSeconds(1);
            motions.Object.Active = true;
        }
        Engine.TurnSeconds(1);
        Assert.Equal(expected, string.Concat(animator.Line.Select(static motion => motion.Name["mot_enem001_".Length..])));
    }
}
