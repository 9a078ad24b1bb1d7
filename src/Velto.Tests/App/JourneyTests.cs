
namespace Velto.Tests;

/// <summary>The journeys of the project are played without pictures, so that none falls behind the game.</summary>
public class JourneyTests
{
    static readonly string Folder = Path.GetFullPath(GameDataFolder.Of("../journeys"));

    static IEnumerable<string> All =>
        Directory
            .EnumerateFiles(Folder, "*.txt", SearchOption.AllDirectories)
            .Where(static file => !Says(file, "Needs the made world") && !Says(file, "Only a part"))
            .Order();

    static bool Says(string file, string words) =>
        File.ReadLines(file).TakeWhile(static line => line.StartsWith('#')).Any(line => line.Contains(words));

    static TheoryData<string> Names(bool fillDisk) =>
        [.. All.Where(file => Journey.HasStep(file, "disk", "full") == fillDisk).Select(static file => Path.GetRelativePath(Folder, file))];

    [Theory, MemberData(nameof(Plain))]
    public void AJourneyComesToItsEnd(string name)
    {
        var script = Path.Combine(Folder, name);
        using var game = new ScriptedGame(new(), new() { FirstDay = Says(script, "--first-day"), Veteran = Says(script, "--veteran") });
        var fault = game.Play(script);
        Assert.True(fault is null, fault);
    }

    [TinyDiskTheory, MemberData(nameof(WithAFullDisk))]
    public void SoDoesOneThatFillsTheDisk(string name)
    {
        var lines = new List<string>();
        var code = TinyDisk.Run(
            ["dotnet", typeof(Play).Assembly.Location, "play", "--unseen", "--script", Path.Combine(Folder, name)],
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
            if (TinyDisk.Run(["true"], static _ => { }) != 0)
                Skip = "This machine lets no process have a disk of its own.";
        }
    }
}
