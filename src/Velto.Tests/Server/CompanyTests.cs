/*
 * Tests battles that several players share on one server. The constructor makes Anna the host and
 * ties the others to her: one friend, one member of her guild and one stranger. A test usually
 * opens a battle with Begin, brings a guest in with Join, and lets Win report the waves as Anna
 * and collect the result for both sides. Rules that depend on the quest or on a player's purse are
 * set up by changing the server's own data before the step that reads them.
 */
using Velto.Server;

namespace Velto.Tests;

/// <summary>Who may come to whose battle, what it costs him, and what is told of all who have fought.</summary>
public sealed class CompanyTests : ServedTest
{
    const string Quest = "quest-main-1-2";
    readonly ApiClient _anna,
        _friend,
        _member,
        _stranger;

    public CompanyTests()
        : base(new() { Start = PlayerStart.Rank5, Seed = 5 })
    {
        _anna = Enter("Anna");
        _friend = Enter("Ben");
        _member = Enter("Cora");
        _stranger = Enter("Dan");
        // The first story must be read before the quest that these tests fight is open to a
        // player; one whose quests are cleared is no longer offered the battle.
        foreach (var player in new[] { _anna, _friend, _member, _stranger })
            player.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        Befriend(_anna, _friend);
        var guild = _anna.Batch(new GuildCreateRequestDto("Chairs", "Sit.", null, true, 5, 0)).guildCreate.guild.guild_id;
        // Nobody confirms this request, yet the tests count on the membership from here on.
        _member.Batch(new GuildMemberPendingRequestDto([guild], 0));
    }

    string Begin(string room) => _anna.Batch(new BattleStartRequestDto(Quest, room, "", 0)).battleStart.battle_id;

    /// <summary>
    /// Being turned away comes back as the response type "end" and not as a refused call, so Batch
    /// serves both outcomes. The relation is what the guest himself states, and it decides what the
    /// battle costs him.
    /// </summary>
    static string Join(ApiClient player, string battle, string relation) =>
        player.Batch(new BattleStartByIdRequestDto(Quest, battle, "", relation, 0)).battleStartById.response_type;

    /// <summary>
    /// The stranger sits in Anna's chat group in each row, so membership alone doesn't open a
    /// closed room to him; only a call to that group does. A call to the guild leaves him outside,
    /// and a solo battle is shown to nobody.
    /// </summary>
    [Theory]
    [InlineData("open", null, true, true, true)]
    [InlineData("closed", null, true, true, false)]
    [InlineData("closed", "recommend_guild", true, true, false)]
    [InlineData("closed", "recommend_group", true, true, true)]
    [InlineData("solo", null, false, false, false)]
    public void WhomABattleIsShownHeMayJoinAndNobodyElse(string room, string? called, bool friend, bool member, bool stranger)
    {
        var group = _anna.Batch(new ChatCreateRequestDto("The hall", 0)).chatCreate.created_chat_id;
        _stranger.Batch(new ChatJoinRequestDto(group, 0));
        var battle = Begin(room);
        if (called is not null)
            _anna.Batch(new BattleCallRescueRequestDto(battle, Quest, called, called == "recommend_group" ? group : null, 0));
        foreach (var (player, mayCome) in new[] { (_friend, friend), (_member, member), (_stranger, stranger) })
        {
            var offers = player.Batch(new QuestListRecommendRequestDto(0)).questListRecommend.normals;
            // The list and the door must agree: whoever isn't offered the battle can't enter it by
            // knowing its id either.
            Assert.Equal(mayCome, offers.Any(offer => offer.battle_id == battle));
            Assert.Equal(mayCome ? "success" : "end", Join(player, battle, "normal"));
        }
    }

