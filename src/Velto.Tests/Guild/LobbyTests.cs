/*
 * Checks the guild's lobby from the ground up: places on its grid, scenes made of timed commands,
 * who stands in the hall, and where balloons go. The tests of the hall share Open, which starts a
 * lobby with the members given, and they read the result through WhoIsHere and SpeakerOf. The hall
 * shows ten guests at most here, while Dozen makes twelve, so two are left outside until they
 * speak or a place is free. Time passes only as the engine is turned, so the seconds given to
 * TurnSeconds decide which step or balloon is still there.
 */
namespace Velto.Tests;

public class LobbyTests : EngineTest
{
    readonly GuildLobbyData _ground = new();

    [Fact]
    public void APlaceBelongsToOne()
    {
        var places = new GuildLobbyPositionLock(_ground.gridMax);
        // Each preset place can be locked once, so the list holds no place twice and none outside
        // the grid.
        foreach (var taken in _ground.preLockPositions)
            Assert.True(places.Lock((int)taken.X, (int)taken.Y));
        // (3, 2) is refused because the loop has just taken it, (6, 0) because the columns end at
        // 5.
        Assert.False(places.Lock(3, 2));
        Assert.False(places.Lock(6, 0));
        Assert.False(places.CanLock(-1, -1));
        places.Unlock(-1, -1); // who comes in holds none yet
        // The refused locks and the unlocking of (-1, -1) must leave this count alone.
        Assert.Equal(42, places.GetUnlockedPositionList().Count);
        Assert.Equal(new Vector2(0, 1), places.GetUnlockedPositionList()[0]);
        places.Unlock(3, 2);
        Assert.True(places.CanLock(3, 2));
        // Places are one unit apart, with x = column - 2.5 and z = row - 4. So (5, 7) lies at 5 -
        // 2.5 = 2.5 and 7 - 4 = 3.
        Assert.Equal(new Vector3(-2.5f, 0, -4), _ground.GetPosition(0, 0));
        Assert.Equal(new Vector3(2.5f, 0, 3), _ground.GetPosition(5, 7));
    }

    [Fact]
    public void ASceneGoesOnWhenAStepIsOver()
    {
        var figure = Place<GuildCharacterController>();
        figure.Setup(_ground, Template.For<GuildCharacterModelView>().Create(figure.Object));
        List<string> done = [];
        // A scene can be a step of another scene: "inner" is told after its own last step and
        // before "end" begins.
        var scene = new GuildSerialCommand(
            [Step("wait", GuildCommandType.WAIT), Inner(), Step("end", GuildCommandType.WAIT)],
            () => done.Add("all")
        );
        scene.Execute();
        // The first wait lasts 0.5 seconds, so it is still running at 0.4 and over at 0.6.
        Engine.TurnSeconds(0.4f);
        Assert.Empty(done);
        Engine.TurnSeconds(0.2f);
        Assert.Equal(["wait"], done);
        Engine.TurnSeconds(1.6f); // the mark needs almost a second more than it stays
        Assert.Equal(["wait", "mark", "inner"], done);
        // By now 2.7 seconds have gone by. The mark was over by 2.2, and the last wait takes 0.5
        // more.
        Engine.TurnSeconds(0.5f);
        Assert.Equal(["wait", "mark", "inner", "end", "all"], done);
        // Data without a type makes no command, so callers must be ready for null.
        Assert.Null(new GuildCommandData().CreateCommand(figure));

        IGuildCommand Step(string name, GuildCommandType type)
        {
            var step = new GuildCommandData { commandType = type, duration = 0.5f }.CreateCommand(figure)!;
            // The scene must still call a step's own OnComplete, and not put its own in its place.
            step.OnComplete = () => done.Add(name);
            return step;
        }

        IGuildCommand Inner() => new GuildSerialCommand([Step("mark", GuildCommandType.MAMP)], () => done.Add("inner"));
    }

    [Fact]
    public void WhoGivesUpASceneHearsNoMoreOfIt()
    {
        var figure = Place<GuildCharacterController>();
        var hasEnded = false;
        var wait = new GuildCommandData { commandType = GuildCommandType.WAIT, duration = 0.5f }.CreateCommand(figure)!;
        var scene = new GuildSerialCommand([wait], () => hasEnded = true);
        scene.Execute();
        scene.Dispose();
        // Twice as long as the wait, so a scene that was still alive would have ended.
        Engine.TurnSeconds(1);
        Assert.False(hasEnded);
    }

