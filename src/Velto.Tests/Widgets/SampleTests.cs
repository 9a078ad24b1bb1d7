using Velto.Workshop;

namespace Velto.Tests;

public class SampleTests
{
    public static IEnumerable<object[]> All => ScreenStage.All().SelectMany(static one => one.Samples.Select(sample => new object[] { one.Name, sample }));

    /// <summary>Stands for every widget and screen that has a sample: nothing that it shows complains, also while it moves and when it goes.</summary>
    [Theory, MemberData(nameof(All))]
    public void EachCanBeShown(string name, string sample)
    {
        var (thread, errors) = (Environment.CurrentManagedThreadId, new List<string>());
        Log.Written += Hear;
        try
        {
            using var engine = new Engine();
            var shown = ScreenStage.Open(name, sample).Shown;
            engine.TurnSeconds(1);
            if (shown.Live is not null) shown.Object.Destroy();
            engine.Turn();
        }
        finally { Log.Written -= Hear; }
        Assert.Empty(errors);

        void Hear(LogLevel level, string text)
        {
            // Pictures come from the game's services, which a screen alone does without.
            if (level == LogLevel.Error && Environment.CurrentManagedThreadId == thread && !text.Contains("LoadError")) errors.Add(text);
        }
    }
}