    [Fact]
    public void NobodyIsLedToWhereHeFindsNobodyOrWhomHeHasBlockedOrMayNotFight()
    {
        var battle = Begin("open");
        var rooms = new BattleRooms(_server.Api);
        Assert.True(IsOffered(_stranger));
        var beginner = Enter("Eve");
        Change(beginner, static player => player.Quests.Clear());
        Assert.False(IsOffered(beginner));

        // Tells the server that the room stands empty. The battle is then no longer offered, and
        // the friend who starts an open one gets a battle of his own instead of being led into
        // this one.
        rooms.Present(battle, [], false);
        Assert.False(IsOffered(_stranger));
        Assert.NotEqual(battle, Start(_friend));
        rooms.Present(battle, [_anna.UserId], false);
        Assert.True(IsOffered(_stranger));

        _stranger.Batch(new BlacklistAddRequestDto(_anna.UserId, 0));
        Assert.False(IsOffered(_stranger));
        // The first block is lifted before Anna sets hers, so each direction is tested alone.
        // Either of them hides the battle.
        _stranger.Batch(new BlacklistRemoveRequestDto(_anna.UserId, 0));
        _anna.Batch(new BlacklistAddRequestDto(_stranger.UserId, 0));
        Assert.False(IsOffered(_stranger));
        Assert.Equal("end", Join(_stranger, battle, "normal"));

        bool IsOffered(ApiClient player) =>
            player.Batch(new QuestListRecommendRequestDto(0)).questListRecommend.normals.Any(offer => offer.battle_id == battle);
        static string Start(ApiClient player) => player.Batch(new BattleStartRequestDto(Quest, "open", "", 0)).battleStart.battle_id;
    }

    [Theory]
    [InlineData("friend", 0)]
    [InlineData("normal", 1)]
    public void HelpForAFriendUsesUpNoTry(string relation, int tries)
    {
        // This is the record the server itself works with, so a limit set on it below takes effect
        // at once.
        var quest = _server.Api.Data.Get<QuestMasterResponseData>(Quest);
        Win(Begin("open"), _friend, relation);
        Assert.Equal(tries, Tries());
        var battle = Begin("open");
        // With one try a day, a normal helper has already used his. A friend's count is still 0,
        // so he first has to win alone. Both then are refused a battle of their own, and both may
        // still join as a friend.
        quest.count_restriction = new() { daily = 1 };
        if (tries == 0)
            _friend.Win(Quest);
        Assert.NotEmpty(_friend.Refused(new BattleStartRequestDto(Quest, "solo", "", 0)));
        Assert.Equal("success", Join(_friend, battle, "friend"));

        int Tries() =>
            _friend.Batch(new UserGetQuestRequestDto(0)).userGetQuest.list.Single(quest => quest.quest_id == Quest).clear_count.daily;
    }

    /// <summary>
    /// Three waves for 30 make 10 a wave. A guest who comes after two waves pays 10, one who comes
    /// at the start pays 30, and a friend pays nothing. The host pays the full 30 each time and
    /// keeps 70 of 100.
    /// </summary>
    [Theory]
    [InlineData("normal", 0, 30)]
    [InlineData("normal", 2, 10)]
    [InlineData("friend", 0, 0)]
    public void WhoComesLaterPaysOnlyForWhatIsLeft(string relation, int wavesDone, int price)
    {
        _server.Api.Data.Get<QuestMasterResponseData>(Quest).stamina = 30; // for three waves
        Change(_friend, static player => player.Point("stamina").current = 100);
        Change(_anna, static player => player.Point("stamina").current = 100);
        var battle = Begin("open");
        var info = _anna.Batch(new BattleGetInfoRequestDto(battle, 0)).battleGetInfo;
        for (var wave = 0; wave < wavesDone; wave++)
            _anna.Batch(BattleReports.WaveOf(info, wave));
        Join(_friend, battle, relation);
        Assert.Equal((70, 100 - price), (Point(_anna, "stamina"), Point(_friend, "stamina")));
    }

    [Fact]
    public void AHostIsThankedForHisGuestAndTheGuestIsNot()
    {
        var battle = Begin("open");
        Join(_friend, battle, "normal");
        _friend.Batch(new BattleRetireRequestDto(battle, 0, 0, false, 0, 0, 0)); // he hasn't helped
        var (toHost, toGuest) = Win(battle, _stranger, "normal");
        // The thanks are a quarter of the gold before the guild's tax, so 90 gold and 10 tax would
        // bring 25. There is just one such reward, so the friend who retired brought none.
        Assert.Equal((toHost.gold + toHost.guild_tax) / 4, Assert.Single(toHost.additional_rewards).quantity);
        Assert.Empty(toGuest.additional_rewards);
    }

