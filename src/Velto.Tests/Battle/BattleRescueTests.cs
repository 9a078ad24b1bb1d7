/*
 * Plays calls for help and battle chat between the game's client and a second user, against a
 * server started for each test. The constructor makes the two friends and members of one group and
 * opens the second user's chat line, which collects what it hears in _heard. Each test then enters
 * a battle through Enter and, where messages must travel, holds it with StandStill. Answers and
 * messages arrive only while the engine turns, so each step that depends on one waits for it with
 * TurnUntil.
 */
using R3;
using Velto.Server;
using Velto.Workshop;
using Whisko;

namespace Velto.Tests;

/// <summary>The player calls for help, and Ben, who is his friend and in his group, listens with the bare client of the chat service.</summary>
public sealed class BattleRescueTests : IDisposable
{
    /// <summary>
    /// Shared with the server, so that a test can break a chosen request in the middle of a battle
    /// and mend it again.
    /// </summary>
    readonly Mischief _mischief = new();
    readonly GameServer _server;
    readonly Fighter _fighter;
    readonly ApiClient _ben;
    readonly List<ChatMessageData> _heard = [];
    readonly string _groupId;

    /// <summary>
    /// The order matters: the group must exist before the player can join it, and the request must
    /// be sent before he can approve it. Listening comes last, as it needs the fighter's engine to
    /// turn.
    /// </summary>
    public BattleRescueTests()
    {
        _server = GameServer.Start(new() { Seed = 1, Mischief = _mischief });
        BattleStart.OpenAllDoors(_server.Api.Data);
        _ben = new ApiClient(_server, "ben").Login();
        _fighter = new(_server);
        var benId = _ben.UserId;
        _groupId = _ben.Batch(new ChatCreateRequestDto("The hall", 0)).chatCreate.created_chat_id;
        _ben.Batch(new FriendPendingRequestDto([UnseenGame.UserId], 0));
        Succeed((done, fail) => new FriendUserApiConnection().ExecuteApprove([benId], _ => done(), fail, null));
        Succeed((done, fail) => new ChatUserApiConnection().ExecuteJoin(_groupId, (_, _) => done(), fail, null));
        Listen(benId);
    }

    BaseBattleController Controller => _fighter.Controller;

