using System.Text.Json.Nodes;
using Velto.Content;

namespace Velto.Tests;

public class StoryScriptTests
{
    static readonly string Scene = """
        // On the pier.
        summary: Nan greets.
        > stage stage_battle_004_M00; NAN at 1 0 0 turn 30; camera NAN in 2 after 0.5; fade in 1
        NAN [smile, talk_ready, !happy]: Sit down, [USER].
        ? "Yes" -> end
        ? "Later" -> later
        #later
        The boat waits.
        #end
        SPOON DUN 1 [attack1]: Clink.
        """;

    [Fact]
    public void AScriptBecomesWhatThePlayerReads()
    {
        var script = new StoryScript("pier", Scene);
        Assert.Empty(script.Faults);
        Assert.Equal(["npc-nan", "npc-enemy-spoon-dun-1"], script.People.Keys);
        var json = JsonNode.Parse(script.Json)!;
        var steps = json["steps"]!.AsArray();
        Assert.Equal((1, "Nan greets."), ((int)json["ver"]!, (string)json["summary"]!));
        // By the numbers of the story player: nothing; begin, stage, place, camera, fade; mark follows face and movement; ...
        Assert.Equal(
            ["0", "1000 20 999 998 40", "8 2 6 1", "101", "21", "2 1"],
            steps.Select(step => string.Join(' ', step!["commands"]!.AsArray().Select(command => (int)command!["command3dType"]!)))
        );
        Assert.Equal([null, null, null, null, "later", "end"], steps.Select(step => (string?)step!["label"]));
        Assert.Equal(0.5f, (float)steps[1]!["commands"]![3]!["delay"]!);
        Assert.Equal("Sit down, [USER].", (string)steps[2]!["commands"]![3]!["talkText"]!);
        Assert.Equal(50, (int)steps[5]!["commands"]![0]!["charaAnimType"]!); // beasts move by other numbers
    }

    [Theory]
    [InlineData("NAN [grinning]: Hello.", "'grinning' is neither a face nor a movement")]
    [InlineData("> NAN dances", "nobody knows how to 'dances'")]
    [InlineData("#a\nHello.\n-> a", "#a lies behind; a scene only goes forward")]
    [InlineData("-> b", "there is no #b")]
    public void AMistakeIsNamed(string line, string fault) =>
        Assert.Contains(new StoryScript("pier", "summary: x\n" + line).Faults, found => found.Message == fault);
}
