using Velto.Desktop;
using Velto.Server;

namespace Velto.Tests;

/// <summary>Wherever the player lives, game and services mean the same hours, and he reads his own.</summary>
[Collection(nameof(Alone))] // the time zone is the whole process's
public sealed class HoursTests : IDisposable
{
    const long Hour = 3_600_000;

    sealed class Hand(DateTimeOffset start) : TimeProvider
    {
        readonly long _from = Environment.TickCount64;
        public TimeSpan By;

        public override DateTimeOffset GetUtcNow() => start + By + TimeSpan.FromMilliseconds(Environment.TickCount64 - _from);
    }

    readonly string? _zone = Environment.GetEnvironmentVariable("TZ");

    static void LiveIn(string? zone)
    {
        Environment.SetEnvironmentVariable("TZ", zone);
        TimeZoneInfo.ClearCachedData();
    }

    public void Dispose()
    {
        LiveIn(_zone);
        Leftovers.Forget();
    }

    static void StartUp(GameSession session) =>
        Assert.Null(session.Await<ErrorData?>(done => ServiceContainer.Instance.Run(GameSession.Works.StartUpWork.Init(done, null))));

    static void FoundAGuild(GameServer server, GameSession session)
    {
        StartUp(session);
        BattleStart.Change(
            server,
            static (player, call) =>
            {
                (player.Point("gold").current, player.Point("rank").current) = (5_000_000, 60);
                QuestBook.Of(call, "quest-main-1-5").time.clear = call.Now;
            }
        );
        StartUp(session);
        var works = GameSession.Works;
        var emblem = works.EmblemDataManager.GetEmblemDataList(EmblemType.DEFAULT)[0].EmblemId;
        session.Await<IGuildData?>(done =>
            works.GuildWork.ExecuteCreateGuild("Tide", "words", emblem, true, 5, done, session.Refused, null)
        );
    }

    [ZoneTheory]
    [InlineData("Asia/Tokyo")]
    [InlineData("Europe/Berlin")]
    [InlineData("Europe/London")] // had another offset in January 1970
    [InlineData("Europe/Moscow")] // Japan's midnight lies in the evening's hours
    [InlineData("Asia/Kolkata")]
    [InlineData("America/Chicago")] // Japan's midnight lies in the morning's hours
    [InlineData("Australia/Lord_Howe")] // clocks change by half an hour
    public void TheGamesHoursAreThePlayersOwn(string zone)
    {
        LiveIn(zone);
        var wrong = new List<string>();
        foreach (var day in new[] { "2026-07-15", "2026-12-15" })
        {
            var midnight = new DateTimeOffset(DateTime.SpecifyKind(DateTime.Parse(day), DateTimeKind.Local));
            var clock = new Hand(midnight) { By = TimeSpan.FromHours(10.5) };
            using var server = SteadyServer.Start(new() { Seed = 3, Clock = clock });
            using var session = new GameSession(server);
            var works = GameSession.Works;
            FoundAGuild(server, session);
            foreach (var hour in new[] { 7.5, 11.5, 12.5, 13.5, 17.5, 20.5, 21.5 })
            {
                clock.By = TimeSpan.FromHours(hour);
                StartUp(session);
                var rush = works.EventTopWork.GetTermData(works.EventScheduleDataManager.GetData("event-rush-hour"));
                var told = rush is { Start.Ticks: > 0 } ? $"{rush.Start:HH:mm}-{rush.End:HH:mm}" : "closed";
                var due = hour switch
                {
                    < 10 => "07:00-10:00",
                    > 12 and < 14 => "12:00-14:00",
                    > 17 => "17:00-22:00",
                    _ => "closed",
                };
                Check(hour, "rush hour", due, told);
                var isTide = hour is 12.5 or 20.5;
                var isGranted = false;
                BattleStart.Change(server, (_, call) => isGranted = QuestBook.Boosted(call));
                Check(hour, "tide granted", isTide, isGranted);
                Check(hour, "tide shown", isTide, works.UserGuildDataManager.IsXBoostTime());
                var tide = works.EventScheduleDataManager.GetData("event-spring-tide");
                Check(hour, "tide among the events", isTide, works.EventScheduleDataManager.IsOpenEventWithTerm(tide));
                var bells = works.EventTopWork.GetTermData(works.EventScheduleDataManager.GetData("event-on-time"))!;
                var tuesday = midnight.Date.AddDays(DayOfWeek.Tuesday - midnight.DayOfWeek);
                Check(
                    hour,
                    "the bells",
                    (DateUtils.GetDayStart(tuesday), DateUtils.GetDayStart(tuesday.AddDays(3))),
                    (DateUtils.ToUnixTime(bells.Start), DateUtils.ToUnixTime(bells.End))
                );
                var starts = works.UserGuildDataManager.GetXBoostStarts()!.Select(static start => $"{start:HH:mm}");
                Check(hour, "tide's hours", "12:00,20:00", string.Join(",", starts));
            }
            // A change of something else leaves Spring Tide where it is.
            var guild = works.UserGuildDataManager.GetUserGuild()!;
            session.Await<GuildTopData?>(done => works.GuildWork.ExecuteUpdateGuild(guild, done, session.Refused, null));
            Check(21.5, "tide can be moved", true, works.UserGuildDataManager.IsEditXBoostEnabled());

            var monday = new DateTimeOffset(2026, 12, 14, 5, 0, 0, TimeSpan.FromHours(9)).ToOffset(midnight.Offset);
            var hourOfMonday = DateTimeStringUtils.GetShortTimeString(monday.DateTime);
            Check(
                5,
                "new day",
                $"{hourOfMonday}; {monday.DayOfWeek}, {hourOfMonday}",
                LocalHours.Tell(server.Api.Data, "{new-day}; {new-monday}")
            );

            void Check<T>(double hour, string what, T due, T found)
            {
                if (!Equals(due, found))
                    wrong.Add($"{day} {hour}: {what} {found}, not {due}");
            }
        }
        Assert.Empty(wrong);
    }