    (BattleResultResponseDto ToHost, BattleResultResponseDto ToGuest) Win(
        string battle,
        ApiClient guest,
        string relation,
        params string[] helpers
    )
    {
        var info = _anna.Batch(new BattleGetInfoRequestDto(battle, 0)).battleGetInfo;
        for (var wave = 0; wave < info.wave.Length; wave++)
        {
            // The guest comes in just before the last wave is reported, so the earlier waves pass
            // without him and he is there at the end.
            if (wave == info.wave.Length - 1)
                Assert.Equal("success", Join(guest, battle, relation));
            _anna.Batch(BattleReports.WaveOf(info, wave, [.. helpers.Select(id => new BattleWaveCompleteUserScoresDto { user_id = id })]));
        }
        var result = BattleReports.ResultOf(battle);
        return (_anna.Batch(result).battleResult, guest.Batch(result).battleResult);
    }

    [Fact]
    public void AHelperWhosePlaceWasTakenHasNoLineInTheResult()
    {
        var battle = Begin("open");
        // Read before the stranger joins, while the list still names the helper whose seat he will
        // take. Win reports scores for all of these ids, and the result must drop the one in the
        // second seat.
        var seats = _anna.Batch(new BattleGetInfoRequestDto(battle, 0)).battleGetInfo.party.Select(seat => seat.user_id).ToArray();
        var result = Win(battle, _stranger, "normal", seats).ToHost;
        Assert.Equal([seats[0], seats[2], seats[3]], result.score_detail.user_scores.Select(user => user.user_id));
        Assert.All(result.score_detail.user_scores, user => Assert.NotEmpty(user.name));
    }

    [Fact]
    public void TheResultOffersOnlyThoseWhoCanStillBecomeFriends()
    {
        Assert.Equal([_stranger.UserId], Offered());
        _stranger.Batch(new FriendPendingRequestDto([_anna.UserId], 0));
        Assert.Equal([_stranger.UserId], Offered()); // his question waits for an answer
        // This battle is joined before the block, because a blocked player couldn't enter it
        // afterwards. Win joins it once more, which has to succeed for someone already inside.
        var last = Begin("open");
        Join(_stranger, last, "normal");
        _anna.Batch(new BlacklistAddRequestDto(_stranger.UserId, 0));
        Assert.Empty(Offered(battle: last));
        _anna.Batch(new FriendPendingRequestDto([_member.UserId], 0));
        // Anna has asked Cora herself, so there is nothing left to offer. A question that comes
        // from the other side, as the stranger's did, leaves the offer standing.
        Assert.Empty(Offered(_member));

        IEnumerable<string> Offered(ApiClient? other = null, string? battle = null) =>
            Win(battle ?? Begin("open"), other ?? _stranger, "normal").ToHost.users.Select(user => user.user_id);
    }

    [Fact]
    public void WhoseGameEndsBeforeHeStandsPaysOnce()
    {
        var id = _anna.UserId;
        Give(_anna, stones: 100);
        var battle = Begin("solo");
        // Reports how often the player has risen, if a count is given, then asks to continue and
        // returns the stones left. Each count is paid for once: after the first payment a repeat
        // costs nothing, a count of 1 costs 5 more, 1 again nothing, and 2 another 5.
        int Continue(params int[] risen)
        {
            foreach (var count in risen)
                _anna.Batch(new BattleUpdateSnapshotRequestDto(battle, [new() { user_id = id, continue_count = count }], [1], 1, 0));
            _anna.Batch(new BattleContinueRequestDto(battle, 0));
            return _anna.Batch(new UserGetStoneRequestDto(0)).userGetStone.current;
        }
        var first = Continue();
        Assert.Equal(first, Continue());
        Assert.Equal(first - 5, Continue(1));
        Assert.Equal(first - 5, Continue(1));
        Assert.Equal(first - 10, Continue(2));
    }
}
