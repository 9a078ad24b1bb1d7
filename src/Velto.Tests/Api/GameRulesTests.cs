/*
 * Checks the game's rules for conditions, daily boxes, prices, exchanges, stamina and growth
 * against records written by hand, without a server. The constructor opens an engine on a
 * temporary folder, sets the clock to a fixed moment and stores settings and one player's records.
 * Each test then adds its own tables through Teach or further records through Learn, and asks the
 * managers of ServiceContainer. These managers are reached statically, so the engine must exist
 * before the first record is stored, and the clock must be set before a rule is asked about time.
 */
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>What the game concludes from the server's records, on a Monday at half past four in the morning, Japan time.</summary>
public sealed class GameRulesTests : IDisposable
{
    /// <summary>
    /// Times in the records are in milliseconds.
    /// </summary>
    const long Minute = 60_000,
        Hour = 60 * Minute;
    /// <summary>
    /// 19:30 UTC on Sunday is 04:30 on Monday in Japan. The game's day turns at 20:00 UTC, half an
    /// hour later, so for the game it is still Sunday, 1 March. Many expectations below hang on
    /// this gap.
    /// </summary>
    static readonly long Now = DateUtils.ToUnixTime(new DateTime(2026, 3, 1, 19, 30, 0, DateTimeKind.Utc));

    readonly string _folder = Directory.CreateTempSubdirectory("velto-rules-").FullName;
    readonly Engine _engine;

    public GameRulesTests()
    {
        _engine = new(new() { Storage = _folder });
        DateUtils.UpdateDiffUnixTime(Now);
        // The seed is fixed, so what is drawn from it is the same in each run. The values the
        // tests count on are set by hand afterwards.
        var setting = (CommonSettingMasterResponseDto)RecordFiller.Make(typeof(CommonSettingMasterResponseDto), new Random(1))!;
        setting.data.common.double_to_int_rate = 1000;
        // One point of stamina comes back every five minutes.
        setting.data.user.stamina_recovery_unit = (int)(5 * Minute);
        setting.data.happy_box.start_time_of_day = (int)(20 * Hour); // five in the morning, Japan time
        // Three in the morning UTC, the hour at which the reminder of the daily box is due.
        setting.data.happy_box.push_time = (int)(3 * Hour);
        VeltoCommonSetting.UpdateData(setting);
        Learn(
            new()
            {
                userGetBase = new()
                {
                    user_id = "me",
                    time = new() { created = Now - 24 * Hour, free_key_quest = Now - 2 * Hour - Minute },
                },
                userGetPoint = new()
                {
                    list =
                    [
                        new()
                        {
                            // Twelve minutes at five minutes a point make two points on top of the
                            // ten stored here, with two minutes left over.
                            type = "stamina",
                            current = 10,
                            max = 50,
                            last_recovered = Now - 12 * Minute,
                        },
                        new() { type = "gold", current = 500 },
                    ],
                },
                userGetStone = new()
                {
                    current = 100,
                    paid = 30,
                    earned = 70,
                },
                userGetItem = new() { list = [new() { item_id = "soup", quantity = 3 }] },
            }
        );
    }

    public void Dispose()
    {
        // The engine goes first, because its storage lies in the folder that is cleared last.
        _engine.Dispose();
        Leftovers.Forget();
        Files.Clear(_folder);
    }

    static WorkManager Works => ServiceContainer.WorkManager;

    static void Learn(UserDataResponseDto data) => ServiceContainer.VeltoUserDataManager.SaveUserData(data);

    static void Teach(MasterResponseDto data) => ServiceContainer.VeltoMasterDataManager.SaveMasterData(data);

