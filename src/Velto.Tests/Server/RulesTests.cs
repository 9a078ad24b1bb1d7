using System.Globalization;
using System.Net;
using System.Text.RegularExpressions;
using Velto.Server;

namespace Velto.Tests;

/// <summary>What the features promise, played by calls alone, with a clock that is turned by hand.</summary>
public class RulesTests() : ServedTest(new() { Clock = new Clock(), Seed = 5 })
{
    sealed class Clock : TimeProvider
    {
        public DateTimeOffset Time = new(2026, 3, 2, 12, 0, 0, TimeSpan.FromHours(9)); // a Monday at noon

        public override DateTimeOffset GetUtcNow() => Time;

        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("isles", TimeSpan.FromHours(1), null, null);

        public void Turn(double hours) => Time = Time.AddHours(hours);
    }

    Clock _clock => (Clock)_server.Settings.Clock;

    [Fact]
    public void EachMorningBringsABiscuitAndSevenMakeAWeek()
    {
        var clerk = Enter("Wren");
        var days = new List<int>();
        for (var day = 0; day < 9; day++)
        {
            var today = Open();
            days.AddRange(today);
            _clock.Turn(1);
            Assert.Equal(today, Open()); // one a day, for whoever asks again
            _clock.Turn(23);
        }
        Assert.Equal([1, 2, 3, 4, 5, 6, 7], days);
        Assert.Equal(9, Point(clerk, "login_continuous"));

        // Who has got on in the story meanwhile has more to come for.
        Change(clerk, static player => Clear(player, "quest-main-2-4"));
        Assert.Equal(
            "campaign-pockets",
            Assert.Single(clerk.Batch(new LogincampaignOpenRequestDto(0)).logincampaignOpen.list).login_campaign_id
        );

        int[] Open() => [.. clerk.Batch(new LogincampaignOpenRequestDto(0)).logincampaignOpen.list.Select(each => each.day)];
    }

    [Fact]
    public void WhoeverWasAwayForLongIsWelcomedEachTime()
    {
        var clerk = Enter("Wren");
        Assert.Empty(Welcomes());
        _clock.Turn(5 * 24); // four mornings missed
        Assert.Empty(Welcomes());
        for (var time = 0; time < 2; time++)
        {
            _clock.Turn(6 * 24);
            Assert.Equal([1], Welcomes());
            _clock.Turn(24);
            Assert.Equal([2], Welcomes());
        }

        IEnumerable<int> Welcomes() =>
            clerk
                .Batch(new LogincampaignOpenRequestDto(0))
                .logincampaignOpen.list.Where(each => each.login_campaign_id == "campaign-chair")
                .Select(each => each.day);
    }

    [Fact]
    public void BreathComesBackAndDailyWorkBeginsAnewAtFive()
    {
        var clerk = Enter("Wren");
        clerk.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        clerk.Win("quest-main-1-2");
        Change(clerk, static player => player.Point("stamina").current = 4);
        _clock.Turn(0.25);
        Assert.Equal(7, Point(clerk, "stamina")); // one in five minutes
        _clock.Turn(10);
        var stamina = clerk.Batch(new UserGetPointRequestDto(0)).userGetPoint.list.Single(point => point.type == "stamina");
        Assert.Equal(stamina.max, stamina.current);

        UserGetMissionListResponseData? Mission(string id) =>
            clerk.Batch(new UserGetMissionRequestDto(0)).userGetMission.list.FirstOrDefault(mission => mission.mission_id == id);
        Assert.True(Mission("mission-weekly-1")?.current > 0);
        _clock.Turn(24);
        Assert.True(Mission("mission-weekly-1")?.current > 0);
        Assert.DoesNotContain(
            clerk.Batch(new UserGetMissionRequestDto(0)).userGetMission.list,
            mission => mission.mission_id.StartsWith("mission-daily") && mission.current > 0
        );
        _clock.Turn(7 * 24);
        Assert.False(Mission("mission-weekly-1")?.current > 0);
    }

    [Fact]
    public void AStoryIsAnnouncedOnlyToWhomeverItsDoorIsOpen()
    {
        var clerk = Enter("Wren");
        clerk.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        Assert.False(TibbTells());
        Change(clerk, static player => Clear(player, "quest-main-1-10"));
        Assert.True(TibbTells());

        bool TibbTells()
        {
            var told = Levels.Row(_server.Api.Data, "character", 10).exp;
            Change(
                clerk,
                player =>
                {
                    var tibb = player.Characters.Find(static each => each.character_id == "character-tibb")!;
                    (tibb.level, tibb.exp) = (9, told - 1);
                }
            );
            return clerk.Win("quest-main-1-2").characters.Single(static each => each.character_id == "character-tibb").open_quest;
        }
    }