    static List<GuildMemberData> Dozen() =>
        [.. Enumerable.Range(0, 12).Select(static number => new GuildMemberData { UserId = $"{number}", Name = $"Guest {number}" })];

    /// <summary>
    /// Starts the entrance but doesn't wait for it, so a test can speak while guests are still
    /// coming in.
    /// </summary>
    static GuildLobbyView Open(List<GuildMemberData> members)
    {
        var lobby = Template.For<GuildLobbyView>().Create();
        lobby.Setup(null, members, null);
        lobby.Run(lobby.StartLobby());
        return lobby;
    }

    /// <summary>
    /// Figures that are not active count too, and the player's own is left out. The ids are sorted
    /// as text, which is why "11" comes before "2".
    /// </summary>
    static string[] WhoIsHere(GuildLobbyView lobby) =>
        [
            .. lobby
                .Object.AllBelow<GuildCharacterModelView>(inactive: true)
                .Where(static figure => !figure.IsUser)
                .Select(static figure => figure.UserId)
                .Order(),
        ];

    /// <summary>
    /// Balloons hang below the figure that speaks, so the nearest figure above is the speaker.
    /// </summary>
    static string SpeakerOf(GuildCharacterMessage words) => words.Object.GetAbove<GuildCharacterModelView>()!.UserId;

    [Fact]
    public void WhoHasNoFigureCanStillCallForHelp()
    {
        Place<I18nHelper>();
        // She has no LeaderCharacter, so there is no figure to load.
        var lobby = Open([new() { UserId = "aria" }]);
        lobby.Run(lobby.ShowRescue("aria", new() { Quest = new QuestData { Title = "Umbrellas" } }));
        Engine.TurnSeconds(0.5f);
        Assert.Single(lobby.Object.AllBelow<GuildCharacterMessage>());
    }

    [Fact]
    public void WhoeverSpeaksComesIntoAFullHall()
    {
        var lobby = Open(Dozen());
        lobby.ShowMessage("11", "Is there soup left?");
        Engine.TurnSeconds(0.5f);
        Assert.Equal("11", SpeakerOf(Assert.Single(lobby.Object.AllBelow<GuildCharacterMessage>())));
        // The first ten were "0" to "9". The speaker took the place of "9", and the hall still
        // holds ten.
        Assert.Equal(["0", "1", "11", "2", "3", "4", "5", "6", "7", "8"], WhoIsHere(lobby));
    }

    [Fact]
    public void WhoCallsForHelpStaysWhenOthersSpeak()
    {
        Place<I18nHelper>();
        var lobby = Open(Dozen());
        lobby.Run(lobby.ShowRescue("9", new() { Quest = new QuestData { Title = "Umbrellas" } }));
        Engine.TurnSeconds(2);
        // Two from outside each need a place, and neither may get the one of "9", whose call is
        // still to be read.
        lobby.ShowMessage("10", "Is there soup left?");
        lobby.ShowMessage("11", "No.");
        Engine.TurnSeconds(0.5f);
        Assert.Contains("9", lobby.Object.AllBelow<GuildCharacterMessage>().Select(SpeakerOf));
    }

    [Fact]
    public void WhoCallsForHelpInANewPartyIsHeardToTheEnd()
    {
        Place<I18nHelper>();
        var lobby = Open(Dozen());
        lobby.Run(lobby.ShowRescue("9", new() { Quest = new QuestData { Title = "Umbrellas" } }));
        Engine.TurnSeconds(3);
        var now = Dozen();
        // Another leader calls for a new figure, but replacing it at once would take the balloon
        // along.
        now[9].LeaderCharacter = new() { AssetId = "another" };
        lobby.UpdateMembers(now);
        Engine.TurnSeconds(1);
        Assert.Contains("9", lobby.Object.AllBelow<GuildCharacterMessage>().Select(SpeakerOf));
        // Taken after the first update, so this is the figure that was kept for the sake of its
        // words.
        var before = Figure();
        Engine.TurnSeconds(10);
        // The same list once more: now that the words are over, the figure is replaced. Single in
        // Figure also makes sure that the old one is gone.
        lobby.UpdateMembers(now);
        Engine.TurnSeconds(1);
        Assert.NotEqual(before, Figure());

        GuildCharacterModelView Figure() =>
            lobby.Object.AllBelow<GuildCharacterModelView>(inactive: true).Single(static figure => figure.UserId == "9");
    }