    // csharpier-ignore
    public static TheoryData<string, bool, ConditionSetConditionsMasterResponseData> Conditions => new()
    {
        { "begun, never ends", true, new() { condition_type = "time", type = "now", start = Now - Hour } },
        { "over", false, new() { condition_type = "time", type = "now", start = 1, end = Now - Hour } },
        { "began yesterday", true, new() { condition_type = "time", type = "created", start = Now - 25 * Hour, end = Now } },
        { "nobody began before time", false, new() { condition_type = "time", type = "created" } },
        { "the free key came back after two hours", true, new() { condition_type = "time", type = "free_key_quest" } },
        { "the second day of play", true, new() { condition_type = "play_days", min = 2, max = 2 } },
        { "a new player", false, new() { condition_type = "play_days", min = 1, max = 1 } },
        { "Monday begins at five", false, new() { condition_type = "day_of_week", day_of_week = "MON" } },
        { "still Sunday", true, new() { condition_type = "day_of_week", day_of_week = "SUN" } },
        { "before breakfast", true, new() { condition_type = "day_of_time", start = 4 * Hour, end = 5 * Hour } },
        { "enough soup", true, new() { condition_type = "item", item_id = "soup", quantity = 3 } },
        { "not enough soup", false, new() { condition_type = "item", item_id = "soup", quantity = 4 } },
        { "recovered stamina doesn't count", false, new() { condition_type = "point", type = "stamina", min = 11 } },
        { "a set within the set", true, new() { condition_type = "set", set_id = "open" } },
    };

    /// <summary>
    /// The rows fix the edges. An end left at zero means no end for "now", but with "created" and
    /// neither bound set the condition fails. The player began 24 hours ago, one game day back, so
    /// this is day two. Weekdays follow the game's day, hence SUN, while the time of day is read in
    /// Japan time: 04:30 lies between four and five. Three soups meet a demand for three. Stamina
    /// is judged by the stored 10, not the recovered 12, so a minimum of 11 fails.
    /// </summary>
    [Theory, MemberData(nameof(Conditions))]
    public void ADoorOpensWhenItsConditionHolds(string because, bool open, ConditionSetConditionsMasterResponseData condition)
    {
        // The player has three soups, so this can't hold.
        var never = new ConditionSetConditionsMasterResponseData
        {
            condition_type = "item",
            item_id = "soup",
            quantity = 99,
        };
        // "open" has no conditions and counts as satisfied, which the row with a set in a set
        // relies on. "either" puts the failing condition first, so the check has to go on to the
        // second.
        ConditionSetMasterResponseData[] sets =
        [
            new() { set_id = "open", operand = "and" },
            new()
            {
                set_id = "it",
                operand = "and",
                conditions = [condition],
            },
            new()
            {
                set_id = "both",
                operand = "and",
                conditions = [condition, never],
            },
            new()
            {
                set_id = "either",
                operand = "or",
                conditions = [never, condition],
            },
        ];
        Teach(
            new()
            {
                item = new() { data = [new() { item_id = "soup" }] },
                condition_set = new() { data = sets },
            }
        );
        var rules = Works.ConditionDataManager;
        Assert.True(
            (open, false, open)
                == (
                    rules.CheckConditionSetSatisfied("it"),
                    rules.CheckConditionSetSatisfied("both"),
                    rules.CheckConditionSetSatisfied("either")
                ),
            because
        );
        // "both" lacks only the 99 soups when the condition holds, and lacks both parts when it
        // doesn't.
        Assert.Equal(open ? 1 : 2, rules.CheckUnsatisfiedCondition(rules.GetData("both"), out var satisfied).Count);
        Assert.False(satisfied);
    }

    /// <summary>
    /// The switch is at 20:00 UTC and belongs to the new day: 19:59 on the 1st still gives the 1st,
    /// 20:00 already gives the 2nd.
    /// </summary>
    [Theory]
    [InlineData("03:00", "1 20:00"), InlineData("19:59", "1 20:00"), InlineData("20:00", "2 20:00"), InlineData("23:30", "2 20:00")]
    public void ADailyBoxCanBeOpenedAgainWhenTheNextGameDayBegins(string openedAt, string next) =>
        Assert.Equal(next, $"{HappyBoxUtils.GetNextSwitchTime(Sunday(openedAt)):d HH:mm}");

