using System.Diagnostics.CodeAnalysis;
using Velto.Server;
using Whisko;

namespace Velto.Tests;

/// <summary>The player talks with Ben, who has only the bare client of the chat service.</summary>
public sealed class ChatWorkTests : IDisposable
{
    const string LEADER = "chara_human_001_L00_M00";

    readonly GameServer _server = SteadyServer.Start();
    readonly string _folder = Directory.CreateTempSubdirectory("velto-chat-").FullName;
    readonly ApiClient _ben;
    readonly string _benId;
    GameSession _game;
    OutGameChatWork _chat;
    WhiskoClient _voice;

    public ChatWorkTests()
    {
        _ben = new ApiClient(_server, "ben").Login();
        _ben.Batch(new ProfileSetNameRequestDto("Ben", 0));
        _benId = _ben.UserId;
        Begin();
    }

    [MemberNotNull(nameof(_game), nameof(_chat), nameof(_voice))]
    void Begin(string token = "anna")
    {
        _game = new GameSession(_server, _folder).Enter(token);
        _chat = new SceneObject("Chat").Add<OutGameChatWork>();
        _voice = WhiskoClient.Instantiate(
            async () => _ben.Batch(new ChatGenerateTokenRequestDto(0)).chatGenerateToken.chat_token,
            timeout: 30
        );
        _voice.Open(VeltoCommonSetting.whisko.URL, VeltoCommonSetting.whisko.PORT, 30_000, useSsl: true);
        _game.Until(() => _chat.CanChat() && _voice.IsAuthorized);
        foreach (var client in Engine.Current.Root.AllBelow<WhiskoClient>())
            client.LeaveTimeout = 300_000; // a busy machine's service takes longer over a farewell
    }

    static string Me => GameSession.Works.UserProfileDataManager.GetMyUserId();

    void Whisper(string text, string data = $$"""{"name":"Ben","leaderAssetId":"{{LEADER}}","later":1}""") =>
        _voice.Whisper(Me, (int)ChatMessageType.NORMAL, text, System.Text.Encoding.UTF8.GetBytes(data));

    /// <summary>Returns when the service has taken it, and with it all that he said before.</summary>
    void WhisperUntilTaken(string text)
    {
        var isTaken = false;
        _voice.Whisper(Me, (int)ChatMessageType.NORMAL, text, "{}"u8.ToArray(), (_, _) => isTaken = true);
        _game.Until(() => isTaken);
    }

    void Shout(string text, string topic = "@public") =>
        _voice.Publish(topic, (int)ChatMessageType.NORMAL, text, """{"name":"Ben"}"""u8.ToArray(), retain: true);

    ChatMessageData Next(Action say)
    {
        ChatMessageData? heard = null;
        void Hear(ChatMessageData message) => heard = message;
        _chat.OnWhisper += Hear;
        _chat.OnPublishGroupTopic += Hear;
        say();
        _game.Until(() => heard is not null);
        _chat.OnWhisper -= Hear;
        _chat.OnPublishGroupTopic -= Hear;
        return heard!;
    }

    string? Say(Func<IRequest> say)
    {
        var request = say();
        _game.Until(() => request.IsDone);
        return request.IsError ? request.ErrorCode : null;
    }

    [Fact]
    public void WhoComesBackToAMinimisedWindowTalksOn()
    {
        Screen.ChangePause(true);
        Assert.False(_chat.CanChat());
        Screen.ChangePause(false);
        _game.Until(() => _chat.CanChat());
        Assert.Null(Say(() => _chat.SendPublicMessage("Where were we?")));
    }

    /// <summary>Or he would say it again.</summary>
    [Fact]
    public void WhoMinimisesTheWindowAtOnceKnowsThatHeWasHeard()
    {
        IRequest[] said = [_chat.SendPublicMessage("Goodbye!"), _chat.SendWhisperMessage(_benId, "Goodbye, Ben!")];
        Screen.ChangePause(true);
        Screen.ChangePause(false);
        _game.Until(() => said.All(static request => request.IsDone));
        Assert.All(said, static request => Assert.True(request.IsSuccess));
        Assert.Equal("Goodbye, Ben!", _chat.GetWhisperMessages(_benId).Single().Message);
    }

