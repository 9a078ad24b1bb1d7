namespace Velto.Tests;

public class MissionCompleteTests : GameTest
{
    [Fact]
    public void EachCompletedMissionGetsItsNoteOneAfterTheOther()
    {
        Engine.TurnSeconds(1);
        var missions = Only<MissionCompleteViewModel>().MissionCompleteDataList;
        foreach (var text in (string[])["Sail", "Fight", "Rest"])
            missions.Add(new UserMissionCompleteData { MissionDesc = text });
        var seen = new List<string>();
        for (var i = 0; i < 3; i++)
        {
            Engine.TurnSeconds(1);
            var note = Assert.Single(Notes());
            Near(0, note.Object.Position.X);
            seen.Add($"{note.Object.AllBelow<Label>().Single().Text} {missions.Count}");
            while (missions.Count == 3 - i)
                Engine.Turn();
        }
        Assert.Equal(["Sail 3", "Fight 2", "Rest 1"], seen);
        Assert.Empty(Notes());
    }

    IEnumerable<MissionNoti> Notes() => Engine.Root.AllBelow<MissionNoti>();
}