    /// <summary>
    /// The box is due at 03:00 UTC in each game day, which runs from 20:00 to 20:00. At 02:59 with
    /// today's box unopened that is 60 seconds away; at 03:10 it is tomorrow's, 23 hours and 50
    /// minutes away. In the last row the box opened at 20:10 covers Monday's 03:00 too, so the
    /// reminder waits until Tuesday: 30 hours from 21:00. The result is null when the next reminder
    /// would come after the term has ended.
    /// </summary>
    [Theory]
    [InlineData("02:59", 1, 7, 60f), InlineData("03:10", 1, 7, (23 * 60 + 50) * 60f)] // the hour of the reminder has begun
    [InlineData("02:59", 0, 7, (24 * 60 + 1) * 60f)] // today's is out already
    [InlineData("03:10", 1, 0, null)] // over by tomorrow
    [InlineData("21:00", 0, 7, 30 * 3600f, "20:10")] // the new day's is out already, too
    public void WhoLeavesIsRemindedOfHisDailyBox(string now, int daysSinceLast, int daysLeft, float? seconds, string openedAt = "19:10")
    {
        var box = new UserHappyBoxData
        {
            LastReceivedDate = Sunday(openedAt).AddDays(-daysSinceLast),
            TermDate = new TermData(DateTime.UnixEpoch, Sunday("20:00").AddDays(daysLeft)),
        };
        Assert.Equal(seconds, PushNotificationManager.SecondsToHappyBox(box, Sunday(now)));
    }

    static DateTime Sunday(string time) => new DateTime(2026, 3, 1, 0, 0, 0, DateTimeKind.Utc) + TimeSpan.Parse(time);

    /// <summary>
    /// A set that is reached again while it is still being checked counts as not satisfied, so a
    /// circle ends in "closed" and not in endless recursion.
    /// </summary>
    [Fact]
    public void SetsThatContainThemselvesStayClosed()
    {
        static ConditionSetConditionsMasterResponseData Set(string id) => new() { condition_type = "set", set_id = id };
        // The player owns this, so where a set stays closed below, the circle is the reason.
        var soup = new ConditionSetConditionsMasterResponseData
        {
            condition_type = "item",
            item_id = "soup",
            quantity = 1,
        };
        ConditionSetMasterResponseData[] sets =
        [
            new()
            {
                set_id = "self",
                operand = "and",
                conditions = [soup, Set("self")],
            },
            new()
            {
                set_id = "hen",
                operand = "and",
                conditions = [Set("egg"), soup],
            },
            new()
            {
                set_id = "egg",
                operand = "and",
                conditions = [soup, Set("hen")],
            },
            new()
            {
                set_id = "or soup",
                operand = "or",
                conditions = [Set("hen"), soup],
            },
            new()
            {
                set_id = "twice",
                operand = "and",
                conditions = [Set("or soup"), Set("or soup")],
            },
        ];
        Teach(
            new()
            {
                item = new() { data = [new() { item_id = "soup" }] },
                condition_set = new() { data = sets },
            }
        );
        var rules = Works.ConditionDataManager;
        // "or soup" opens through its soup although "hen" is closed. "twice" names the same set
        // two times side by side, which is no circle: a set that has been checked to its end may
        // be checked again.
        Assert.Equal([false, false, false, true, true], sets.Select(set => rules.CheckConditionSetSatisfied(set.set_id)));
        // The soup of "hen" is there, so only its link to "egg" is reported.
        Assert.Single(rules.CheckUnsatisfiedCondition(rules.GetData("hen"), out var satisfied));
        Assert.False(satisfied);
        // The search goes into the sets within: one soup from "hen" itself, one from "egg". It
        // ends when "egg" leads back to "hen".
        Assert.Equal(2, rules.FindTargetConditionTypeFromSet(rules.GetData("hen"), ConditionType.ITEM)!.Length);
    }