    [Fact]
    public void WhatIsWhisperedAsTheWindowIsMinimisedAndClosedIsNotLost()
    {
        Whisper("One more thing.");
        Engine.Current.WaitForTasks(300_000); // it has been taken, and no frame has told of it
        Screen.ChangePause(true);
        _game.Dispose();
        Begin();
        _game.Until(() => _chat.GetWhisperMessages(_benId).GetLatestMessage()?.Message == "One more thing.");
    }

    [Fact]
    public void AGroupTalksAndItsUnreadMessagesCount()
    {
        UserChatGroupData group = null!;
        _game.Finish(_chat.ExecuteGroupCreate("The hall", made => group = made, error => Assert.Fail(error.ErrorMessage), null));
        _ben.Batch(new ChatJoinRequestDto(group.GroupId, 0));
        Assert.Null(Say(() => _chat.SendPublicMessage("Who is there?")));

        var soup = Next(() =>
            _voice.Publish(
                group.GroupId,
                (int)ChatMessageType.STAMP,
                "",
                """{"name":"Ben","stampId":"stamp_aria"}"""u8.ToArray(),
                retain: true
            )
        );
        Assert.Equal(("Ben", "stamp_aria", false, group.GroupId), (soup.Name, soup.StampId, soup.IsSelf, soup.Topic));
        Assert.Equal(1, _chat.UnReadCountByChatTab[ChatTabType.GROUP]);

        // While the talk is on another screen, what comes is read there, but not what came before.
        _chat.SetDisableTopicUnreadCount(group.GroupId, true);
        Next(() => Shout("Soup!", group.GroupId));
        Assert.Equal(2, _chat.UnReadCountByChatTab[ChatTabType.GROUP]);
        _chat.GetGroupTopicMessages(group.GroupId, true);
        Next(() => Shout("Bread!", group.GroupId));
        Assert.Equal(0, _chat.UnReadCountByChatTab[ChatTabType.GROUP]);

        // Who comes back after minutes doesn't see it there any more.
        DateUtils.UpdateDiffUnixTime(DateUtils.Now() + 240_000);
        Next(() => Shout("Tea!", group.GroupId));
        Assert.Equal(1, _chat.UnReadCountByChatTab[ChatTabType.GROUP]);

        _game.Finish(_chat.ExecuteGetGroupInfo(group.GroupId, Assert.Null, null));
        Assert.Contains(_chat.GetGroupList().Single().MemberDetailList, member => member.UserId == _benId);
        _game.Finish(_chat.ExecuteGroupLeave(group.GroupId, Assert.Null, null));
        Assert.Empty(_chat.GetGroupList());
    }

    [Fact]
    public void WhispersOutliveTheGame()
    {
        var question = Next(() => Whisper("Soup?"));
        Assert.Equal((_benId, "Soup?", true), (question.WhisperTopic, question.Message, question.IsWhisper));
        var answer = Next(() => _chat.SendWhisperMessage(_benId, "Always."));
        Assert.Equal((_benId, true), (answer.WhisperTopic, answer.IsSelf));
        Assert.Equal(1, _chat.UnReadCountByChatTab[ChatTabType.PRIVATE]);
        _chat.GetWhisperMessages(_benId);
        _game.Frame();
        string[] talks = [_benId, VeltoCommonSetting.chat.HELP_PREFIX + Me, "@public", VeltoCommonSetting.chat.GUILD_PREFIX + "soup"];
        var lastRead = ChatLastReadMessageInfo.Load();
        foreach (var key in (string[])[.. talks, "nobody", $"@{VeltoCommonSetting.chat.GROUP_PREFIX}left"])
            if (!lastRead.ContainsKey(key))
                lastRead.SetLastReadMessageTime(key, 1);
        lastRead.Save();
        _game.Dispose();

        Begin();
        _game.Frame();
        Assert.Equal(talks.Order(), ChatLastReadMessageInfo.Load().GetKeys()!.Order());
        var room = Assert.Single(_chat.GetWhisperRoomList());
        Assert.Equal(("Ben", LEADER), (room.name, room.leaderAssetId));
        Assert.Equal(
            ["Soup?", "Always."],
            room.messageList.Where(message => message.MessageType == ChatMessageType.NORMAL).Select(message => message.Message)
        );
        Assert.Equal(0, _chat.UnReadCountByChatTab[ChatTabType.PRIVATE]);

        OutGameChatWork.RemoveWhispeData();
        _game.Dispose();
        Begin();
        Assert.Empty(_chat.GetWhisperRoomList());
    }

