using Velto.Server;

namespace Velto.Tests;

/// <summary>What a player pays and what he gets for it: the right sum, once.</summary>
public sealed class PurseTests : ServedTest
{
    readonly ClockFrom _clock;
    readonly ApiClient _clerk;

    public PurseTests()
        : base(new() { Clock = new ClockFrom("2026-03-02"), Seed = 5 })
    {
        _clock = (ClockFrom)_server.Settings.Clock;
        _clerk = Enter("Wren");
    }

    UserGetStoneResponseDto Stones => _clerk.Batch(new UserGetStoneRequestDto(0)).userGetStone;

    GachaDrawRequestDto Draw(string gacha) => new(gacha, _clerk.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token, 1, 0, 0);

    [Fact]
    public void TheFirstDrawOfEachDayIsCheapAndNoneIsMadeTwice()
    {
        Give(_clerk, stones: 100);
        for (var day = 0; day < 2; day++)
        {
            Assert.Equal([2, 5, 5], Enumerable.Range(0, 3).Select(_ => PriceOf(Draw("gacha-tide-one"))));
            _clock.Skip(TimeSpan.FromDays(1));
        }
        var draw = Draw("gacha-tide-one");
        _clerk.Batch(draw);
        _clerk.Refused(draw);

        int PriceOf(GachaDrawRequestDto draw)
        {
            var before = Stones.current;
            _clerk.Batch(draw);
            return before - Stones.current;
        }
    }