    [Fact]
    public void WhoSpeaksWhileAllComeInIsHeardToTheEnd()
    {
        var lobby = Open(Dozen());
        lobby.ShowMessage("9", "Is there soup left?");
        // Long enough for the others to come in, which must neither remove the speaker nor cut his
        // words short.
        Engine.TurnSeconds(2);
        Assert.Equal("9", SpeakerOf(Assert.Single(lobby.Object.AllBelow<GuildCharacterMessage>())));
    }

    [Fact]
    public void TheHallFollowsTheGuild()
    {
        var lobby = Open(Dozen());
        var now = Dozen();
        now.RemoveAt(0);
        // With "0" removed, the first in the list is "1", who is in the hall and must get his new
        // name there.
        now[0].Name = "Sexton";
        now.Add(new() { UserId = "new" });
        lobby.UpdateMembers(now);
        // Who has left the guild can't come back in by speaking.
        lobby.ShowMessage("0", "Farewell!");
        Engine.TurnSeconds(0.5f);
        // The place of "0" went to "new", not to "10" or "11", who were outside before.
        Assert.Equal(["1", "2", "3", "4", "5", "6", "7", "8", "9", "new"], WhoIsHere(lobby));
        Assert.Contains("Sexton", lobby.Object.AllBelow<Label>(inactive: true).Select(static label => label.Text));
        lobby.UpdateMembers(now[..3]);
        Engine.TurnSeconds(0.1f);
        Assert.Equal(["1", "2", "3"], WhoIsHere(lobby));
    }

    [Fact]
    public void AStampTakesThePlaceOfThePlayersLastWords()
    {
        var lobby = Template.For<GuildLobbyView>().Create();
        lobby.Setup();
        // Without a user id the words are the player's own.
        lobby.ShowMessage("Is there soup left?");
        lobby.ShowStamp("stamp-reading");
        Assert.IsType<GuildCharacterStamp>(Assert.Single(lobby.Object.AllBelow<GuildCharacterBalloon>()));
    }

    /// <summary>
    /// The head is at (0, -300), and x and y say how far from it the other face is. Words normally
    /// hang 72 above the head. A face 120 higher lifts short words to 170, while long ones keep
    /// their height and move left of a face that is 100 to the right.
    /// </summary>
    [Theory]
    [InlineData("Soup?", 0, 0, 0, 72)] // nobody near
    [InlineData("Soup?", 0, 120, 0, 170)] // over the face behind
    [InlineData("Soup?", 500, 120, 0, 72)] // one far to the side doesn't matter
    [InlineData("Is there any soup left?", 100, 120, -1, 72)] // to the other side of a face
    public void ABalloonHidesNoFace(string words, float x, float y, int side, float above)
    {
        var balloon = Template.For<GuildCharacterMessage>().Create();
        balloon.SetMessage(words);
        balloon.PutOver(new(0, -300), [GuildCharacterBalloon.FaceBelow(new(x, y - 300))], []);
        Near(above, balloon.Object.Offset.Y);
        Assert.Equal(side, Math.Sign(balloon.Object.Offset.X));
    }

    [Fact]
    public void ABalloonHidesNoWordsAndInACrowdRatherAFace()
    {
        var head = new Vector2(0, -300);
        // One area so wide and high that the balloon can't get round it. It then stays at its
        // usual 72 and covers faces.
        var crowd = new List<Rect> { new(-500, -250, 1000, 400) };
        var first = Template.For<GuildCharacterMessage>().Create();
        first.SetMessage("Is there any soup left?");
        first.PutOver(head, crowd, []);
        Near(72, first.Object.Offset.Y);
        var second = Template.For<GuildCharacterMessage>().Create();
        second.SetMessage("Is there any soup left?");
        second.PutOver(head, crowd, [first.PlaceOver(head)]);
        // Words count for more than faces: the second balloon moves up by just the height of the
        // first, though it still lies over the crowd.
        Near(72 + first.Object.Size.Y, second.Object.Offset.Y);
    }

    [Fact]
    public void ABalloonStaysOnTheScreen()
    {
        var balloon = Template.For<GuildCharacterMessage>().Create();
        // Very long words over a head near the upper right corner, so that both edges would be
        // crossed if the balloon weren't moved.
        balloon.SetMessage(new('W', 140));
        balloon.PutOver(new(500, 200), [], []);
        var place = balloon.PlaceOver(new(500, 200));
        Assert.InRange(place.Right, 0, 540);
        Assert.InRange(place.Top, 0, 324);
    }
}