    [Fact]
    public void AnAnswerStandsBelowAndIsNewAlsoWhenTheOwnClockIsAhead()
    {
        DateUtils.UpdateDiffUnixTime(DateUtils.Now() + 60_000);
        Next(() => _chat.SendWhisperMessage(_benId, "Soup?"));
        _chat.GetWhisperMessages(_benId);
        Next(() => Whisper("Always."));
        Assert.Equal(1, _chat.UnReadCountByChatTab[ChatTabType.PRIVATE]);
        Assert.Equal(["Soup?", "Always."], _chat.GetWhisperMessages(_benId).Select(static said => said.Message));
    }

    [Fact]
    public void OfTooManyWhispersTheNewestAreKept()
    {
        var chat = VeltoCommonSetting.chat;
        for (var number = 1; number <= chat.MAX_DIRECT_STOCK_NUMBER + 3; number++)
            Whisper($"{number}");
        _game.Until(() => _chat.GetWhisperMessages(_benId).Count == chat.MAX_DIRECT_STOCK_NUMBER + 3);
        // These have spoken before him, the first one last.
        for (var hours = 1; hours <= chat.MAX_DIRECT_TOPIC; hours++)
        {
            var room = _chat.GetWhisperRoom($"partner-{hours}");
            room.AddMessage(new() { WhisperTopic = room.whisperTopic, Time = DateUtils.UtcNowDateTime().AddHours(-hours) });
            _chat.SaveWhisperMessage(room);
        }
        _game.Frame();
        for (var start = 0; start < 2; start++)
        {
            _game.Dispose();
            Begin();
        }
        Assert.Equal(
            Enumerable.Range(1, chat.MAX_DIRECT_TOPIC - 1).Select(static hours => $"partner-{hours}").Append(_benId).Order(),
            _chat.GetWhisperRoomList().Select(static room => room.whisperTopic).Order()
        );
        var said = _chat.GetWhisperMessages(_benId);
        Assert.Equal(("4", $"{chat.MAX_DIRECT_STOCK_NUMBER + 3}"), (said[0].Message, said[^1].Message));
    }

    [Fact]
    public void ADamagedTalkLosesOnlyWhatIsDamaged()
    {
        Next(() => Whisper("Soup?"));
        _game.Frame();
        var file = Assert.Single(Files.In(OutGameChatWork.GetSaveWhisperRoomDir()));
        var whole = Files.Read(file)!;
        Files.Write(file, [.. whole, .. "{\n{}\n"u8]);
        Assert.Equal("Soup?", OutGameChatWork.LoadWhisperRoom(file)!.messageList.Single().Message);
        Assert.Equal(whole, Files.Read(file)!);

        Files.Write(file, "{}"u8);
        Assert.Null(OutGameChatWork.LoadWhisperRoom(file));
        Assert.Null(Files.Read(file));
    }

