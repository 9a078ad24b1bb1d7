using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Opens every sample of the workshop, as ./velto screen does; an error in the log fails it.</summary>
public class SampleTests
{
    public static IEnumerable<object[]> All() => from one in ScreenStage.All() from sample in one.Samples select new object[] { one.Name, sample };

    [Theory, MemberData(nameof(All))]
    public void EverySampleOpens(string name, string sample)
    {
        var (thread, errors) = (Environment.CurrentManagedThreadId, new List<string>());
        Log.Written += Hear;
        using (new Engine()) ScreenStage.Open(name, sample).Run(1);
        Log.Written -= Hear;
        Assert.Empty(errors);

        void Hear(LogLevel level, string text)
        {
            // Pictures come from the game's services, which a screen alone does without.
            if (level == LogLevel.Error && Environment.CurrentManagedThreadId == thread && !text.Contains("LoadError")) errors.Add(text);
        }
    }
}