    [ZoneTheory]
    [InlineData("Europe/Berlin", "2027-03-27T11:15Z")]
    [InlineData("America/Santiago", "2027-04-03T14:15Z")]
    [InlineData("Australia/Lord_Howe", "2027-10-02T01:15Z")]
    [InlineData("Europe/Berlin", "2027-06-01T11:15Z", "America/Chicago")] // he has travelled, or his machine had a wrong zone
    public void TheyAreHisOwnAlsoWhenHisClockIsAnotherInTheMorning(string evening, string start, string? morning = null)
    {
        LiveIn(evening);
        var clock = new Hand(DateTimeOffset.Parse(start));
        DateUtils.Follow(clock);
        using var server = SteadyServer.Start(new() { Seed = 3, Clock = clock });
        using var session = new GameSession(server);
        var works = GameSession.Works;
        FoundAGuild(server, session);
        var wrong = new List<string>();
        for (var hour = 0; hour < 44; hour++)
        {
            clock.By = TimeSpan.FromHours(hour);
            // Who plays on through the night means the same as the services; who comes back in the morning has his own hours again.
            var isNextDay = hour >= 20;
            if (hour == 20)
            {
                Environment.SetEnvironmentVariable("TZ", morning ?? evening);
                StartUp(session);
            }
            var own = DateUtils.NowDateTime();
            BattleStart.Change(
                server,
                (_, call) =>
                {
                    Check(
                        "rush hour",
                        own.Hour is >= 7 and < 10 or 12 or 13 or >= 17 and < 22,
                        IsRush(),
                        Conditions.Met(call, "set-rush-hours")
                    );
                    Check("tide", own.Hour is 12 or 20, works.UserGuildDataManager.IsXBoostTime(), QuestBook.Boosted(call));
                }
            );
            if (
                isNextDay
                && string.Join(",", works.UserGuildDataManager.GetXBoostStarts()!.Select(static each => $"{each:HH:mm}"))
                    is not "12:00,20:00"
                        and var told
            )
                wrong.Add($"{own}: tide's hours {told}");

            void Check(string what, bool due, bool shown, bool granted)
            {
                if (shown != granted || isNextDay && shown != due)
                    wrong.Add($"{own}: {what} shown {shown}, granted {granted}");
            }
        }
        Assert.Empty(wrong);

        bool IsRush() => works.ConditionDataManager.CheckConditionSetSatisfied(works.ConditionDataManager.GetData("set-rush-hours"));
    }