    [Fact]
    public void WhatComesAlongWithADrawArrives()
    {
        Give(_clerk, stones: 200);
        for (var step = 0; step < 3; step++)
        {
            var before = Items(_clerk, "item-sunlit-tonic"); // comes out of no arch
            var token = _clerk.Batch(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token;
            var told = _clerk.Batch(new GachaDrawRequestDto($"gacha-third-time-{step + 1}", token, 1, step, 0)).gachaDraw.bonus_rewards;
            var tonics = told.Count(static reward => reward.item_id == "item-sunlit-tonic");
            Assert.Equal((step == 2 ? 1 : 0, before + tonics), (tonics, Items(_clerk, "item-sunlit-tonic")));
        }
    }

    [Fact]
    public void AStoryPaysTheFirstTime()
    {
        AdvReadRequestDto story = new("quest-main-1-1", false, 0);
        Assert.NotEmpty(_clerk.Batch(story).advRead.rewards);
        var stones = Stones.current;
        Assert.Empty(_clerk.Batch(story).advRead.rewards);
        Assert.Equal(stones, Stones.current);
    }

    /// <summary>The screen lists what is still in a box.</summary>
    [Fact]
    public void ABoxHoldsWhatItsListSaysAndNothingElse()
    {
        Give(_clerk, item: "item-violet-spark", quantity: 9999);
        Change(_clerk, static player => Clear(player, "quest-main-1-7"));
        var boxes = _server.Api.Data.Get<EventGachaSetMasterResponseData>("box-violet").prizes;
        for (var box = 0; box < 3; box++)
        {
            var listed = boxes[Math.Min(box, boxes.Length - 1)]
                .event_gacha_prize_ids.ConvertAll(_server.Api.Data.Get<EventGachaPrizeMasterResponseData>);
            var drawn = new List<string>();
            for (var left = listed.Sum(static prize => prize.quantity); left > 0; left--)
                drawn.AddRange(
                    _clerk
                        .Batch(Draw("gacha-violet-box"))
                        .gachaDraw.rewards.Select(static prize => NameOf(prize.weapon_id ?? prize.item_id, prize.quantity))
                );
            Assert.Equal(
                listed
                    .SelectMany(static prize => Enumerable.Repeat(prize.rewards[0], prize.quantity))
                    .Select(static prize => NameOf(prize.weapon_id ?? prize.item_id, prize.quantity))
                    .Order(),
                drawn.Order()
            );
            _clerk.Refused(Draw("gacha-violet-box"));
            _clerk.Batch(new GachaResetRequestDto("box-violet", box, 0));
        }

        static string NameOf(string? thing, int quantity) => $"{thing ?? "solka"} {Math.Max(1, quantity)}";
    }

    [Fact]
    public void EachStepOfAMissionPaysOnceAndTheCountGoesOn()
    {
        Give(_clerk, item: "item-tin-of-elbow-grease", quantity: 100);
        var weapon = _clerk.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list[0].user_weapon_id;
        MissionOpenRequestDto Open(int step) => new("mission-normal-1", step, 0);

        _clerk.Refused(Open(0));
        Polish(1);
        var grease = Items(_clerk, "item-elbow-grease");
        _clerk.Batch(Open(0));
        _clerk.Refused(Open(0));
        Assert.Equal(grease + 3, Items(_clerk, "item-elbow-grease"));
        Polish(8);
        _clerk.Refused(Open(1));
        Polish(1);
        Assert.Single(_clerk.Batch(Open(1)).missionOpen.rewards);

        void Polish(int times)
        {
            for (var i = 0; i < times; i++)
                _clerk.Batch(
                    new WeaponEnhanceRequestDto(weapon, [], [new() { item_id = "item-tin-of-elbow-grease", quantity = 1 }], [], 0)
                );
        }
    }

    [Fact]
    public void APurchaseBringsWhatItSaysAndStonesThatWereEarnedGoFirst()
    {
        Change(_clerk, static player => player.Stones = new());
        var transaction = _clerk
            .Batch(new ShopAndroidRegisterRequestDto("velto.stones.medium", "shop-stones-medium", 0))
            .shopAndroidRegister.tid;
        var bought = _clerk
            .Batch(new ShopPurchaseRequestDto("velto.stones.medium", null, "shop-stones-medium", transaction, "{}", "simulated", 0))
            .shopPurchase;
        Assert.Equal((55, 5), (bought.paid_amount, bought.earned_amount));
        Assert.Equal((55, 5, 60), (Stones.paid, Stones.earned, Stones.current));
        _clerk.Batch(new ExchangeExecuteRequestDto("exchange-tonic", 2, 0)); // for ten
        Assert.Equal((50, 0, 50), (Stones.paid, Stones.earned, Stones.current));
    }

    [Fact]
    public void WhatGrowsDearerDoesSoStepByStep()
    {
        Give(_clerk, item: "item-duns-receipt", quantity: 1000);
        int Price()
        {
            var before = Items(_clerk, "item-duns-receipt");
            _clerk.Batch(new ExchangeExecuteRequestDto("exchange-number", 1, 0));
            return before - Items(_clerk, "item-duns-receipt");
        }
        Assert.Equal([10, 20, 30, 30, 30], Enumerable.Range(0, 5).Select(_ => Price()));
    }

    /// <summary>Nothing that restores it is lost on who has some left, and it comes back as fast for who keeps looking.</summary>
    [Fact]
    public void BreathAddsUp()
    {
        Give(_clerk, stones: 100, item: "item-dew-drop", quantity: 1);
        Give(_clerk, item: "item-sunlit-tonic", quantity: 1);
        var full = _clerk.Batch(new UserGetPointRequestDto(0)).userGetPoint.list.Single(static point => point.type == "stamina").max;
        foreach (
            var (source, gain) in new (UserDataRequestDto, int)[]
            {
                (new ItemUseRequestDto("item-dew-drop", 0), full / 2),
                (new ItemUseRequestDto("item-sunlit-tonic", 0), full),
                (new ShopRecoverStaminaRequestDto(0), full),
            }
        )
        {
            Change(_clerk, static player => player.Point("stamina").current = 7);
            _clerk.Batch(source);
            Assert.Equal(7 + gain, Point(_clerk, "stamina"));
        }

        Change(_clerk, static player => player.Point("stamina").current = 0);
        for (var look = 0; look < 15; look++)
        {
            _clock.Skip(TimeSpan.FromMinutes(2));
            Point(_clerk, "stamina");
        }
        Assert.Equal(6, Point(_clerk, "stamina"));
    }

    [Fact]
    public void NoGiftIsForgottenForThoseThatWereOpened()
    {
        const int Many = 4 * VeltoConfig.PRESENT_PAGE_SIZE;
        Change(
            _clerk,
            static player =>
            {
                player.Notes.Presents.Clear();
                for (var i = 0; i < 2 * Many; i++)
                    player.Notes.Presents.Add(
                        new()
                        {
                            Id = $"{i}",
                            Reward = new("stone", null, null, 1, 0),
                            Opened = i % 2,
                        }
                    );
            }
        );
        _clerk.Batch(new PresentOpenRequestDto("0", 0));
        Assert.Equal(Many - 1, _clerk.Batch(new NotificationGetRequestDto(0)).notificationGet.present);
    }

    [Fact]
    public void AWeaponComesFromTheShelfAsItWent()
    {
        UserGetWeaponListResponseData Held() => _clerk.Batch(new UserGetWeaponRequestDto(0)).userGetWeapon.list[^1];
        Change(
            _clerk,
            static player =>
            {
                var weapon = player.Weapons[^1];
                weapon.locked = true;
                weapon.limit_break = 2;
                weapon.active_skill[0].level = 3;
            }
        );
        var before = Held();
        before.installed = false;
        var shelf = _clerk.Batch(new UserGetWarehouseRequestDto(0)).userGetWarehouse.list[0].warehouse_id;
        _clerk.Batch(new WarehousePushContentRequestDto(shelf, [before.user_weapon_id], 0));
        Assert.NotEqual(before.user_weapon_id, Held().user_weapon_id);
        _clerk.Batch(new WarehousePopContentRequestDto(shelf, [before.user_weapon_id], 0));
        var wire = new VeltoApiSerializer().Get<UserGetWeaponListResponseData>();
        Assert.Equal(wire.Pack(before), wire.Pack(Held()));
    }

    /// <summary>The result shows all that a battle brings, and what comes only the first time comes only then.</summary>
    [Fact]
    public void ABattleBringsWhatItsResultTells()
    {
        const string Quest = "quest-main-1-2";
        _clerk.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        var data = _server.Api.Data;
        Change(
            _clerk,
            player =>
            {
                player.Point("rank").current = 5;
                player.Point("exp").current = Levels.Row(data, "rank", 6).exp - 1;
                player.SetRankLimits(data);
                player.Point("gold").current = data.Master.common_setting.data.guild.create_cost_gold;
            }
        );
        _clerk.Batch(new GuildCreateRequestDto("Chairs", "Sit.", null, true, 20, 0));
        foreach (var isFirst in (bool[])[true, false])
        {
            var before = Held();
            var result = _clerk.Win(Quest);
            Assert.Equal((isFirst, isFirst), (result.once_rewards.Count > 0, result.rank_up.status));
            Assert.Equal((result.gold + result.guild_tax) / 5, result.guild_tax); // as the guild's page says
            before["solka"] += result.gold;
            before["in the jar"] += result.guild_tax;
            before["experience"] += result.rank_exp;
            before["breath"] += result.rank_up.stamina_up;
            before["friends"] += result.rank_up.friend_up;
            foreach (var person in result.characters)
                before[person.character_id] += person.exp;
            foreach (
                var reward in result.once_rewards.Concat(result.drop_rewards).Concat(result.score_rewards).Concat(result.additional_rewards)
            )
            {
                var thing = reward.reward_type is "point" or "stone"
                    ? (reward.type == "gold" ? "solka" : "stones")
                    : reward.item_id ?? "weapons";
                before[thing] = before.GetValueOrDefault(thing) + Math.Max(1, reward.quantity);
            }
            Assert.Equal(before.OrderBy(static each => each.Key), Held().OrderBy(static each => each.Key));
        }
        Assert.Equal(Levels.Row(data, "rank", 6).max_stamina, Held()["breath"]);

        Dictionary<string, int> Held()
        {
            var held = new Dictionary<string, int>();
            Change(
                _clerk,
                player =>
                {
                    held = player.Items.ToDictionary(static item => item.item_id, static item => item.quantity);
                    foreach (var person in player.Characters)
                        held[person.character_id] = person.exp;
                    held["solka"] = player.Gold;
                    held["stones"] = player.Stones.current;
                    held["weapons"] = player.Weapons.Count;
                    held["experience"] = player.Point("exp").current;
                    held["breath"] = player.Point("stamina").max;
                    held["friends"] = player.Point("friend_limit").current;
                }
            );
            held["in the jar"] = _clerk.Batch(new GuildGetMineRequestDto(0)).guildGetMine.guild.gold;
            return held;
        }
    }

    [Fact]
    public void WhoeverTakesSomeGiftsLeavesTheOthers()
    {
        var weapons = _server.Api.Data.Master.weapon.data;
        var wanted = weapons.First(static row => row is { rarity: "N", position: "attack" });
        WeaponMasterResponseData[] others =
        [
            weapons.First(row => row.rarity != "N" && row.position == "attack" && row.attribute == wanted.attribute),
            weapons.First(row => row.rarity == "N" && row.position != "attack" && row.attribute == wanted.attribute),
            weapons.First(row => row.rarity == "N" && row.position == "attack" && row.attribute != wanted.attribute),
        ];
        Change(
            _clerk,
            player =>
                player.Notes.Presents = [
                    .. others
                        .Prepend(wanted)
                        .Select(static row => new Present { Id = row.weapon_id, Reward = new("weapon", null, row.weapon_id, 1, 1) }),
                    new() { Id = "stones", Reward = new("stone", null, null, 1, 0) },
                ]
        );
        PresentOpenPackageFilterDto filter = new()
        {
            category = "weapon",
            rarity = ["N"],
            position = ["attack"],
            attribute = [wanted.attribute],
        };
        Assert.Equal(1, _clerk.Batch(new PresentOpenPackageRequestDto("none", filter, 0)).presentOpenPackage.weapon.quantity);
        Assert.Equal(
            others.Select(static row => row.weapon_id).Append("stones").Order(),
            _clerk
                .Batch(new PresentListRequestDto([new() { tab = "none" }], 0))
                .presentList.list[0]
                .presents.Select(static present => present.user_present_id)
                .Order()
        );
    }

    [Theory]
    [InlineData(16 * 12 - 1, 5000)]
    [InlineData(16 * 12, 20_000)]
    [InlineData(20 * 12 - 1, 20_000)]
    [InlineData(20 * 12, int.MaxValue)]
    public void HowMuchOneMaySpendGoesByTheMonthOfBirth(int months, int most)
    {
        var birth = _clock.GetUtcNow().AddMonths(-months);
        _clerk.Batch(new UserSetBirthdayRequestDto($"{birth:yyyyMM}", 0));
        bool MaySpend(int price) => _clerk.Batch(new ShopCheckRequestDto(price, 0)).shopCheck.available;
        Assert.Equal((true, most == int.MaxValue), (MaySpend(most), MaySpend(most == int.MaxValue ? most : most + 1)));
    }
}
