using Velto.Workshop;

namespace Velto.Tests;

/// <summary>Rules can change what battles come to without breaking any single promise. Here it shows.</summary>
public class BattleRecordsTests
{
    [Fact]
    public void BattlesComeToWhatTheyDid()
    {
        var differences = BattleRecords.Differences().ToList();
        if (differences.Count > 0)
            Assert.Fail(
                $"Battles come to something else now. If that is meant: ./velto battle --keep, and read in the difference what has changed.\n{string.Join('\n', differences)}"
            );
    }
}
