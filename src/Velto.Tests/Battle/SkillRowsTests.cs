using Velto.Workshop;

namespace Velto.Tests;

/// <summary>A skill whose rows and rules are right can still do nothing, and no player would ever find out why.</summary>
public class SkillRowsTests
{
    const int Seed = 3;

    [Fact]
    public void EverySkillChangesSomethingForThoseWhomItNames()
    {
        if (SkillsWay.Idle(Seed) is { Count: > 0 } idle)
            Assert.Fail($"{idle.Count} effects are too weak to be noticed:\n{string.Join('\n', idle)}");
    }

    [Fact]
    public void NoSkillIsWorthlessInAHuntOrWinsItAlone() => Assert.Empty(new HuntWay().Measure(Seed).Where(static figure => !figure.Holds));
}