    [Fact]
    public void AFileThatCantBeReadCostsOnlyItsTalkAndOnlyForNow()
    {
        Next(() => Whisper("Soup?"));
        _game.Frame();
        var file = Assert.Single(Files.In(OutGameChatWork.GetSaveWhisperRoomDir()));
        _game.Dispose();
        using (File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Begin();
            Next(() => Whisper("With bread?"));
            _game.Frame();
            Assert.Single(_chat.GetWhisperRoomList().Single().messageList);
        }
        string[] Said() => [.. _chat.GetWhisperRoomList().Single().messageList.Select(static message => message.Message)];
        Assert.Equal(["Soup?", "With bread?"], Said());
        Next(() => Whisper("Or cake?"));
        _game.Dispose();
        Begin();
        Assert.Equal(["Soup?", "With bread?", "Or cake?"], Said());
    }

    [Fact]
    public void EachAccountOfAMachineHasWhispersAndMarksOfItsOwn()
    {
        Next(() => Whisper("To Anna"));
        _chat.GetWhisperMessages(_benId);
        _game.Frame();
        using var clerk = new ApiClient(_server, "clerk").Login();
        _voice.Whisper(clerk.UserId, (int)ChatMessageType.NORMAL, "To Clerk", "{}"u8.ToArray());
        Next(() => Whisper("To Anna again"));
        _game.Dispose();

        Begin("clerk");
        _game.Until(() => _chat.GetWhisperRoomList().Count > 0);
        Assert.Equal("To Clerk", Assert.Single(_chat.GetWhisperRoomList().Single().messageList).Message);
        Assert.Equal(1, _chat.UnReadCountByChatTab[ChatTabType.PRIVATE]);
    }

    /// <summary>Of too much that was said meanwhile he reads the end, and nothing before it as if it belonged there.</summary>
    [Theory, InlineData(30, 32), InlineData(60, 50)]
    public void ALostLineLosesAndDoublesNothing(int count, int known)
    {
        string[] Heard() =>
            [.. _chat.GetPublicTopicMessages()!.Where(static said => said.Message != "").Select(static said => said.Message)];

        _chat.SubscribePublicTopic();
        _game.Until(() => _chat.IsSubscribedTopic("@public"));
        Shout("one");
        Shout("two");
        _game.Until(() => Heard().Length == 2);
        Next(() => Whisper("before"));
        _chat.Object.Active = false;
        string[] missed = [.. Enumerable.Range(3, count).Select(static number => $"{number}")];
        foreach (var text in missed)
            Shout(text);
        WhisperUntilTaken("meanwhile");
        _chat.Object.Active = true;
        _game.Until(() => Heard()[^1] == missed[^1] && _chat.GetWhisperMessages(_benId).Count == 2);
        string[] all = ["one", "two", .. missed];
        Assert.InRange(Heard().Length, known, all.Length); // the old line may have brought some before it was gone
        Assert.Equal(all.TakeLast(Heard().Length), Heard());
        Assert.Equal(["before", "meanwhile"], _chat.GetWhisperMessages(_benId).Select(static said => said.Message));
    }

    [Fact]
    public void NobodyHearsNonsenseOrTheUnwanted()
    {
        Whisper("no record", "soup");
        Whisper("nothing at all", "");
        Assert.Equal("Hello", Next(() => Whisper("Hello")).Message);

        string[] Heard() => [.. _chat.GetPublicTopicMessages()!.Select(static said => said.Message)];
        _chat.SubscribePublicTopic();
        Shout("Hello, everybody");
        _game.Until(() => Heard().Length == 1);
        _game.Finish(_chat.ExecuteAddBlackList(_benId, Assert.Null, null));
        Assert.Empty(Heard());
        Shout("Everybody?");
        WhisperUntilTaken("Hello?");
        _chat.SendPublicMessage("Silence.");
        _game.Until(() => Heard().Length > 0);
        Assert.Equal(["Silence."], Heard());
        Assert.Equal("Silence.", Next(() => _chat.SendWhisperMessage(_benId, "Silence.")).Message);
        Assert.Equal(["Hello", "Silence."], _chat.GetWhisperMessages(_benId).Select(static said => said.Message));

        // Who lets him in again reads what he has missed.
        _game.Finish(_chat.ExecuteRemoveBlackList(_benId, Assert.Null, null));
        _game.Until(() => Heard().Length == 3);
        Assert.Equal(["Hello, everybody", "Everybody?", "Silence."], Heard());
    }