    /// <summary>
    /// In reverse order of their creation, so that both clients are closed before the server they
    /// talk to.
    /// </summary>
    public void Dispose()
    {
        _fighter.Dispose();
        _ben.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void EachCircleIsCalledOnceAlsoWhenTheLineWasDown()
    {
        Enter(alone: false);
        StandStill();
        Assert.Equal((true, true, false), Offers());

        // Requests for the list of friends fail from here until Recover.
        _mischief.Begin(Mischief.Fate.Die, "friend.listFriend", "");
        Controller.ExecuteFriendRescue(isPreRescue: false);
        // The offer is gone as soon as he calls, although the call hasn't got through yet; a
        // second one can't be started meanwhile.
        Assert.Equal((false, true, false), Offers());
        _fighter.Engine.TurnUntil(() => _mischief.HasStruck, "the broken line");
        _mischief.Recover();
        // The call isn't made again here: the first one has to get through by itself once the line
        // is back.
        _fighter.Engine.TurnUntil(() => _heard.Count == 1, "the call to friends");

        Controller.ExecuteGroupRescue(new("The hall", _groupId));
        Assert.Equal((false, false, false), Offers());
        _fighter.Engine.TurnUntil(() => _heard.Count == 2, "the call to the group");
        // Ben is both friend and member of the group, so the exact list also shows that neither
        // call reached him twice.
        Assert.Equal(
            [(ChatMessageType.HELP_FRIEND, "Help, please!"), (ChatMessageType.HELP_GROUP, "Help, please, The hall!")],
            _heard.Select(static call => (call.MessageType, call.Message))
        );
        Assert.All(_heard, call => Assert.Equal((_fighter.Work.BattleId, _fighter.Work.QuestId), (call.BattleId, call.QuestId)));
        // The server may note the calls later than Ben hears them, so this is waited for and not
        // asserted at once.
        _fighter.Engine.TurnUntil(
            () => _server.Api.Between(store => store.Peek<Battle>(_fighter.Work.BattleId)!.Now.Called.SetEquals(["friend", _groupId])),
            "the services' note of it"
        );
    }

    [Theory, InlineData(true), InlineData(false)]
    public void NobodyIsCalledIntoABattleAloneOrIntoItsLastWave(bool alone)
    {
        Enter(alone);
        // Alone the condition holds from the start. With others the battle has to reach its last
        // wave first.
        _fighter.FightUntil(() => alone || _fighter.Work.IsLastWave());
        Assert.Equal((false, false, false), Offers());
    }

    [Fact]
    public void ThePanelIsGreyWhileTheLineIsDownAndSpeaksAgainAfterwards()
    {
        Enter(alone: false);
        StandStill();
        var panel = Controller.VMHelper.ChatVM!;
        var said = new List<string>();
        // Subscribed before anything is sent, so that no message can be missed.
        panel.OnPublishBattleMessageData.Added.Subscribe(message => said.Add(message.Message));
        _fighter.Engine.TurnUntil(() => panel.IsEnable, "the panel");
        Assert.Equal(InGameChat.PHRASE_COUNT, panel.PhraseList!.Length);

        // Closes the line from the player's side. Nothing here opens it again, so the waits below
        // pass only if the game does so itself.
        Controller.InGameChatWork.Object.Get<WhiskoClient>()!.Close();
        _fighter.Engine.TurnUntil(() => !panel.IsEnable, "the end of the line");
        // The panel alone isn't enough: without the battle's topic his own words wouldn't come
        // back to him.
        _fighter.Engine.TurnUntil(
            () => panel.IsEnable && Controller.InGameChatWork.IsSubscribedTopic("@" + _fighter.Work.BattleId),
            "a new line"
        );
        panel.ExecuteSendPhrase("Back again, and with far too much to say");
        _fighter.Engine.TurnUntil(() => said.Count > 0, "his own words");
        // The sentence arrives cut to its first 20 characters.
        Assert.Equal(["Back again, and with"], said);
        Assert.True(_fighter.Work.BattleData.BattleMyScore!.IsTalk);
    }

    (bool Friends, bool Group, bool Guild) Offers() =>
        (
            Controller.IsAvailableFriendRescueRequest(),
            Controller.IsAvailableGroupRescueRequest(),
            Controller.IsAvailableGuildRescueRequest()
        );

    void Enter(bool alone)
    {
        var quest = _server.Api.Data.Get<QuestMasterResponseData>("quest-main-1-9");
        // The party has to be ready before the battle begins with it.
        _fighter.Change((player, call) => Parties.Prepare(player, call, quest));
        _fighter.Begin(quest, alone);
        _fighter.FightUntil(() => Controller.IsCompleteStartup);
    }

    /// <summary>What others hear takes its time on the wall, and an unseen battle would be over by then.</summary>
    void StandStill()
    {
        // Stops the AI only once the wave is active for him, so the battle is held in a wave that
        // has really begun.
        _fighter.FightUntil(() => _fighter.Work.MyBattleUser.IsWaveActive);
        _fighter.Work.StopAi();
    }

    void Listen(string benId)
    {
        var voice = WhiskoClient.Instantiate(async () => _ben.Batch(new ChatGenerateTokenRequestDto(0)).chatGenerateToken.chat_token, 30);
        // Attached before the line opens, so that the first message already finds a listener.
        voice.OnPublish += message => _heard.Add(InGameChatWork.CreateChatMessage(message)!);
        voice.Open(VeltoCommonSetting.whisko.URL, VeltoCommonSetting.whisko.PORT, 30_000, useSsl: true);
        _fighter.Engine.TurnUntil(() => voice.IsAuthorized, "Ben's line");
        // Calls for help reach a user on a topic made of the prefix and his own id. It is
        // subscribed only once the line is authorized.
        voice.Subscribe(VeltoCommonSetting.chat.HELP_PREFIX + benId);
        // Returns only when the topic stands, otherwise an early call could go unheard.
        _fighter.Engine.TurnUntil(() => voice.SubscribedTopics.Count > 0, "Ben's topic");
    }

    /// <summary>
    /// Turns a call with callbacks into a step that is waited for: the engine turns until success
    /// is reported, and an error fails the test with its message.
    /// </summary>
    void Succeed(Action<Action, Action<ErrorData>> call)
    {
        var isDone = false;
        call(() => isDone = true, static error => Assert.Fail(error.ErrorMessage));
        _fighter.Engine.TurnUntil(() => isDone, "the call");
    }
}
