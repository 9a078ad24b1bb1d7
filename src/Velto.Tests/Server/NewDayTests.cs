using Velto.Server;

namespace Velto.Tests;

/// <summary>Days, weeks and months of the game begin for everybody at five in the morning of Japan, and not a moment before.</summary>
public sealed class NewDayTests() : ServedTest(new() { Clock = new ClockFrom("2026-02-25") })
{
    const string Hunt = "event-stocktaking";

    [Theory]
    [InlineData("2026-03-03", "week", "month", "ever")] // a Tuesday
    [InlineData("2026-03-09", "month", "ever")] // a Monday
    [InlineData("2026-04-01", "week", "ever")]
    [InlineData("2026-06-01", "ever")]
    public void WhatIsCountedBeginsAnewInItsTime(string day, params string[] kept)
    {
        var clerk = Enter("Wren");
        var clock = (ClockFrom)_server.Settings.Clock;
        clock.Skip(ClockFrom.Read(day + "T04:30")!.Value - clock.GetUtcNow());
        Notice();
        Change(clerk, CountOnce);
        var all = Counted();
        Assert.Equal(10, all.Count);

        clock.Skip(TimeSpan.FromMinutes(20));
        Notice();
        Assert.Equal(all, Counted());
        clock.Skip(TimeSpan.FromMinutes(10));
        Notice();
        Assert.Equal(all.Where(each => kept.Contains(each.Time)), Counted());
        // What he has counted in the week is paid by the very grade that it has reached.
        var letters = clerk.Batch(new PresentListRequestDto([new() { tab = "term" }], 0)).presentList.list[0].presents;
        Assert.Equal(
            kept.Contains("week") ? [] : ["Stocktaking: grade D. Thank you for counting."],
            letters.Select(static letter => letter.description).Where(static about => about.StartsWith("Stocktaking")).Distinct()
        );

        // Any call brings the player up to now.
        void Notice() => clerk.Batch(new UserGetBaseRequestDto(0));

        List<(string Time, string What)> Counted()
        {
            List<(string Time, string What, int Count)> counts = [];
            Change(clerk, player => counts = [.. CountsOf(player)]);
            return [.. counts.Where(static each => each.Count > 0).Select(static each => (each.Time, each.What))];
        }
    }

    /// <summary>The game asks for the day of the start to know whether the day's clears are today's.</summary>
    [Fact]
    public void ABattleThatLastsThroughTheNightCountsForTheNewDay()
    {
        const string Quest = "quest-main-1-2";
        var clerk = Enter("Wren");
        var clock = (ClockFrom)_server.Settings.Clock;
        clock.Skip(TimeSpan.FromHours(16)); // four in the morning
        clerk.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        var battle = clerk.Batch(new BattleStartRequestDto(Quest, "solo", "", 0)).battleStart.battle_id;
        clock.Skip(TimeSpan.FromHours(2));
        var info = clerk.Batch(new BattleGetInfoRequestDto(battle, 0)).battleGetInfo;
        for (var wave = 0; wave < info.wave.Length; wave++)
            clerk.Batch(BattleReports.WaveOf(info, wave));
        clerk.Batch(BattleReports.ResultOf(battle));
        var quest = clerk.Batch(new UserGetQuestRequestDto(0)).userGetQuest.list.Single(static each => each.quest_id == Quest);
        Assert.Equal((1, Player.DayOf(_server.Api.Now)), (quest.clear_count.daily, Player.DayOf(quest.time.start)));
    }

    static void CountOnce(Player player)
    {
        player.Quests.Add(
            new()
            {
                quest_id = "quest-daily-post",
                clear_count = new() { daily = 1, total = 1 },
                time = new(),
            }
        );
        player.Gachas.Add(
            new()
            {
                gacha_id = "gacha-tide-paid",
                execute_count = new() { daily = 1, total = 1 },
                time = new(),
            }
        );
        player.Exchanges[0].count = new()
        {
            daily = 1,
            monthly = 1,
            total = 1,
        };
        player.HuntRates.Add(
            new()
            {
                event_schedule_id = Hunt,
                daily_count = 1,
                matching_rate = 300, // what grade D asks for
                time = new(),
            }
        );
        foreach (var id in (string[])["mission-daily-3", "mission-weekly-1", "mission-normal-1"])
        {
            player.Missions.RemoveAll(mission => mission.mission_id == id);
            player.Missions.Add(
                new()
                {
                    mission_id = id,
                    current = 1,
                    phase = [],
                    time = new(),
                }
            );
        }
        player.Notes.Spent = 1;
    }

    static IEnumerable<(string Time, string What, int Count)> CountsOf(Player player)
    {
        var exchange = player.Exchanges[0].count;
        yield return ("day", "clears", player.Quests[^1].clear_count.daily);
        yield return ("day", "draws", player.Gachas[^1].execute_count.daily);
        yield return ("day", "swaps", exchange.daily);
        yield return ("day", "hunts", player.HuntRates[^1].daily_count);
        yield return ("day", "deeds", Deeds("mission-daily-3"));
        yield return ("week", "deeds", Deeds("mission-weekly-1"));
        yield return ("week", "counted shelves", player.HuntRates[^1].matching_rate);
        yield return ("month", "swaps", exchange.monthly);
        yield return ("month", "money", player.Notes.Spent);
        yield return ("ever", "deeds", Deeds("mission-normal-1"));

        int Deeds(string mission) => player.Missions.Find(each => each.mission_id == mission)?.current ?? 0;
    }
}