    [Fact]
    public void FightersTalkAndCallForHelp()
    {
        _ben.Batch(new FriendPendingRequestDto([Me], 0));
        _game.Succeed((done, fail) => new FriendUserApiConnection().ExecuteApprove([_benId], _ => done(), fail, null));
        var battle = new SceneObject("Battle").Add<InGameChatWork>();
        _game.Succeed((done, fail) => new ADVUserApiConnection().ExecuteRead("quest-main-1-1", false, (_, _) => done(), fail, null));
        var battleId = "";
        _game.Succeed(
            (done, fail) =>
                new BattleApiConnection().ExecuteStart(
                    "quest-main-1-2",
                    GameSession.User.userGetBase.current_deck_id,
                    AutoMatchingType.OPEN,
                    null,
                    begun =>
                    {
                        battleId = begun.BattleId;
                        done();
                    },
                    fail,
                    null
                )
        );
        battle.SubscribeBattleTopic(battleId);
        var calls = new List<string>();
        _voice.OnPublish += message => calls.Add(message.UserInput);
        var calling = VeltoCommonSetting.chat.HELP_PREFIX + _benId;
        _voice.Subscribe(calling);
        _game.Until(() => _voice.SubscribedTopics.Contains(calling));
        var heard = new List<ChatMessageData>();
        battle.OnPublishBattleTopic += heard.Add;
        _game.Until(battle.CanChat);
        _game.Until(() => battle.IsSubscribedTopic("@" + battleId));
        // Ben is in the same battle, and blocked.
        _game.Finish(_chat.ExecuteAddBlackList(_benId, Assert.Null, null));
        _ben.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        _ben.Batch(new BattleStartByIdRequestDto("quest-main-1-2", battleId, "", "recommend", 0));
        Shout("Me first!", "@" + battleId);
        Assert.Null(Say(() => battle.SendBattlePhrase("Charge!")));
        _game.Until(() => heard.Count > 0);
        Assert.True(heard is [{ Message: "Charge!", IsSelf: true }]);

        // The second time there is nobody left to call.
        for (var time = 0; time < 2; time++)
        {
            (bool, ErrorData?)? outcome = null;
            battle.SendHelpToFriends("quest-main-1-2", (isPubError, error) => outcome = (isPubError, error), null);
            _game.Until(() => outcome is not null);
            Assert.Equal((false, null), outcome);
        }
        Say(() => battle.PublishMessage(calling, "That was all."));
        _game.Until(() => calls.Contains("That was all."));
        Assert.Equal(["Help, please!", "That was all."], calls);
    }

    [Fact]
    public void WhatTheSenderWroteIsKeptWithinBounds()
    {
        _voice.Whisper(Me, (int)ChatMessageType.STAMP, "", """{"name":"Ben","stampId":"../master"}"""u8.ToArray());
        var rude = Next(() =>
            Whisper(
                "Up\n\ndown" + string.Concat(Enumerable.Repeat("𠮷", 140)),
                """{"name":"Benedict the\nEndless","leaderAssetId":"../../secret","limitBreakCount":-7,"leaderRarity":99}"""
            )
        );
        Assert.Equal("Updown" + string.Concat(Enumerable.Repeat("𠮷", 134)), rude.Message);
        Assert.Equal(("Ben", "", 0, default), (rude.Name, rude.LeaderAssetId, rude.LimitBreakCount, rude.LeaderRarity));
        Assert.Equal("", Next(() => Whisper("Guess who", """{"name":null,"leaderAssetId":null}""")).LeaderAssetId);
    }

    public void Dispose()
    {
        _game.Dispose();
        _ben.Dispose();
        _server.Dispose();
        Files.Clear(_folder);
    }
}
