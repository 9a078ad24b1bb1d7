using Velto.Content;
using static Velto.Command3dType;

namespace Velto.Tests;

public class StoryScriptTests
{
    const string Scene = """
        // On the pier.
        summary: Nan greets.
        > stage stage_battle_004_M00; NAN at 1 0 0 turn 30; SPOON DUN 1 at -1 0 0; camera NAN in 2 after 0.5; fade in 1
        NAN [smile, talk_ready, !happy]: Sit down, [USER].
        ? "Yes" -> end
        ? "Later" -> later
        #later
        The boat waits.
        #end
        SPOON DUN 1 [attack1]: Clink.
        """;

    static readonly string Folder = GameDataFolder.Of("stories");

    static ADV3dDto Played(StoryScript script) => ADV3dUtil.DeserializeJson(script.Json)!;

    [Fact]
    public void AScriptBecomesWhatThePlayerReads()
    {
        var script = new StoryScript("pier", Scene);
        Assert.Empty(script.Faults);
        Assert.Equal(["npc-nan", "npc-enemy-spoon-dun-1"], script.People.Keys);
        Assert.Equal(3, script.Assets["stage_battle_004_M00"]);
        var played = Played(script);
        Assert.Equal((DtoVer.VER_1_0, "Nan greets."), (played.ver, played.summary));
        Assert.Equal([null, null, null, null, "later", "end"], played.steps.Select(step => step.label));
        Assert.Equal(0.5f, In(1, CAMERA_SET).delay);
        Assert.Equal("Sit down, [USER].", In(2, TALK_SET).talkText);
        Assert.Equal(["end", "later"], In(3, SELECT).selectionLabelArray);
        Assert.Equal(50, In(5, ANIMATION_CHARA).charaAnimType); // beasts move by other numbers

        ADV3dCommandData In(int step, Command3dType kind) => played.steps[step].commands.Single(command => command.Command3dType == kind);
    }

    [Theory]
    [InlineData("NAN [grinning]: Hello.", "'grinning' is neither a face nor a movement")]
    [InlineData("> NAN dances", "nobody knows how to 'dances'")]
    [InlineData("#a\nHello.\n-> a", "#a lies behind; a scene only goes forward")]
    [InlineData("-> b", "there is no #b")]
    [InlineData("> NAN draws", "NAN has nothing to do that with")]
    [InlineData("> ARIA at 0.3 0 0", "ARIA stands in NAN")]
    [InlineData("> stage stage_battle_001_M00\nNAN: Still here?", "NAN speaks, but is not on the stage")]
    [InlineData("NAN [shout]: This is far too long for letters of that size.", "46 characters; 40 fit")]
    public void AMistakeIsNamedWithItsLine(string lines, string fault) =>
        Assert.Equal([(2 + lines.Split('\n').Length, fault)], new StoryScript("pier", "summary: x\n> NAN at 0 0 0\n" + lines).Faults);

    [Fact]
    public void TheCameraGoesAroundWhoeverStandsBeforeTheSpeaker()
    {
        var played = Played(new("pier", "summary: x\n> NAN at 0 0 0; ARIA at 0 0 1.2\nNAN: Hello."));
        var eye = played.steps[2].commands.Single(command => command.Command3dType == CAMERA_SET).Position1;
        Assert.True(MathF.Abs(eye.X) * 1.2f / eye.Z > 0.4f, $"from {eye}");
    }

    [Fact]
    public void WhoSitsGetsUpBeforeAnythingElse()
    {
        var played = Played(
            new("pier", "summary: x\n> NAN at 0 0 0; NAN [sit2_ready]\nNAN [smile, sit2_ready]: Ah.\nNAN [glad]: Oh!\nNAN [nod]: Yes.")
        );
        Assert.Equal(
            ["", "END GLAD", ""],
            played
                .steps[2..]
                .Select(static step =>
                    string.Join(
                        ' ',
                        step.commands.Where(static command => command.Command3dType == SEQ_ANIMATION)
                            .SelectMany(static command => command.seqAnimation!)
                            .Select(static motion => (AnimationTypeV1)motion!.charaAnimType)
                    )
                )
        );
    }

    [Fact]
    public void OurStoriesUseEveryCommandOfBothVersions()
    {
        var commands = StoryScript
            .In(Folder)
            .SelectMany(id => Played(StoryScript.Load(Folder, id)).steps)
            .SelectMany(step => step.commands)
            .ToList();
        Assert.Empty(Enum.GetValues<Command3dType>().Except(commands.Select(command => command.Command3dType)));
        Assert.Empty(Enum.GetNames<ADV3dDefine.CommandType>().Except(commands.Select(command => command.type)));
        Assert.Empty(Enum.GetValues<ADV3dDefine.MampType>().Except(commands.Select(command => command.MampType)));
    }
}