    /// <summary>
    /// Each cost reads as kind, name and quantity. All of them must be covered: one gold is there,
    /// but 31 paid stones are not, so the pair fails. "earned_first" may draw on all 100 stones,
    /// "paid_only" on the 30 paid ones. A set within the price must be affordable too, and one that
    /// contains itself is not. A price without any cost is not affordable, unlike a condition set
    /// without conditions, which is open.
    /// </summary>
    [Theory]
    [InlineData(true, "point gold 500", "stone earned_first 100")]
    [InlineData(false, "point gold 501")]
    [InlineData(false, "point gold 1", "stone paid_only 31")]
    [InlineData(true, "stone paid_only 30", "item soup 3")]
    [InlineData(false, "item bread 1")]
    [InlineData(true, "set cheap 0")]
    [InlineData(false, "set dear 0")]
    [InlineData(false, "point gold 1", "set it 0")]
    [InlineData(false)]
    public void APriceIsPaidWholeOrNotAtAll(bool affordable, params string[] costs)
    {
        // Bread is a known item that the player doesn't own. The sets "cheap" and "dear" stand
        // ready for the rows that name them.
        Teach(
            new()
            {
                item = new() { data = [new() { item_id = "soup" }, new() { item_id = "bread" }] },
                consumption_set = new() { data = [Price("cheap", "point gold 1"), Price("dear", "point gold 9999"), Price("it", costs)] },
            }
        );
        Assert.Equal(affordable, Works.UserConsumptionDataManager.CheckConsumptionSetSatisfied("it"));
        Assert.Equal(affordable, Works.UserConsumptionDataManager.GetData("it")!.IsSatisfied);
    }

    /// <summary>
    /// The name goes into every field that could hold it, so that one text form serves points,
    /// stones, items and sets alike.
    /// </summary>
    static ConsumptionSetMasterResponseData Price(string id, params string[] costs) =>
        new()
        {
            set_id = id,
            consumptions =
            [
                .. costs
                    .Select(cost => cost.Split(' '))
                    .Select(cost => new ConsumptionSetConsumptionsMasterResponseData
                    {
                        consumption_type = cost[0],
                        type = cost[1],
                        payment_type = cost[1],
                        item_id = cost[1],
                        set_id = cost[1],
                        quantity = int.Parse(cost[2]),
                    }),
            ],
        };

    // The day of the game is the first of its month.
    [Theory]
    [InlineData(0, 2, 3, 2, "cheap")]
    [InlineData(1, 23, 3, 2, "dear")]
    [InlineData(2, 24, 0, 0, "dearest")]
    [InlineData(7, 24, 0, 0, "dearest")]
    public void AnExchangeGrowsDearerAndItsLimitsBeginAnew(int total, int hoursAgo, int monthly, int daily, string price)
    {
        // The game's day began at 20:00 UTC on 28 February. An exchange 23 hours ago, at 20:30, is
        // still of today; one 24 hours ago, at 19:30, is of yesterday and so of last month, and
        // both counts fall to zero. The total never starts again: it picks the price from the
        // extra list, and beyond the end of the list the last price stays, as with 7.
        ExchangeMasterResponseData Offer(string id, string type) =>
            new()
            {
                exchange_id = id,
                type = type,
                consumption_set_id = "usual",
                extra =
                [
                    new() { consumption_set_id = "cheap" },
                    new() { consumption_set_id = "dear" },
                    new() { consumption_set_id = "dearest" },
                ],
                limit = new() { daily = 2, monthly = 9 },
            };
        Teach(new() { exchange = new() { data = [Offer("one", "single"), Offer("many", "multiple"), Offer("never", "single")] } });
        UserGetExchangeListResponseData Done(string id) =>
            new()
            {
                exchange_id = id,
                count = new()
                {
                    total = total,
                    monthly = 3,
                    daily = 2,
                },
                time = new() { update = Now - hoursAgo * Hour },
            };
        // "never" gets no record, which is the case of a player who has not exchanged it yet.
        Learn(new() { userGetExchange = new() { list = [Done("one"), Done("many")] } });
        var exchanges = Works.UserExchangeDataManager;
        var one = exchanges.GetData("one")!;
        Assert.Equal((total, monthly, daily), (one.UserExchangeCount!.Total, one.UserExchangeCount.Monthly, one.UserExchangeCount.Daily));
        // The daily limit is two, so a count of two leaves nothing and a count of zero opens it
        // again.
        Assert.Equal(daily == 0, one.IsInStock);
        // Only the "single" type climbs the list. "multiple" keeps its usual price, and an offer
        // without a record starts at the first extra one.
        Assert.Equal(
            (price, "usual", "cheap"),
            (one.ConsumptionSetId, exchanges.GetData("many")!.ConsumptionSetId, exchanges.GetData("never")!.ConsumptionSetId)
        );

        // The counts are worked out when they are read: the same object, fetched before the change
        // of day, now shows zero.
        DateUtils.UpdateDiffUnixTime(Now + Hour); // the next day, for a page that has stood open
        Assert.Equal(0, one.UserExchangeCount.Daily);
        Assert.True(one.IsInStock);
        // March has 31 days, so only this step brings the game's day to 1 April; after 30 it would
        // be 31 March.
        DateUtils.UpdateDiffUnixTime(Now + 31 * 24 * Hour);
        Assert.Equal(0, one.UserExchangeCount.Monthly);
    }

