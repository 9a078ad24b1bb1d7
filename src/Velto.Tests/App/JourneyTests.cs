using Velto.Content;

namespace Velto.Tests;

/// <summary>The journeys of the project are played without pictures, so that none falls behind the game.</summary>
public class JourneyTests
{
    static TheoryData<string> Names(bool fillDisk) =>
        [
            .. JourneyFile
                .StandingAlone.Where(journey => !journey.NeedsWorld && journey.FillsDisk == fillDisk)
                .Select(static journey => journey.Name),
        ];

    [Theory, MemberData(nameof(Plain))]
    public void AJourneyComesToItsEnd(string name)
    {
        var script = Path.Combine(JourneyFile.Folder, name);
        using var game = new ScriptedGame(new() { Content = ContentStore.FolderIfMade }, new() { Start = new JourneyFile(script).Start });
        var fault = game.Play(script);
        Assert.True(fault is null, fault);
    }

    [TinyDiskTheory, MemberData(nameof(WithAFullDisk))]
    public void SoDoesOneThatFillsTheDisk(string name)
    {
        var lines = new List<string>();
        var code = TinyDisk.Run(
            ["dotnet", typeof(Play).Assembly.Location, "play", "--unseen", "--script", Path.Combine(JourneyFile.Folder, name)],
            lines.Add
        );
        Assert.True(code == 0, string.Join('\n', lines.TakeLast(12)));
    }

    public static TheoryData<string> Plain => Names(fillDisk: false);
    public static TheoryData<string> WithAFullDisk => Names(fillDisk: true);

    sealed class TinyDiskTheoryAttribute : TheoryAttribute
    {
        public TinyDiskTheoryAttribute()
        {
            if (!TinyDisk.IsPossible)
                Skip = "This machine lets no process have a disk of its own.";
        }
    }
}