    /// <summary>The board hides the mission that brings her.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoHasMetHerAlreadyHearsNothingOfHerMission(bool isHere)
    {
        const string Her = "character-aria-on-leave",
            Mission = "mission-normal-17";
        var clerk = Enter("Wren");
        Change(
            clerk,
            player =>
            {
                player.Missions.Add(
                    new()
                    {
                        mission_id = Mission,
                        current = 20,
                        phase = [new()],
                        time = new(),
                    }
                );
                if (isHere)
                    player.Characters.Add(new() { character_id = Her, time = new() });
            }
        );
        var told = clerk.Batch(new LogincampaignOpenRequestDto(0), new MissionPopupRequestDto(1)).missionPopup.popups;
        Assert.Equal(!isHere, told.Any(static popup => popup.mission_id == Mission));
    }

    /// <summary>A player can look up a chance for each thing, and another one for the last of ten.</summary>
    [Fact]
    public async Task TheArchDrawsWithTheChancesThatItShows()
    {
        const int Draws = 200;
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false }) { BaseAddress = new(_server.BaseUrl) };
        var page = await http.GetStringAsync("/page/gacha_ratio/gacha-set-somebody");
        var parts = page.Split("<h1 id=\"fixed\">");
        Assert.Equal(3, parts.Length); // a sure SR for all, and a sure SSR for paid stones
        var shown = Shown(parts[0]);
        var shownLast = Shown(parts[1]);

        var clerk = Enter("Wren");
        Give(clerk, stones: Draws * 50);
        Dictionary<string, int> drawn = [],
            drawnLast = [];
        for (var i = 0; i < Draws; i++)
        {
            var token = clerk.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token;
            var names = clerk
                .Batch(new GachaDrawRequestDto("gacha-somebody-ten", token, 1, 0, 0))
                .gachaDraw.rewards.Select(NameOf)
                .ToArray();
            foreach (var name in names[..^1])
                drawn[name] = drawn.GetValueOrDefault(name) + 1;
            drawnLast[names[^1]] = drawnLast.GetValueOrDefault(names[^1]) + 1;
        }
        AssertAlike(shown, drawn, Draws * 9);
        AssertAlike(shownLast, drawnLast, Draws);

        static Dictionary<string, double> Shown(string html) =>
            Regex
                .Matches(html, "<li>(.+?): ([0-9.]+) %</li>")
                .ToDictionary(
                    static line => WebUtility.HtmlDecode(line.Groups[1].Value),
                    static line => double.Parse(line.Groups[2].Value, CultureInfo.InvariantCulture) / 100
                );

        string NameOf(GachaDrawRewardsResponseData reward)
        {
            var weapon = _server.Api.Data.Get<WeaponMasterResponseData>(reward.weapon_id).name;
            return _server.Api.Data.Find<CharacterMasterResponseData>(reward.character_id) is { } person
                ? $"{weapon}, with {person.name}"
                : weapon;
        }

        // Pearson's test: by chance alone, its sum passes this bound in fewer than one of ten thousand runs.
        static void AssertAlike(Dictionary<string, double> shown, Dictionary<string, int> drawn, int all)
        {
            Assert.Equal(1, shown.Values.Sum(), 3);
            Assert.Empty(drawn.Keys.Except(shown.Keys));
            var freedom = shown.Count - 1;
            var distance = shown.Sum(each => Math.Pow(drawn.GetValueOrDefault(each.Key) - each.Value * all, 2) / (each.Value * all));
            Assert.InRange(distance, 0, freedom + 5 * Math.Sqrt(2 * freedom));
        }
    }

    [Fact]
    public void TheArchAlsoGivesThingsAndChange()
    {
        var clerk = Enter("Wren");
        var before = Held();
        var drawn = new List<GachaDrawRewardsResponseData>();
        for (var day = 0; day < 2; day++, _clock.Turn(24))
        for (var i = 0; i < 10; i++)
        {
            Change(clerk, static player => player.Point("gold").current = 8000);
            var token = clerk.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token;
            drawn.AddRange(clerk.Batch(new GachaDrawRequestDto("gacha-unclaimed", token, 10, 0, 0)).gachaDraw.rewards);
        }
        Assert.Equal(["gacha_ticket", "gold", "item", "stone", "weapon"], drawn.Select(each => each.type).Distinct().Order());
        Assert.Equal(before + drawn.Where(each => each.type == "gacha_ticket").Sum(each => each.quantity), Held());
        Assert.Equal(drawn.Count(each => each.item_id == "item-loose-screw"), Items(clerk, "item-loose-screw"));

        int Held() => Point(clerk, "gacha_ticket");
    }

    [Fact]
    public void StepsComeInOrderAndTheThirdIsSure()
    {
        var clerk = Enter("Wren");
        Give(clerk, stones: 1000);
        GachaDrawRequestDto Draw(int step) =>
            new($"gacha-third-time-{step + 1}", clerk.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token, 1, step, 0);

        Assert.NotEmpty(clerk.Refused(Draw(2)));
        for (var round = 0; round < 2; round++)
        {
            clerk.Batch(Draw(0));
            Assert.NotEmpty(clerk.Refused(Draw(0)));
            clerk.Batch(Draw(1));
            var last = clerk.Batch(Draw(2)).gachaDraw.rewards;
            Assert.Equal("SSR", _server.Api.Data.Find<WeaponMasterResponseData>(last[^1].weapon_id)!.rarity);
        }
    }

    void FinishTheFirstChapter(ApiClient clerk) =>
        Change(
            clerk,
            player =>
            {
                foreach (
                    var quest in _server
                        .Api.Data.All<QuestMasterResponseData>()
                        .Where(quest => quest.category == "main" && quest.chapter == 1)
                )
                    Clear(player, quest.quest_id);
                player.Point("stamina").current = 300;
            }
        );

    [Fact]
    public void TheShortcutsDoorsOpenWithTheChapterAndTheHuntHasItsButtonInItsHours()
    {
        var clerk = Enter("Wren");
        Assert.Equal((2, 2, 0), (Top().character.unlock_chapter, Top().extra.unlock_chapter, Top().day_of_week.unlock_chapter));
        FinishTheFirstChapter(clerk);
        Assert.Equal((0, 0, 0), (Top().character.unlock_chapter, Top().extra.unlock_chapter, Top().labyrinth.unlock_chapter));
        Assert.Null(Top().special.time);
        Assert.Equal("condition.time.after_end", clerk.Refused(new BattleStartRequestDto("quest-rush-1", "solo", null, 0)));

        _clock.Turn(15); // seven in the evening here
        Assert.Null(Top().labyrinth);
        Assert.Equal(_clock.Time.AddHours(3).ToUnixTimeMilliseconds(), Top().special.time.end);
        clerk.Win("quest-rush-1");

        QuestTopResponseDto Top() => clerk.Batch(new QuestTopRequestDto(0)).questTop;
    }

    [Fact]
    public void TheCupboardTakesAKeyExceptOnceInTwoHours()
    {
        var clerk = Enter("Wren");
        FinishTheFirstChapter(clerk);
        Give(clerk, item: "item-wrong-key", quantity: 5);
        foreach (var (hours, keys) in ((double, int)[])[(0, 5), (1, 4), (1.5, 4)])
        {
            _clock.Turn(hours);
            clerk.Win("quest-cupboard-1");
            Assert.Equal(keys, Items(clerk, "item-wrong-key"));
        }
    }

    [Fact]
    public void AGuestOfAHuntSpendsHisDayLikeItsHostAndTheLastOneLosesALittle()
    {
        var host = Enter("Wren");
        var guest = Enter("Ben");
        FinishTheFirstChapter(host);
        FinishTheFirstChapter(guest);
        _clock.Turn(15); // seven in the evening
        var start = new BattleStartRequestDto("quest-hunt-1", "open", "event-stocktaking", 0);
        UserGetHuntMatchingRateListResponseData Standing(ApiClient client) =>
            client.Batch(new UserGetHuntMatchingRateRequestDto(0)).userGetHuntMatchingRate.list.Single();
        var battle = host.Batch(start).battleStart.battle_id;

        void Hunted(int today) =>
            Change(
                guest,
                player =>
                    player.HuntRates = [
                        new()
                        {
                            event_schedule_id = "event-stocktaking",
                            daily_count = today,
                            matching_rate = 310,
                            time = new() { update = _clock.Time.ToUnixTimeMilliseconds() },
                        },
                    ]
            );
        Hunted(today: 10);
        Assert.Equal("condition.time.after_end", guest.Refused(start));
        Hunted(today: 9);
        Assert.Equal(battle, guest.Batch(start).battleStart.battle_id);

        var info = host.Batch(new BattleGetInfoRequestDto(battle, 0)).battleGetInfo;
        var scores = info
            .party.Select(party => new BattleWaveCompleteUserScoresDto
            {
                user_id = party.user_id,
                battle_score = party.user_id == guest.UserId ? 10 : 3000,
            })
            .ToArray();
        for (var wave = 0; wave < info.wave.Length; wave++)
            host.Batch(BattleReports.WaveOf(info, wave, scores));
        var result = BattleReports.ResultOf(battle);
        Assert.Equal(150, host.Batch(result).battleResult.hunt_rate.after);
        Assert.Equal(270, guest.Batch(result).battleResult.hunt_rate.after);
        guest.Refused(result);
        Assert.Equal((1, 10, 270), (Standing(host).daily_count, Standing(guest).daily_count, Standing(guest).matching_rate));
    }

    [Fact]
    public void AFloorOfTheStoreroomsTakesAKeyIsFoughtAloneAndIsAnnouncedOnce()
    {
        var clerk = Enter("Wren");
        var guest = Enter("Lark");
        FinishTheFirstChapter(clerk);
        FinishTheFirstChapter(guest);
        Assert.Equal(["quest-store-1"], NewFloors());
        Assert.Empty(NewFloors());
        Give(clerk, item: "item-wrong-key", quantity: 9);
        var keys = Items(clerk, "item-wrong-key");
        var battle = clerk.Batch(new LabyrinthStartRequestDto("quest-store-1", "solo", 0)).labyrinthStart;
        Assert.Equal((keys - 1, 0), (Items(clerk, "item-wrong-key"), battle.labyrinth_battle_count));
        clerk.Batch(new LabyrinthRestartRequestDto(battle.battle_id, 0));
        Assert.Equal(keys - 1, Items(clerk, "item-wrong-key"));
        clerk.Batch(new BattleCallRescueRequestDto(battle.battle_id, "quest-store-1", "normal", null, 0));
        Assert.Equal(
            "end",
            guest.Batch(new BattleStartByIdRequestDto("quest-store-1", battle.battle_id, null, "normal", 0)).battleStartById.response_type
        );

        // Friends see his best, not his last.
        Assert.Equal([300, 500, 500], new[] { 300, 500, 400 }.Select(Best));

        // One of its bosses fell while a skill had marked it.
        Assert.Equal(1400, Visit(damage: 1000, points: 0, [4000, 0, 0, 0]));
        Assert.Equal(1400, Best(0));

        int Best(int points)
        {
            Visit(damage: 0, points, [0, 0, 0, 0]);
            return clerk.Batch(new UserGetLabyrinthRequestDto(0)).userGetLabyrinth.score_detail.max_score;
        }

        int Visit(int damage, int points, int[] bonuses)
        {
            var id = clerk.Batch(new LabyrinthStartRequestDto("quest-store-1", "solo", 0)).labyrinthStart.battle_id;
            foreach (var (wave, bonus) in bonuses.Index())
                clerk.Batch(new LabyrinthWaveCompleteRequestDto(id, wave, 0, 1, 1, 0, 0, 0, damage, points, bonus, 0));
            return clerk.Batch(new LabyrinthResultRequestDto(id, false, "", 0, 0, 0, 0, 0, 0, 0, false, 0)).labyrinthResult.score;
        }

        IEnumerable<string> NewFloors() =>
            clerk
                .Batch(new LabyrinthTopRequestDto("event-storerooms", 0))
                .labyrinthTop.list.Where(static floor => floor.is_new)
                .Select(static floor => floor.quest_id);
    }

    [Fact]
    public void StocktakingKeepsItsHoursAndPaysOnMondayAndBellsRingForOnesGuild()
    {
        var clerk = Enter("Wren");
        FinishTheFirstChapter(clerk);
        Give(clerk, item: "item-wrong-key", quantity: 5);

        Assert.Equal(
            "condition.day_of_time.after_end",
            clerk.Refused(new BattleStartRequestDto("quest-hunt-1", "solo", "event-stocktaking", 0))
        ); // four in the morning here
        _clock.Turn(15); // seven in the evening
        Assert.True(clerk.Win("quest-hunt-1").hunt_rate.after > 0);
        int Letters(string about) =>
            clerk
                .Batch(new PresentListRequestDto([new() { tab = "term" }], 0))
                .presentList.list[0]
                .presents.Count(present => present.description.StartsWith(about));
        Assert.Equal(0, Letters("Stocktaking"));
        _clock.Turn(7 * 24);
        Assert.True(Letters("Stocktaking: grade E") > 0);

        _clock.Turn(24); // the bells ring from Tuesday on
        Change(clerk, static player => player.Point("rank").current = 20);
        clerk.Batch(new GuildCreateRequestDto("Long Table", "Soup.", "emblem-biscuit-tin", true, 10, 0));
        var rung = Enumerable.Range(0, 14).Sum(_ => clerk.Win("quest-bells-1").event_point);
        var together = Together(clerk);
        var own = clerk
            .Batch(new UserGetEventSchedulePointRequestDto(0))
            .userGetEventSchedulePoint.list.Single(static each => each.event_schedule_id == "event-on-time");
        Assert.Equal((rung, rung), (own.point, together["guild_event_schedule_point"]));
        var beasts = _server.Api.Data.Get<QuestMasterResponseData>("quest-bells-1").wave.Length;
        var reached = _server
            .Api.Data.Get<EventAchievementRewardMasterResponseData>("achievement-bells")
            .thresholds.Where(step => step.threshold <= together["guild_event_schedule_point"])
            .SelectMany(static step => step.display_rewards);
        Assert.NotEmpty(reached);
        Assert.Equal(reached.Count(), Letters("Everybody On Time"));
        Assert.InRange(together["guild_enemy_subjugation"], 14 * beasts, 14 * beasts * 5);
        Assert.Empty(Together(Enter("Lark")));

        static Dictionary<string, int> Together(ApiClient member) =>
            member
                .Batch(new EventAchievementGetEventAchievementsRequestDto(["event-on-time"], 0))
                .eventAchievementGetEventAchievements.list.Single()
                .event_achievements.ToDictionary(static count => count.achievement_type, static count => count.quantity);
    }

    [Fact]
    public void AGiftWithATimeLimitGoesBack()
    {
        _clock.Time = new(2026, 12, 28, 12, 0, 0, TimeSpan.FromHours(9));
        var clerk = Enter("Wren");
        var ticket = Assert.Single(Limited());
        Assert.Equal(new DateTimeOffset(2027, 2, 1, 5, 0, 0, TimeSpan.FromHours(9)).ToUnixTimeMilliseconds(), ticket.time.term);
        _clock.Turn(35 * 24);
        Assert.Empty(Limited());
        Assert.Equal("present.invalid_present_id", clerk.Refused(new PresentOpenRequestDto(ticket.user_present_id, 0)));

        // A ticket that was taken out is good until then too, and is bought back.
        Give(clerk, item: "item-last-bell", quantity: 2);
        var gold = Point(clerk, "gold");
        clerk.Batch(new ItemCheckRequestDto(0));
        Assert.Equal((0, gold + 1000), (Items(clerk, "item-last-bell"), Point(clerk, "gold")));

        // Others wait for some days after they have come.
        FinishTheFirstChapter(clerk);
        _clock.Turn(24);
        var cake = Assert.Single(Limited());
        _clock.Turn(13 * 24);
        Assert.Equal(cake.user_present_id, Assert.Single(Limited()).user_present_id);
        _clock.Turn(24);
        Assert.Empty(Limited());

        IEnumerable<PresentListPresentsResponseData> Limited() =>
            clerk.Batch(new PresentListRequestDto([new() { tab = "term" }], 0)).presentList.list[0].presents;
    }

    [Fact]
    public void AFullShelfShowsInTheBagWhichOpensPageByPage()
    {
        var clerk = Enter("Wren");
        Change(
            clerk,
            static player =>
            {
                player.Point("weapon_box_limit").current = player.Weapons.Count;
                player.Notes.Presents.Clear();
                for (var i = 0; i < VeltoConfig.PRESENT_PAGE_SIZE + 20; i++)
                    player.Notes.Presents.Add(
                        new()
                        {
                            Id = $"{i}",
                            Reward = i == 0 ? new("weapon", null, "weapon-sword-harbour-issue", 1, 1) : new("stone", null, null, 1, 0),
                            Sent = -i, // the newest first
                        }
                    );
            }
        );

        var pages = clerk.Batch(new PresentListRequestDto([new() { tab = "none" }, new() { tab = "none", page = 1 }], 0)).presentList.list;
        // A page with less than this would be the last for the game.
        Assert.Equal([VeltoConfig.PRESENT_PAGE_SIZE, 20], pages.Select(page => page.presents.Length));
        Assert.Equal("0", Assert.Single(pages[0].presents, present => !present.openable).user_present_id);

        var opened = clerk.Batch(new PresentOpenPackageRequestDto("none", null, 0)).presentOpenPackage;
        Assert.Equal((0, true), (opened.weapon.quantity, opened.weapon.upper_limit));
        Assert.Equal(VeltoConfig.PRESENT_PAGE_SIZE + 19, opened.stone.quantity);
    }

    [Fact]
    public void OfSeveralWeaponsAsManyComeAsCanBeCarried()
    {
        var clerk = Enter("Wren");
        Give(clerk, item: "item-missing-piece", quantity: 50);
        Change(clerk, static player => player.Point("weapon_box_limit").current = player.Weapons.Count + 2);
        clerk.Batch(new ExchangeExecuteRequestDto("exchange-piece-axe", 5, 0));
        var gifts = clerk.Batch(new PresentListRequestDto([new() { tab = "none" }], 0)).presentList.list[0].presents;
        Assert.Equal([1, 1, 1], gifts.Where(static gift => gift.reward.weapon_id != null).Select(static gift => gift.reward.quantity));
    }

    [Fact]
    public void WhereAThingCanBeFoundOneCanGo()
    {
        var told = _server.Api.Data.All<TutorialBattleRow>().Select(battle => battle.quest_id).ToList();
        Assert.NotEmpty(told);
        Assert.All(_server.Api.Data.All<ItemMasterResponseData>(), item => Assert.Empty((item.quest_ids ?? []).Intersect(told)));
    }

    [Fact]
    public void TheCounterTakesReceiptsAndKeepsItsLimits()
    {
        var clerk = Enter("Wren");
        Assert.NotEmpty(clerk.Refused(new ExchangeExecuteRequestDto("exchange-dew", 1, 0))); // nothing to pay with
        Give(clerk, item: "item-duns-receipt", quantity: 100);
        var before = Items(clerk, "item-dew-drop");
        clerk.Batch(new ExchangeExecuteRequestDto("exchange-dew", 2, 0));
        Assert.Equal((before + 2, 80), (Items(clerk, "item-dew-drop"), Items(clerk, "item-duns-receipt")));
        Assert.NotEmpty(clerk.Refused(new ExchangeExecuteRequestDto("exchange-dew", 1, 0))); // two a day
        _clock.Turn(24);
        clerk.Batch(new ExchangeExecuteRequestDto("exchange-dew", 1, 0));
        foreach (var count in new[] { 0, -5, int.MaxValue })
            Assert.NotEmpty(clerk.Refused(new ExchangeExecuteRequestDto("exchange-grease", count, 0)));
    }

    [Fact]
    public void ThePretendedShopDeliversOnceAndTheBreadBinEachMorning()
    {
        var clerk = Enter("Wren");
        int Paid() => clerk.Batch(new UserGetStoneRequestDto(0)).userGetStone.paid;
        var transaction = clerk.Batch(new ShopAndroidRegisterRequestDto("velto.box.week", "shop-box-week", 0)).shopAndroidRegister.tid;
        var purchase = new ShopPurchaseRequestDto("velto.box.week", null, "shop-box-week", transaction, "{}", "simulated", 0);
        var before = Paid();
        clerk.Batch(purchase);
        Assert.Equal(before + 20, Paid());
        Assert.Equal("tovik.purchase.duplicate_receipt", clerk.Refused(purchase));
        Assert.Equal("happy_box.open.already_received", clerk.Refused(new HappyBoxOpenRequestDto("box-bread-bin", 0)));
        _clock.Turn(24);
        clerk.Batch(new HappyBoxOpenRequestDto("box-bread-bin", 0));
        var box = clerk.Batch(new UserGetHappyBoxRequestDto(0)).userGetHappyBox.list.Single();
        Assert.Equal((2, 1), (box.day, box.count)); // the second loaf of the first box
        _clock.Turn(12 * 24); // its fourteenth and last day
        clerk.Batch(new HappyBoxOpenRequestDto("box-bread-bin", 0));
        _clock.Turn(24);
        Assert.Equal("happy_box.open.out_of_term", clerk.Refused(new HappyBoxOpenRequestDto("box-bread-bin", 0)));
    }

    [Fact]
    public void NobodyWaitsForAClockThatWasAhead()
    {
        var clerk = Enter("Wren");
        var until = _clock.GetUtcNow().AddDays(3).ToUnixTimeMilliseconds();
        Change(
            clerk,
            player =>
                player.Notes.Presents.Add(
                    new()
                    {
                        Id = "gift",
                        Reward = new("point", "gold", null, 30, 0),
                        Until = until,
                    }
                )
        );
        _clock.Turn(7 * 24);
        var transaction = clerk.Batch(new ShopAndroidRegisterRequestDto("velto.box.week", "shop-box-week", 0)).shopAndroidRegister.tid;
        clerk.Batch(new ShopPurchaseRequestDto("velto.box.week", null, "shop-box-week", transaction, "{}", "simulated", 0));
        clerk.Batch(new LogincampaignOpenRequestDto(0));
        Assert.NotEmpty(clerk.Refused(new PresentOpenRequestDto("gift", 0)));
        _clock.Turn(-7 * 24);
        clerk.Batch(new PresentOpenRequestDto("gift", 0));
        var box = clerk.Batch(new UserGetHappyBoxRequestDto(0)).userGetHappyBox.list.Single();
        Assert.Equal(_clock.GetUtcNow().ToUnixTimeMilliseconds(), box.time.update); // the game shows the next loaf a day later
        _clock.Turn(24);
        clerk.Batch(new LogincampaignOpenRequestDto(0));
        Assert.Equal(2, Point(clerk, "login_continuous"));
    }

    [Fact]
    public void AChildBuysOnlySoMuchInAMonth()
    {
        var clerk = Enter("Wren");
        clerk.Batch(new UserSetBirthdayRequestDto($"{_clock.Time.Year - 12}01", 0));
        var register = new ShopAndroidRegisterRequestDto("velto.stones.large", "shop-stones-large", 0);
        for (var tin = 0; tin < 2; tin++)
        {
            Assert.True(clerk.Batch(new ShopCheckRequestDto(2400, 0)).shopCheck.available);
            var transaction = clerk.Batch(register).shopAndroidRegister.tid;
            clerk.Batch(new ShopPurchaseRequestDto("velto.stones.large", null, "shop-stones-large", transaction, "{}", "simulated", 0));
        }
        Assert.False(clerk.Batch(new ShopCheckRequestDto(2400, 0)).shopCheck.available);
        Assert.NotEmpty(clerk.Refused(register));
        _clock.Turn(24 * 31);
        Assert.True(clerk.Batch(new ShopCheckRequestDto(2400, 0)).shopCheck.available);
    }

    [Fact]
    public void WhoeverChangesAFriendshipSecondIsToldAndChangesNothing()
    {
        ApiClient anna = Enter("Anna"),
            ben = Enter("Ben");
        List<string> toAnna = [anna.UserId],
            toBen = [ben.UserId];
        Assert.False(anna.Batch(new FriendPendingRequestDto(toBen, 0)).friendPending.refresh);
        Assert.False(ben.Batch(new FriendRejectRequestDto(toAnna, 0)).friendReject.refresh);
        Assert.True(anna.Batch(new FriendRemoveRequestDto(toBen, 0)).friendRemove.refresh);
        Assert.True(ben.Batch(new FriendApproveRequestDto(toAnna, 0)).friendApprove.refresh);
        Assert.Empty(Friends(anna));

        anna.Batch(new FriendPendingRequestDto(toBen, 0));
        Assert.True(ben.Batch(new FriendRemoveRequestDto(toAnna, 0)).friendRemove.refresh); // for him she is no friend yet
        _clock.Turn(1);
        Assert.False(ben.Batch(new FriendApproveRequestDto(toAnna, 0)).friendApprove.refresh);
        Assert.Equal(_clock.Time.ToUnixTimeMilliseconds(), Friends(anna).Single().time.update);
        Assert.False(anna.Batch(new FriendRemoveRequestDto(toBen, 0)).friendRemove.refresh);
        Assert.Empty(Friends(ben));

        // Who asks each other, as after a battle, needn't wait for an answer.
        anna.Batch(new FriendPendingRequestDto(toBen, 0));
        Assert.True(ben.Batch(new FriendPendingRequestDto(toAnna, 0)).friendPending.refresh);
        Assert.Equal(toBen, Friends(anna).Select(static friend => friend.friend_user_id));
    }

    static FriendListFriendListResponseData[] Friends(ApiClient player) =>
        player.Batch(new FriendListFriendRequestDto(0)).friendListFriend.list;

    [Fact]
    public void WhomSomebodyRefusesNeitherAsksNorIsAsked()
    {
        ApiClient anna = Enter("Anna"),
            ben = Enter("Ben");
        List<string> toAnna = [anna.UserId],
            toBen = [ben.UserId];
        ben.Batch(new FriendPendingRequestDto(toAnna, 0));
        anna.Batch(new BlacklistAddRequestDto(toBen[0], 0));
        Assert.Empty(anna.Batch(new FriendListUnapprovedRequestDto(0)).friendListUnapproved.list);
        Assert.Equal("pending", ben.Batch(new ProfileGetRequestDto(toAnna[0], 0)).profileGet.status); // he isn't told
        ben.Batch(new FriendRemoveRequestDto(toAnna, 0));
        ben.Batch(new FriendPendingRequestDto(toAnna, 0));
        Assert.Empty(anna.Batch(new FriendListUnapprovedRequestDto(0)).friendListUnapproved.list);
        Assert.Empty(Friends(anna));
    }

    [Fact]
    public void NobodyIsOfferedAFriendForWhomThereIsNoRoom()
    {
        ApiClient anna = Enter("Anna"),
            ben = Enter("Ben");
        Assert.True(IsOffered(anna, ben) && IsOffered(ben, anna));
        Befriend(anna, Enter("Cid"));
        Change(anna, static player => player.Point("friend_limit").current = 2);
        Assert.True(IsOffered(anna, ben) && IsOffered(ben, anna));
        var dora = Enter("Dora");
        anna.Batch(new FriendPendingRequestDto([dora.UserId], 0));
        Assert.Equal((false, true), (IsOffered(anna, ben), IsOffered(ben, anna))); // her last place may be Dora's
        Assert.NotEmpty(anna.Refused(new FriendPendingRequestDto([ben.UserId], 0)));
        dora.Batch(new FriendApproveRequestDto([anna.UserId], 0));
        Assert.False(IsOffered(anna, ben) || IsOffered(ben, anna));

        static bool IsOffered(ApiClient player, ApiClient other)
        {
            var profile = player.Batch(new ProfileGetRequestDto(other.UserId, 0)).profileGet;
            var found = player.Batch(new FriendSearchRequestDto(profile.search_user_id, 0)).friendSearch;
            Assert.Equal(found.is_requestable, profile.is_requestable);
            return found.is_requestable;
        }
    }

    [Fact]
    public void WhoeverWasAwayAtTheEndIsToldThatHisBattleIsWon()
    {
        ApiClient anna = Enter("Anna"),
            ben = Enter("Ben");
        foreach (var player in new[] { anna, ben })
            player.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        var id = anna.Batch(new BattleStartRequestDto("quest-main-1-2", "open", "", 0)).battleStart.battle_id;
        ben.Batch(new BattleStartByIdRequestDto("quest-main-1-2", id, "", "normal", 0));
        var battle = anna.Batch(new BattleGetInfoRequestDto(id, 0)).battleGetInfo;
        for (var wave = 0; wave < battle.wave.Length; wave++)
        {
            Assert.Equal(("playing", "ready"), Found(anna));
            anna.Batch(BattleReports.WaveOf(battle, wave, new BattleWaveCompleteUserScoresDto { user_id = anna.UserId }));
        }
        Assert.Equal(("win", "disconnect"), Found(anna));
        Assert.Equal(("playing", "ready"), Found(ben)); // nobody has seen him fight
        anna.Batch(BattleReports.ResultOf(id));
        Assert.Equal((null, null), Found(anna));

        static (string, string) Found(ApiClient player)
        {
            var own = player.Batch(new UserGetBattleRequestDto(0)).userGetBattle;
            return (own.status, own.pallo_status);
        }
    }

    [Fact]
    public void AFriendFightsOnlyAsLongAsHisBattle()
    {
        ApiClient anna = Enter("Anna"),
            ben = Enter("Ben");
        Befriend(anna, ben);
        foreach (var player in new[] { anna, ben })
            player.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        var battle = ben.Batch(new BattleStartRequestDto("quest-main-1-2", "open", "", 0)).battleStart.battle_id;
        Assert.Equal(battle, Friend().battle.battle_id);
        anna.Batch(new BattleStartByIdRequestDto("quest-main-1-2", battle, "", "friend", 0));
        Assert.True(anna.Batch(new BattleGetUsersInfoRequestDto(battle, [ben.UserId], 0)).battleGetUsersInfo.users.Single().friend);

        _server.Api.Between(store =>
        {
            store.Remove(store.Find<Battle>(battle)!);
            return true;
        });
        Assert.Null(Friend().battle);

        FriendListFriendListResponseData Friend() => anna.Batch(new FriendListFriendRequestDto(0)).friendListFriend.list.Single();
    }

    [Fact]
    public void AGroupOutlivesItsFounderButNotItsLastMember()
    {
        ApiClient anna = Enter("Anna"),
            ben = Enter("Ben");
        var group = anna.Batch(new ChatCreateRequestDto("The hall", 0)).chatCreate.created_chat_id;
        ben.Batch(new ChatJoinRequestDto(group, 0));
        Assert.Empty(anna.Batch(new ChatLeaveRequestDto(group, 0)).chatLeave.list);
        ben.Batch(new ChatRenameRequestDto(group, "My hall", 0));
        var left = ben.Batch(new ChatListAllRequestDto(0)).chatListAll.list.Single();
        Assert.Equal(("My hall", 1), (left.chat_name, left.user_count));
        ben.Batch(new ChatLeaveRequestDto(group, 0));
        Assert.Equal("chat.group.not_found", anna.Refused(new ChatJoinRequestDto(group, 0))); // an old invitation
    }

    [Fact]
    public void FriendsAskAndGuildsShareAJarARopeAndATide()
    {
        ApiClient anna = Enter("Anna"),
            ben = Enter("Ben");
        Befriend(anna, ben);
        Assert.Equal(
            [ben.UserId],
            anna.Batch(new FriendListFriendRequestDto(0)).friendListFriend.list.Select(friend => friend.friend_user_id)
        );

        Assert.NotEmpty(anna.Refused(new GuildCreateRequestDto("Long Table", "Soup.", "emblem-biscuit-tin", true, 10, 0))); // too early
        foreach (var client in new[] { anna, ben })
            Change(client, static player => player.Point("rank").current = 20);
        Change(anna, static player => player.Point("gold").current = 1_000_000);
        var guild = anna.Batch(
            new GuildCreateRequestDto("Long Table", "Soup.", "emblem-biscuit-tin", true, 10, 0)
        ).guildCreate.guild.guild_id;
        ben.Batch(new GuildMemberPendingRequestDto([guild], 0));
        Assert.Equal(2, anna.Batch(new GuildMemberListMemberRequestDto(guild, 0)).guildMemberListMember.list.Length);
        Assert.Equal(
            "guild.update.forbidden",
            ben.Refused(new GuildUpdateRequestDto(guild, "Mine", "", true, 20, [12, 20], "emblem-biscuit-tin", 0))
        );

        ben.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        var plain = ben.Win("quest-main-1-2");
        Assert.True(plain.guild_tax > 0);
        Assert.Equal(plain.guild_tax, _server.Api.Between(store => store.Find<Guild>(guild)!.Now.Gold));
        _server.Api.Between(store => store.Find<Guild>(guild)!.Now.Gold = 50_000);
        anna.Batch(new GuildActivateWarpMaterialRequestDto("warp-rope", 0));
        var roped = ben.Win("quest-main-1-2");
        Assert.Equal((int)((plain.gold + plain.guild_tax) * 1.1), roped.gold + roped.guild_tax);
        _clock.Turn(2);
        Assert.Equal(plain.gold, ben.Win("quest-main-1-2").gold);
    }
}