    [Fact]
    public void StaminaComesBackWithTime()
    {
        var points = Works.UserPointDataManager;
        var stamina = points.GetData(PointType.STAMINA)!;
        Assert.Equal(12, points.GetStamina(stamina));
        // Three minutes are left of the running five. The range leaves room for the time the test
        // itself takes.
        Assert.InRange(points.GetRemainStaminaMilliSecond(12, stamina), Minute, 3 * Minute);
        // From 12 to 50 are 38 points: 37 whole ones and the rest of the one under way.
        Assert.InRange(points.GetRemainMaxStaminaMilliSecond(12, stamina), (37 * 5 + 1) * Minute, (37 * 5 + 3) * Minute);
        // This list takes the place of the former one as a whole, so the gold is gone with it.
        Learn(
            new()
            {
                userGetPoint = new()
                {
                    list =
                    [
                        new()
                        {
                            type = "stamina",
                            current = 60,
                            max = 50,
                            last_decreased = Now - Hour,
                        },
                    ],
                },
            }
        );
        // Above the maximum nothing is added, however long ago the last decrease was, and nothing
        // is cut off either.
        Assert.Equal(60, points.GetStamina(points.GetData(PointType.STAMINA)!));
        Assert.Equal(0, points.GetCurrentGold());
    }

    // The rate of a level, in thousandths of what somebody was born with.
    [Theory]
    [InlineData(1, 0, 2000, 2000)]
    [InlineData(2, 0, 2001, 3001.5)]
    [InlineData(9, 0, 2001, 3001.5)]
    [InlineData(2, 1, 2000, 3200)]
    [InlineData(2, 3, 2000, 3200)]
    public void GiftsGrowWithTheLevel(int level, int evolution, int born, float hp)
    {
        Teach(
            new()
            {
                base_parameter = new()
                {
                    data =
                    [
                        new()
                        {
                            // One rate for each level, starting at level 1; levels past the end,
                            // such as 9, use the last. The bonus is added to the rate once
                            // evolved: 2000 × (1500 + 100) / 1000 = 3200. It counts once, so
                            // evolution 3 gives no more than evolution 1.
                            base_parameter_id = "warrior",
                            parameters = [1000, 1500],
                            evolve_bonus = 100,
                        },
                    ],
                },
            }
        );
        // 2001 × 1.5 = 3001.5 keeps its half here. Speed comes back as it was given, the critical
        // value in thousandths.
        var grown = Works.ParameterDataManager.GetConvertFloatParameter("warrior", level, born, 0, 0, 0, 0, 70, 250, evolution);
        Assert.Equal((hp, 70f, 0.25), (grown.Hp, grown.Speed, grown.Critical));
        // The whole-number form cuts the fraction off: 3001.5 becomes 3001.
        Assert.Equal((int)hp, Works.ParameterDataManager.GetParameter("warrior", level, born, 0, 0, 0, 0, 70, 250, evolution).Hp);
        // An unknown id gives zeros and doesn't throw.
        Assert.Equal(0, Works.ParameterDataManager.GetParameter("nobody", level, born, 0, 0, 0, 0, 70, 250, evolution).Hp);
    }
}
