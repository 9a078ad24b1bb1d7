/*
 * Sends the server what is too large, too frequent, misplaced or implausible, and checks that it
 * refuses or caps it. The constructor runs anew for each test and gives it a server with a veteran
 * player, a logged-in ApiClient for game calls and a bare HttpClient for raw requests. The test
 * holds the clock, so waits pass by Skip. Some tests leave the server's door aside and drive
 * Transport or RoomSession directly. Dispose ends each test by asserting that the server recorded
 * no fault, so a refusal has to be an answer and not a crash.
 */
using System.Net;
using System.Net.Http.Json;
using Velto.Server;

namespace Velto.Tests;

/// <summary>Whatever a peer says of sizes, counts and waits has a bound.</summary>
public sealed class BoundsTests : IDisposable
{
    readonly ClockFrom _clock = new("2027-03-10");
    readonly GameServer _server;
    readonly ApiClient _client;
    readonly HttpClient _http;

    public BoundsTests()
    {
        _server = SteadyServer.Start(new() { Start = PlayerStart.Veteran, Clock = _clock });
        _client = new ApiClient(_server).Login();
        // Goes past any proxy set on the machine, which could otherwise answer in the server's
        // place.
        _http = new(new SocketsHttpHandler { UseProxy = false }) { BaseAddress = new(_server.BaseUrl) };
    }

    public void Dispose()
    {
        // Read while the server still lives, but asserted last, so that a failure here leaves
        // nothing open.
        var fault = _server.LastFault;
        _http.Dispose();
        _client.Dispose();
        _server.Dispose();
        Assert.Null(fault);
    }