    // Twelve to two and six to eleven in Karachi, where Japan is four hours ahead; one hour from Japan they are three hours later.
    [ZoneTheory]
    [InlineData("Asia/Karachi", 9, 1, false, 3)]
    [InlineData("Asia/Karachi", 12, 1, true, 2)]
    [InlineData("Asia/Karachi", 15, 2, false, 3)]
    [InlineData("Asia/Karachi", 19, 2, true, 4)]
    [InlineData("Asia/Karachi", 22, 2, true, 1)]
    [InlineData("Asia/Karachi", 23.5, 0, false, 0)]
    [InlineData("Asia/Manila", 1, 2, true, 1)]
    public void AHuntsHoursAreNumberedInThePlayersOwnDay(string zone, double hour, int number, bool isOpen, int left)
    {
        LiveIn(zone);
        var now = new DateTimeOffset(new DateTime(2026, 7, 15).AddHours(hour)).ToUnixTimeMilliseconds();
        DayHours[] hours = [new(16 * Hour, 18 * Hour), new(22 * Hour, 27 * Hour)];
        Assert.Equal(new(number, isOpen, left * Hour), HuntHours.At(hours, now));
    }

    [Fact]
    public void StaminaComesBackAfterAClockThatWasAhead()
    {
        var clock = new Hand(new(2026, 12, 28, 12, 0, 0, default)) { By = TimeSpan.FromHours(9) };
        using var server = SteadyServer.Start(new() { Seed = 3, Clock = clock });
        using var session = new GameSession(server);
        StartUp(session);
        BattleStart.Change(server, static (player, call) => player.SpendStamina(call, 15));
        clock.By = TimeSpan.Zero;
        StartUp(session);
        var before = GameSession.Works.UserPointDataManager.GetData(PointType.STAMINA)!.Current;
        clock.By = TimeSpan.FromMinutes(11);
        StartUp(session);
        Assert.Equal(before + 2, GameSession.Works.UserPointDataManager.GetData(PointType.STAMINA)!.Current);
    }

    // At three o'clock it is two again: twenty minutes lie between the messages.
    [ZoneFact]
    public void WhatIsSaidInTheHourThatComesTwiceStandsBelow()
    {
        LiveIn("Europe/Berlin");
        var first = DateTimeOffset.Parse("2026-10-25T02:50+02:00").ToUnixTimeMilliseconds();
        var list = new ChatMessageList();
        foreach (var (id, minutes) in new[] { (1, 0), (2, 20) })
            list.AddMessage(new(new Whisko.Transport.Publish { MessageId = id, Time = first + minutes * 60_000 }, new ChatBasicData()));
        Assert.Equal([1, 2], list.Select(static message => message.MessageId));
    }

    // 23 hours lie between two local midnights there.
    [ZoneTheory]
    [InlineData("Europe/Berlin", "2027-03-28T21:00Z")]
    [InlineData("America/New_York", "2027-03-14T21:00Z")]
    public void ANewDayIsNoticedWhenTheClocksGoForward(string zone, string text)
    {
        LiveIn(zone);
        var now = DateTimeOffset.Parse(text).ToUnixTimeMilliseconds();
        Assert.Equal(1, DateUtils.GetDiffDays(DateUtils.ToServerDateTime(now), DateUtils.ToServerDateTime(now - 9 * Hour)));
    }
}

/// <summary>Left out on Windows, where a process can't live in another time zone.</summary>
file static class Zones
{
    public static readonly string? Skip = OperatingSystem.IsWindows() ? "TZ has no effect on Windows" : null;
}

public sealed class ZoneTheoryAttribute : TheoryAttribute
{
    public ZoneTheoryAttribute() => Skip = Zones.Skip;
}

public sealed class ZoneFactAttribute : FactAttribute
{
    public ZoneFactAttribute() => Skip = Zones.Skip;
}
