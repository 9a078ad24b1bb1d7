using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Opens every sample of the workshop, as ./velto screen does; an error in the log fails it.</summary>
public class SampleTests : EngineTest
{
    public static IEnumerable<object[]> All() => from one in ScreenStage.All() from sample in one.Samples select new object[] { one.Name, sample };

    [Theory, MemberData(nameof(All))]
    public void EverySampleOpens(string name, string sample) => ScreenStage.Open(name, sample).Run(1);
}
