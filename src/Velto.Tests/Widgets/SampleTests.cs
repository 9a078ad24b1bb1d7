using Velto.Workshop;

namespace Velto.Tests;

public class SampleTests : EngineTest
{
    public static IEnumerable<object[]> All => ScreenStage.All().Where(static one => !IsWorkshop(one.Name)).SelectMany(static one => one.Samples.Select(sample => new object[] { one.Name, sample }));

    // Those show models, which would have to be made first.
    static bool IsWorkshop(string name) => typeof(ScreenStage).Assembly.GetType($"{typeof(ScreenStage).Namespace}.{name}") is not null;

    /// <summary>Stands for every widget and screen that has a sample: nothing that it shows complains, also while it moves and when it goes.</summary>
    [Theory, MemberData(nameof(All))]
    public void EachCanBeShown(string name, string sample)
    {
        var shown = ScreenStage.Open(name, sample).Shown;
        Engine.TurnSeconds(1);
        if (shown.Live is not null) shown.Object.Destroy();
        Engine.Turn();
    }
}
