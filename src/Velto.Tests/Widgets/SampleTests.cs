using Velto.Workshop;

namespace Velto.Tests;

public class SampleTests : EngineTest
{
    public static IEnumerable<object[]> All =>
        ScreenStage
            .All()
            .Where(static one => !IsWorkshop(one.Name) && !SheetTests.Classes.Any(type => type.Name == one.Name))
            .SelectMany(static one => one.Samples.Select(sample => new object[] { one.Name, sample }));

    // Those show models, which would have to be made first.
    static bool IsWorkshop(string name) => typeof(ScreenStage).Assembly.GetType($"{typeof(ScreenStage).Namespace}.{name}") is not null;

    /// <summary>Stands for every screen that has a sample, as the sheet does for widgets: nothing that it shows complains, also while it moves and when it goes.</summary>
    [Theory, MemberData(nameof(All))]
    public void EachCanBeShown(string name, string sample)
    {
        var shown = ScreenStage.Open(name, sample).Shown;
        Engine.TurnSeconds(1);
        if (shown.Live is not null)
            shown.Object.Destroy();
        Engine.Turn();
    }
}