    /// <summary>
    /// Each row sets one header. The notice page is served on a plain request and forbidden as soon
    /// as Origin or Host names another site. The Origin "null" is the literal text that browsers
    /// send for a page without an origin of its own.
    /// </summary>
    [Theory]
    [InlineData("/page/notice", "Accept", "text/html", HttpStatusCode.OK)]
    [InlineData("/page/notice", "Origin", "https://elsewhere.example", HttpStatusCode.Forbidden)]
    [InlineData("/ws", "Origin", "null", HttpStatusCode.Forbidden)]
    [InlineData("/page/notice", "Host", "elsewhere.example", HttpStatusCode.Forbidden)]
    [InlineData("/page/reward", "Accept", "text/html", HttpStatusCode.NotFound)]
    [InlineData("/page/ranking", "Accept", "text/html", HttpStatusCode.NotFound)]
    public void OnlyItsOwnPagesAndNamesAreServed(string path, string header, string value, HttpStatusCode expected)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, path) { Headers = { { header, value } } };
        Assert.Equal(expected, _http.Send(request).StatusCode);
    }

    [Fact]
    public async Task SmallRequestsGetNoHugeAnswers()
    {
        // The body is only 100,000 bytes, but split at its commas it would make 100,001 entries.
        var addresses = await _http.PostAsync("/assets/v1/ab/1/1", new StringContent(new string(',', 100_000)));
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, addresses.StatusCode);

        // The keys read0 to read49 all differ, but the call behind them is the same, so it is the
        // call that may stand only once in a batch.
        var reads = Enumerable.Range(0, 50).ToDictionary(static n => $"read{n}", UserDataRequestDto (_) => new UserGetWeaponRequestDto(0));
        Assert.Null(_client.Post<UserDataResponseDto>("/api", reads));
        Assert.Contains("only once", _client.Error!.message);
    }

    [Fact]
    public async Task ABodyInChunksIsCountedToo()
    {
        // No Content-Length is set on this request, so its size shows only while the body is being
        // read. One MiB must be more than ReadBody accepts.
        var context = new Microsoft.AspNetCore.Http.DefaultHttpContext { Request = { Body = new MemoryStream(new byte[1 << 20]) } };
        var transport = new Transport(_server.Api, "", "", Microsoft.Extensions.Logging.Abstractions.NullLogger.Instance);
        await Assert.ThrowsAsync<Refusal>(() => transport.ReadBody(context.Request));
    }

    [Fact]
    public void ARoomKeepsLittleForOneWhoDoesNotListen()
    {
        // Nothing ever reads from this outbox, so all that is sent piles up.
        var outbox = new Outbox();
        var session = new RoomSession("deaf") { Outgoing = outbox };
        var large = new Pallo.Entity.UserSession { UserId = new('x', 1 << 20) };
        for (var i = 0; i < 10; i++)
            session.Send("text", large);
        // Ten messages of over a million characters each overflow the outbox. The session still
        // keeps the newest, so one who has seen 8 can go on, but one who has seen only 1 can't,
        // because what followed is no longer held.
        Assert.True(outbox.Overflowed.IsCancellationRequested);
        Assert.True(session.CanResumeAfter(8));
        Assert.False(session.CanResumeAfter(1));
    }

    [Fact]
    public async Task GuessesOfAPassCodeMustWaitLongerAndLonger()
    {
        // Id and token stay the same for each request; only the path and the pass code change.
        async Task<HttpStatusCode> Ask(string path, string password) =>
            (
                await _http.PostAsJsonAsync(
                    path,
                    new
                    {
                        id = "anna",
                        password,
                        token = "hers",
                    }
                )
            ).StatusCode;
        await Ask("/account/save", "apple pie");
        // The eight wrong guesses run at the same time and may arrive in any order, so the test
        // asks only that some of them are turned away, not which.
        var answers = await Task.WhenAll(Enumerable.Range(0, 8).Select(n => Ask("/account/load", $"guess {n}")));
        Assert.Contains(HttpStatusCode.TooManyRequests, answers);
        // The wait must be over within a minute of the server's clock, and the right pass code
        // must then work: guessing delays the owner but doesn't lock her out.
        _clock.Skip(TimeSpan.FromMinutes(1));
        Assert.Equal(HttpStatusCode.OK, await Ask("/account/load", "apple pie"));
    }

    [Fact]
    public void ABattlesReportIsBelievedOnlySoFar()
    {
        _client.Refused(new BattleStartRequestDto("quest-tutorial-0", "solo", null, 0));
        var battle = _client.Batch(new BattleStartRequestDto("quest-main-1-2", "solo", "event-on-time", 0)).battleStart;
        BattleWaveCompleteRequestDto Wave(int wave, params BattleWaveCompleteUserTotalDamagesDto[] damages) =>
            new(battle.battle_id, wave, 1, battle.host_id, 1, 1, 1, 1, int.MaxValue, 1, battle.host_id, damages, [], 0, 0);
        // The refused report must leave wave 0 open, since the loop below sends that wave again
        // and expects it to be taken.
        _client.Refused(Wave(0, new BattleWaveCompleteUserTotalDamagesDto()));
        for (var wave = 0; wave < battle.wave.Length; wave++)
            _client.Batch(Wave(wave));
        // The absurd numbers don't get the report refused. It is answered, but the battle isn't
        // counted for the event it was started with, and no mission moves outside 0 to 999.
        var report = new BattleResultRequestDto(
            battle.battle_id,
            false,
            null,
            -1000,
            int.MaxValue,
            0,
            false,
            0,
            1,
            0,
            false,
            -1000,
            false,
            0
        );
        var answer = _client.Batch(report, new UserGetMissionRequestDto(1));
        Assert.Null(answer.battleResult.event_schedule_id);
        Assert.All(answer.userGetMission.list, static mission => Assert.InRange(mission.current, 0, 999));
    }

    [Fact]
    public void TheDaysLimitHoldsInsideADrawOfMany()
    {
        // Fetches a new token for each draw, so a refusal can't come from a used one.
        GachaDrawRequestDto Draw(int count) =>
            new("gacha-unclaimed", _client.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token, count, 0, 0);
        // Eleven draws of 9 make 99. Ten more would make 109 and are refused as a whole; one more
        // makes 100 and is allowed, which also shows that the refused draw used up nothing.
        for (var i = 0; i < 11; i++)
            _client.Batch(Draw(9));
        _client.Refused(Draw(10));
        _client.Batch(Draw(1));
    }

    [Fact]
    public void AGuildsNameAndHoursRestBetweenChanges()
    {
        var id = _client.Batch(new GuildGetMineRequestDto(0)).guildGetMine.guild.guild_id;
        GuildUpdateRequestDto Change(string name, int hour) => new(id, name, "", true, 0, [hour, 22], null!, 0);
        // Puts any earlier change of the guild far enough back for the next one to be accepted.
        _clock.Skip(TimeSpan.FromDays(31));
        _client.Batch(Change("Round Table", 7));
        // Only the name differs from the accepted change here, and only the hour in the next call,
        // so each error code can be traced to its own rule.
        Assert.Equal("guild.update.invalid_name", _client.Refused(Change("Side Table", 7)));
        Assert.Equal("guild.update.invalid_time_xboost", _client.Refused(Change("Round Table", 8)));
    }

    [Fact]
    public void ThingsAreTakenOnlyInTheirOwnPlaces()
    {
        var weapon = _client.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list[0].user_weapon_id;
        // The same list takes a bucket of elbow grease in the first hour's test, so it is this
        // item that doesn't belong there.
        _client.Refused(new WeaponEnhanceRequestDto(weapon, [], [new() { item_id = "item-dew-drop", quantity = 1 }], [], 0));
        _client.Refused(new DeckSortRequestDto("deck_4", [], "", 0));

        const string chain = "skill-chain-default-physical";
        DeckEditRequestDto Seat(DeckEditCharactersDto chair) => new("deck_1", [chair], "character-aria", false, 0);
        _client.Refused(Seat(new() { character_id = "character-aria", charge_set = [new() { skill_id = chain }] }));
        _client.Refused(
            Seat(new() { character_id = "character-aria", chain_set = [new() { skill_id = chain, from_type = new('x', 1000) }] })
        );
        // The same skill in the same deck is accepted once it sits in chain_set without the
        // overlong from_type, so the two refusals above weren't about the skill or the character.
        _client.Batch(Seat(new() { character_id = "character-aria", chain_set = [new() { skill_id = chain }] }));
    }
}
