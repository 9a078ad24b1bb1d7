/*
 * Drives the game's service calls against a running test server and checks that the client's own
 * data agree with the server's store afterwards. The constructor makes two rich accounts and
 * enters a game session; Ask then runs a call twice, first while the server's answers are hollow
 * and then in earnest, and compares what has changed. Do does the same for callbacks that bring no
 * value, while the neighbour speaks to the server in plain batches without these checks. The
 * refusal handler, the mischief and the static ServiceContainer are shared by the calls, so one
 * must have ended before the next begins.
 */
using Velto.Server;

namespace Velto.Tests;

/// <summary>Everything that menus ask of the services, by a player who can afford it all, and by his neighbour.</summary>
public sealed class EveryCallTests : IDisposable
{
    /// <summary>
    /// Enrich looks for a weapon of this id among those the account already has, and throws if
    /// there is none. The tests then find the spare copies by the same id.
    /// </summary>
    const string Sword = "weapon-sword-harbour-issue";

    /// <summary>
    /// Handed to the server at its start and kept here, so that a test can spoil the answers and
    /// mend them again while the server runs.
    /// </summary>
    readonly Mischief _mischief = new();
    readonly GameServer _server;
    readonly GameSession _session;
    readonly ApiClient _neighbour;
    readonly string _neighbourId;
    /// <summary>
    /// Set only while a hollow call is under way. Refused looks at it when the refusal comes, not
    /// when the call is made, so the same delegate can serve both runs of a call.
    /// </summary>
    Action? _refused;

    /// <summary>
    /// Enrich writes to the server's store and tells the game nothing, so it has to come before the
    /// session enters. The client that logs in as "somebody" is there to create the account and
    /// learn its id, and is gone again before the session starts.
    /// </summary>
    public EveryCallTests()
    {
        _server = SteadyServer.Start(new() { Seed = 3, Mischief = _mischief });
        _neighbour = new ApiClient(_server, "neighbour").Login();
        Enrich(_neighbourId = _neighbour.UserId);
        using (var me = new ApiClient(_server, "somebody").Login())
            Enrich(me.UserId);
        _session = new GameSession(_server).Enter();
    }

    /// <summary>
    /// The server goes last, because the session and the neighbour were both built upon it.
    /// </summary>
    public void Dispose()
    {
        _session.Dispose();
        _neighbour.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// These properties ask the container anew at each use, so they follow whatever it holds at
    /// that moment. What they give is static and belongs to the session that is running, not to
    /// this object.
    /// </summary>
    static WorkManager Works => ServiceContainer.WorkManager;
    static ApiConnectionManager Calls => ServiceContainer.ApiConnectionManager;
    static UserDataResponseDto User => GameSession.User;

    /// <summary>
    /// Takes the first match in the client's list, and throws if there is none. Installed weapons
    /// are left out, so nothing that is in use gets sold, dissolved or fed to another. As the list
    /// is read at the call, a weapon that has just been spent is not found again.
    /// </summary>
    static IUserWeaponData Weapon(Func<IUserWeaponData, bool> wanted) =>
        Works.UserWeaponDataManager.GetAllDataList().First(weapon => !weapon.IsInstalled && wanted(weapon));

    /// <summary>What a call brought. Whatever it has changed in the player's pockets the game must know without another question.</summary>
    T Ask<T>(Action<Action<T>> call)
    {
        // The lambda runs here for the first time and again below, so whatever is written inside
        // it is worked out twice. The snapshot is taken after this run: it must hold the state
        // just before the real call.
        EndAlsoWithAnAnswerOfNoUse(done => call(_ => done()));
        var before = Held();
        var answer = _session.Await(call);
        var known = Known();
        // Compares only what the call has changed on the server. If an item falls from 900 to 898,
        // the game must show 898 as well; one that stays at 900 is passed over, whatever the game
        // shows. This lets a test alter the store behind the game's back without failing at the
        // next call. A name missing on either side counts as 0.
        foreach (var (what, now) in Held())
            if (now != before.GetValueOrDefault(what))
                Assert.True(now == known.GetValueOrDefault(what), $"{what}: {now}, and the game shows {known.GetValueOrDefault(what)}");
        return answer;
    }

    /// <summary>
    /// The true is there because Ask needs some value to wait for; it says that the call ended, not
    /// that it succeeded. A refusal goes through Refused instead.
    /// </summary>
    void Do(Action<Action> call) => Ask<bool>(done => call(() => done(true)));

    /// <summary>What the player really has. Things of which nothing is left stand there with 0.</summary>
    Dictionary<string, int> Held()
    {
        var player = _server.Api.Between(store => store.Find<Player>(Works.UserProfileDataManager.GetMyUserId())!);
        // Goes through the items that exist and not through the player's own, so an item that is
        // used up turns from a number into 0 rather than vanishing. Without that Ask would not see
        // the last one go.
        var held = _server
            .Api.Data.All<ItemMasterResponseData>()
            .ToDictionary(item => item.item_id, item => player.ItemCount(item.item_id));
        held["solka"] = player.Gold;
        held["tickets"] = player.Point("gacha_ticket").current;
        held["stones"] = player.Stones.current;
        held["paid stones"] = player.Stones.paid;
        held["rank"] = player.Rank;
        held["weapons"] = player.Weapons.Count;
        held["people"] = player.Characters.Count;
        return held;
    }

    /// <summary>
    /// The client's half of the comparison, read from its data managers without a call to the
    /// server. An item for which the player has no entry counts as 0, which matches how Held treats
    /// it.
    /// </summary>
    static Dictionary<string, int> Known()
    {
        var known = Works.ItemDataManager.GetAllDataList().ToDictionary(item => item.ItemId, CountOf);
        var stones = Works.UserStoneDataManager.GetUserStone();
        known["solka"] = Works.UserPointDataManager.GetCurrentGold();
        known["tickets"] = Works.UserPointDataManager.GetCurrentGachaTicket();
        known["stones"] = stones.Current;
        known["paid stones"] = stones.Paid;
        known["rank"] = Works.UserPointDataManager.GetCurrentRank();
        known["weapons"] = Works.UserWeaponDataManager.GetAllDataList().Count;
        known["people"] = Works.UserCharacterDataManager.GetAllDataList().Count;
        return known;

        static int CountOf(IItemData item) => Works.UserItemDataManager.GetData(item.ItemId)?.Quantity ?? 0;
    }

    /// <summary>
    /// Passed as the error callback to the calls that should succeed. In earnest a refusal goes to
    /// the session; during a hollow run it is as good an end as an answer, and merely stops the
    /// waiting.
    /// </summary>
    void Refused(ErrorData error)
    {
        if (_refused is null)
            _session.Refused(error);
        else
            _refused();
    }

    // Whoever asked must hear of something, or his screen would wait for ever. The services do nothing, so the call can follow.
    void EndAlsoWithAnAnswerOfNoUse(Action<Action> call)
    {
        // Keeps the answers the game has gathered so far, field by field. The copy is shallow: it
        // saves which object stood in which field, so it brings back answers that were replaced,
        // but not changes made inside one of them.
        var known = new UserDataResponseDto();
        foreach (var slot in typeof(UserDataResponseDto).GetFields())
            slot.SetValue(known, slot.GetValue(User));
        var hasEnded = false;
        // Must be set before the call goes out, or an early refusal would reach the session.
        // Either way of ending, answer or refusal, sets the same flag, and Until waits for that
        // flag.
        _refused = () => hasEnded = true;
        _mischief.Begin(Mischief.Fate.Hollow);
        call(() => hasEnded = true);
        _session.Until(() => hasEnded);
        // The mischief ends before the saved answers are put back, and the handler is cleared so
        // that a refusal of the real call counts again. Without the restoring, the second run
        // could meet hollow answers where it needs earlier ones, such as the list of presents.
        _mischief.Recover();
        _refused = null;
        ServiceContainer.VeltoUserDataManager.SaveUserData(known);
    }

    /// <summary>
    /// Works on the store directly, so a game that has already loaded the account would not hear of
    /// it. The lambda returns true merely because Between hands back a value.
    /// </summary>
    void Enrich(string userId) =>
        _server.Api.Between(store =>
        {
            var player = store.Find<Player>(userId)!;
            player.AddStones(50_000, paid: true);
            player.Point("gold").current = 5_000_000;
            player.Point("rank").current = 60;
            // Stamina starts empty although the rest is plentiful. The tests that fight ordinary
            // or labyrinth battles therefore put some in first.
            player.Point("stamina").current = 0;
            // Replaces the whole list instead of adding to it, so the player has 900 of each item
            // that exists, and no item twice.
            player.Items =
            [
                .. _server
                    .Api.Data.All<ItemMasterResponseData>()
                    .Select(item => new UserGetItemListResponseData
                    {
                        item_id = item.item_id,
                        quantity = 900,
                        time = new(),
                    }),
            ];
            // The box's best prize is out, so it may be changed.
            player.EventGachas.Add(
                new()
                {
                    event_gacha_set_id = "box-violet",
                    prizes = [new() { event_gacha_prize_id = "prize-violet-sword", count = 1 }],
                    time = new(),
                }
            );
            // Makes six spare swords, with ids from userId-0 to userId-5, so two accounts never
            // share one. The loop counts on As giving a new object each time; otherwise the six
            // entries would be one weapon under the last id. They are neither installed nor
            // locked, so Weapon can find them and they may be spent.
            foreach (var copy in Enumerable.Range(0, 6))
            {
                var weapon = player.Weapons.First(weapon => weapon.weapon_id == Sword).As<UserGetWeaponListResponseData>();
                weapon.user_weapon_id = $"{userId}-{copy}";
                weapon.installed = false;
                weapon.locked = false;
                player.Weapons.Add(weapon);
            }
            return true;
        });

    [Fact]
    public void WeaponsAndPeopleGrow()
    {
        var calls = Calls.WeaponUserApiConnection;
        // Taken before the changes and kept as the measure of how things were. Now looks the
        // weapon up again by its id, so comparing the two shows growth as long as the client
        // replaces its entry rather than altering this one.
        var sword = Weapon(weapon => weapon.WeaponId == Sword);
        IUserWeaponData Now() => Works.UserWeaponDataManager.GetData(sword.UserWeaponId)!;
        // Collects the missions that are reported along with the enhancement. They come through a
        // callback of their own, so Ask's return value doesn't carry them.
        var missions = new List<IUserMissionCompleteData>();
        Do(done =>
            calls.ExecuteEnhance(
                sword,
                null,
                [new UserItemData { ItemId = "item-elbow-grease", UseQuantity = 50 }],
                null,
                (_, _, _) => done(),
                Refused,
                missions.Add
            )
        );
        Assert.Contains(missions, mission => mission.MissionDesc == "Enhance a weapon.");
        Assert.True(Now().Level > sword.Level);
        Do(done => calls.ExecuteUpdateSkillTree(sword, 1, done, Refused, null));
        Do(done => calls.ExecuteResetSkillTree(sword, done, Refused, null));
        // The material must be another copy of the same weapon, so the sword itself is shut out by
        // its id. The choice is made inside the lambda, from the list as it stands at each run.
        Do(done =>
            calls.ExecuteLimitBreak(
                sword,
                [Weapon(weapon => weapon.WeaponId == Sword && weapon.UserWeaponId != sword.UserWeaponId)],
                done,
                Refused,
                null
            )
        );
        Assert.Equal(1, Now().LimitBreak);
        Do(done => calls.ExecuteEvolve(sword, done, Refused, null));
        Assert.Equal(1, Now().Evolution);
        // The lock does more than test locking: the next two calls pick the first unlocked weapon,
        // and so cannot take the sword that the warehouse needs afterwards.
        Assert.True(Ask<IUserWeaponData?>(done => calls.ExecuteUpdateLocked(sword.UserWeaponId, true, done, Refused, null))!.IsLock);
        Do(done => calls.ExecuteDissolve([Weapon(weapon => !weapon.IsLock).UserWeaponId], done, Refused, null));
        Do(done => calls.ExecuteSell([Weapon(weapon => !weapon.IsLock)], done, Refused, null));

        var shelf = Works.UserWarehouseDataManager.GetAllDataList()[0].WarehouseId;
        var shelves = Calls.WarehouseApiConnection;
        // Moving the sword away must take it out of the client's weapon list, and fetching it must
        // bring it back under the same id. Ask also compares the number of weapons on both sides
        // at each step.
        Do(done => shelves.ExecutePushContentsToWarehouse(shelf, [sword.UserWeaponId], done, Refused, null));
        Assert.Null(Works.UserWeaponDataManager.GetData(sword.UserWeaponId));
        Do(done => shelves.ExecutePopContentsFromWarehouse(shelf, [sword.UserWeaponId], done, Refused, null));
        Assert.NotNull(Now());
        Do(done => shelves.ExecutePurchaseWarehouse(Works.UserWarehouseDataManager.GetAllDataList()[1].WarehouseId, done, Refused, null));

        var person = Works.UserCharacterDataManager.GetAllDataList()[0];
        Do(done => Calls.CharacterUserApiConnection.ExecuteLimitBreak(person, done, Refused, null));
        // The person was read before the call and still has the old value, so the new entry must
        // stand exactly one higher.
        Assert.Equal(person.LimitBreak + 1, Works.UserCharacterDataManager.GetData(person.CharacterId)!.LimitBreak);

        var deck = Works.UserDeckDataManager.GetCurrentDeckData()!;
        Do(done => Calls.DeckUserApiConnection.ExecuteEdit(deck, done, Refused, null, isCopy: false));
        Do(done => Calls.DeckUserApiConnection.ExecuteSort(deck, done, Refused, null));
        Do(done => Calls.DeckUserApiConnection.ExecuteChangeCurrent(deck, done, Refused, null));
        Assert.Null(_server.LastFault);
    }

    [Fact]
    public void ADayAtHome()
    {
        Assert.NotEmpty(
            Ask<List<IUserLogincampaignData>?>(done => Calls.LogincampaignApiConnection.ExecuteLogincampaignGet(done, Refused, null))!
        );
        Assert.True(
            Ask<INotificationData>(done => Calls.NotificationUserApiConnection.ExecuteNotificationGet(done, Refused, null)).Present > 0
        );
        Do(done => Calls.NoticeUserApiConnection.ExecuteNoticeRead(done, Refused, null));
        Do(done => Calls.BannerUserApiConnection.ExecuteGetList(OutGameContentsType.Home, done, Refused, null));
        Do(done => Calls.ProfileUserApiConnection.ExecuteSetName("Wren", done, Refused, null));
        Do(done => Calls.ProfileUserApiConnection.ExecuteSetComment("A bird", done, Refused, null));
        // Reads the profile back through a call, so name and comment have to have reached the
        // server and not just the client's memory.
        var me = Ask<IProfileData?>(done =>
            Calls.ProfileUserApiConnection.ExecuteGetProfile(Works.UserProfileDataManager.GetMyUserId(), done, Refused, null)
        )!;
        Assert.Equal(("Wren", "A bird"), (me.Name, me.Comment));

        // Has to come before the opening, which takes the present's id from the answer that this
        // call leaves in User. That id is read again at the second run, and is still there because
        // the hollow run restores User.
        Do(done => Calls.PresentUserApiConnection.ExecuteList(new([new() { tab = "none" }], 0), done, Refused, null));
        Do(done =>
            Calls.PresentUserApiConnection.ExecuteOpen(
                User.presentList.list[0].presents[0].user_present_id,
                new([], 1),
                done,
                Refused,
                null
            )
        );
        Do(done => Calls.PresentUserApiConnection.ExecuteOpenPackage(PresentTab.NONE, null, new([], 1), done, Refused, null));

        // The value that comes back must be above 0, and Ask checks besides that gold and the
        // number of items agree on both sides.
        Assert.True(Ask<int>(done => Calls.ItemUserApiConnection.ExecuteSell("item-elbow-grease", 2, done, Refused, null)) > 0);
        Do(done => Calls.ItemUserApiConnection.ExecuteUse("item-dew-drop", (_, _) => done(), Refused, null));
        Ask<int>(done => Calls.ItemUserApiConnection.ExecuteCheck(done, Refused, null));

        var phrases = Works.UserPhraseDataManager.GetAllDataList();
        Ask<List<IUserPhraseData>>(done => Calls.PhraseUserApiConnection.ExecuteUpdate([.. phrases], done, Refused, null));
        Do(done =>
            Calls.OptionUserApiConnection.ExecuteUpdatePushNoti(new UserPushNotificationData { Stamina = true }, done, Refused, null)
        );
        Assert.True(Works.UserOptionPushNotificationDataManager.GetUserPushNotification().Stamina);

        Do(done => Calls.MaintenanceApiConnection.ExecuteCheckMaintenance(_ => done(), Refused));
        Do(done => Calls.SettingApiConnection.ExecuteGetCommonSetting(_ => done(), Refused));
        // This test has started no battle, so null is the right answer here and not a failure.
        Assert.Null(Ask<BattleResult?>(done => Calls.BattleCommonApiConnection.ExecuteUserGetBattle(done, Refused, null)));
        Do(done => Calls.MissionUserApiConnection.ExecuteUserGet(done, Refused, null));
        Do(done => Calls.TutorialUserApiConnection.ExecuteUserGet(done, Refused, null));
        Do(done => Calls.TutorialUserApiConnection.ExecuteProgress(TutorialProgress.ADV0, done, Refused, null));
        Do(done => Calls.TutorialUserApiConnection.ExecuteOpenTwitter(done, Refused, null));
        Do(done =>
            Calls.ADVUserApiConnection.ExecuteRead(
                "quest-main-1-1",
                false,
                (_, result) =>
                {
                    // Checked inside the callback, because Do passes no value on to the outside.
                    Assert.True(result!.IsFirstClear);
                    done();
                },
                Refused,
                null
            )
        );
        // Takes the first trophy with a phase that can be opened, and throws if there is none. The
        // client decides this from its own data; the call then has to bear it out with rewards.
        var mission = Works.UserTrophyDataManager.GetAllDataList().First(Works.TrophyGroupDataManager.HasOpenablePhase);
        Assert.NotEmpty(
            Ask<TrophyOpenResultData?>(done => Calls.MissionUserApiConnection.ExecuteOpenMission(mission, done, Refused, null))!.Rewards
        );
        Assert.Null(_server.LastFault);
    }

    [Fact]
    public void WhatCanBeBoughtDrawnAndWon()
    {
        // The draw below has to hand in the token that this call brings, so the setup comes first.
        var token = Ask<string?>(done => Calls.GachaUserApiConnection.ExecuteGachaSetup(done, Refused, null))!;
        var gacha = Works.UserGachaDataManager.GetData("gacha-first-day")!;
        Assert.NotEmpty(
            Ask<IGachaDrawResultData>(done => Calls.GachaUserApiConnection.ExecuteDraw(gacha, token, 1, 0, done, Refused, null)).Rewards
        );
        // The box may be changed because Enrich has noted its sword as drawn.
        Ask<bool>(done => Calls.GachaUserApiConnection.ExecuteResetEventGachaBox("box-violet", 0, done, Refused, null));

        // Lets the client pick the first exchange that is valid and that the player can pay for,
        // so the test doesn't depend on one particular offer.
        var swap = Works
            .UserExchangeDataManager.GetValidAllDataList()
            .First(each => Works.UserConsumptionDataManager.CheckConsumptionSetSatisfied(each.ConsumptionSetId));
        Do(done => Calls.ExchangeUserApiConnection.Execute(swap, 1, done, Refused, null));
        Do(done => Calls.ExchangeUserApiConnection.ExecuteMarkRead(done, Refused, null));

        var shop = Calls.ShopUserApiConnection;
        Do(done => shop.ExecuteShopRecoverStamina(done, Refused, null));
        Do(done => shop.ExecuteSetBirthday("1990-01", done, Refused, null));
        var product = new QVX.DTO.Product { productId = "velto.box.week", priceJPY = 500 };
        Do(done => shop.ExecuteCheck(product, "shop-box-week", done, Refused, null));
        Do(done => shop.ExecuteAndroidRegister(product, "shop-box-week", done, Refused, null));
        // The transaction id comes from the answer to the registration, so the purchase can be put
        // together only after that call. It is built once, outside the lambda, and both runs send
        // the same one.
        var purchase = new QVX.DTO.Purchase
        {
            productId = product.productId,
            tid = User.shopAndroidRegister.tid,
            purchaseData = "",
            signature = "",
        };
        Do(done => shop.ExecutePurchase(purchase, "shop-box-week", done, Refused, null));
        // Today's present came with the box.
        _session.Fail((done, refused) => Calls.HappyBoxUserApiConnection.ExecuteHappyBoxOpen("box-bread-bin", _ => done(), refused, null));
        _server.Api.Between(store => store.Find<Player>(Works.UserProfileDataManager.GetMyUserId())!.HappyBoxes[0].time.update = 0);
        Ask<IUserHappyBoxData?>(done => Calls.HappyBoxUserApiConnection.ExecuteHappyBoxOpen("box-bread-bin", done, Refused, null));

        var events = Works.EventScheduleDataManager.GetAllDataList().ConvertAll(each => each.EventScheduleId);
        Do(done => Calls.EventUserApiConnection.ExecuteGet(events, done, Refused, null));
        _session.Fail((done, refused) => Calls.EventUserApiConnection.ExecuteReceiveHuntReward("event-stocktaking", done, refused, null)); // it still goes on
        Do(done => Calls.EventUserApiConnection.ExecuteReceiveCollectiveReward("event-on-time", done, Refused, null));
        Assert.NotNull(
            Ask<LabyrinthTopResponseDto>(done =>
                Calls.LabyrinthMapUserApiConnection.ExecuteGetLabyrinthMapQuestData("event-storerooms", done, Refused, null)
            )
        );
        Do(done =>
            Calls.QuestUserApiConnection.ExecuteQuestShortcut(
                (top, banners) =>
                {
                    Assert.NotNull(top);
                    done();
                },
                Refused,
                null
            )
        );
        Do(done => Calls.QuestUserApiConnection.ExecuteRecommend((_, _) => done(), Refused, null));
        Assert.Null(_server.LastFault);
    }

    [Fact]
    public void ABattleIsWonAndAnotherGivenUp()
    {
        var calls = Calls.BattleApiConnection;
        // Quest 1-1 is read before 1-2 is begun, here and in the test of the rescue.
        Do(done => Calls.ADVUserApiConnection.ExecuteRead("quest-main-1-1", false, (_, _) => done(), Refused, null));
        _server.Api.Between(store =>
        {
            var player = store.Find<Player>(Works.UserProfileDataManager.GetMyUserId())!;
            player.Point("stamina").current = 50;
            player.Point("rank").current = 2;
            // One point short of rank 3, so a win that brings even a single point of experience
            // raises the rank from 2 to 3. The limits are set afterwards, since they have to fit
            // the new rank.
            player.Point("exp").current = Levels.Row(_server.Api.Data, "rank", 3).exp - 1;
            player.SetRankLimits(_server.Api.Data);
            return true;
        });
        // Both battles of this test start here. The deck is looked up at the call, so it is the
        // one that is current then.
        IBattleData Begin() =>
            Ask<IBattleData>(done =>
                calls.ExecuteStart(
                    "quest-main-1-2",
                    Works.UserDeckDataManager.GetCurrentDeckData()!.DeckId,
                    AutoMatchingType.SOLO,
                    "",
                    done,
                    Refused,
                    null
                )
            );

        var battle = Begin();
        Assert.Equal(
            (battle.BattleId, "quest-main-1-2"),
            (Ask<IBattleData>(done => calls.ExecuteRestart(battle.BattleId, done, Refused, null)).BattleId, battle.QuestData.QuestId)
        );
        Assert.Equal(battle.MyUserId, Ask<string?>(done => calls.ExecuteGetHost(battle.BattleId, done, Refused, null)));
        var info = Ask<BattleData>(done => calls.ExecuteGetInfo(battle, done, Refused, null));
        Assert.Equal(4, info.GetMyBattleUser().BattleCharacters.Length);
        Assert.NotEmpty(info.Stage.Waves);
        Assert.Single(
            Ask<List<BattleUser>>(done =>
                calls.ExecuteGetUsersInfo(battle.BattleId, [battle.MyUserId], battle.MyUserId, done, Refused, null)
            )
        );
        Do(done =>
            calls.ExecuteUpdateSnapshot(battle.BattleId, info.Party, new() { BattleProgress = 40, AppVersion = "1" }, done, Refused, null)
        );
        // A missing snapshot turns into the default pair, 0 and null, so the comparison fails and
        // shows both values instead of stopping at a null reference.
        Assert.Equal(
            (40, "1"),
            Ask<BattleSnapshotDto?>(done => calls.ExecuteGetSnapshot(battle.BattleId, done, Refused, null)) is { } stored
                ? (stored.BattleProgress, stored.AppVersion)
                : default
        );
        Do(done => calls.ExecuteWaveStart(battle.BattleId, done, Refused, null));
        // The number of waves is taken from the server's battle. They are reported in order from
        // 0, so with three waves the reports are 0, 1 and 2, and the result is asked for after the
        // last.
        var waves = _server.Api.Between(store => store.Find<Battle>(battle.BattleId)!.Now.Waves.Count);
        for (var wave = 0; wave < waves; wave++)
            Ask<bool>(done =>
                calls.ExecuteWaveComplete(
                    battle.BattleId,
                    wave,
                    [],
                    300,
                    battle.MyUserId,
                    2000,
                    2400,
                    0,
                    9,
                    4000,
                    battle.MyUserId,
                    null,
                    40_000,
                    null,
                    null,
                    0,
                    done,
                    Refused,
                    null
                )
            );
        var before = Works.UserPointDataManager.GetCurrentGold();
        var result = Ask<BattleResult?>(done =>
            calls.ExecuteBattleResult(battle.BattleId, new(battle.BattleId) { MaxDamage = 300 }, done, Refused, null)
        )!;
        Assert.True(result.IsFirstClear);
        Assert.Equal((BattleStatus.WIN, 4), (result.Status, result.CharacterResultInfo.Count));
        Assert.True(Works.UserPointDataManager.GetCurrentGold() > before);
        var ranks = _server.Api.Data.Get<LevelMasterResponseData>("rank").levels;
        // The list counts from 0, so ranks[2] is rank 3 and ranks[1] is rank 2. The differences
        // are what one step from 2 to 3 adds, which holds as long as the win brings just that one
        // rank.
        Assert.Equal(
            (ranks[2].max_stamina - ranks[1].max_stamina, ranks[2].max_friends - ranks[1].max_friends),
            (result.StaminaUpValue, result.FriendCountUpValue)
        );

        // Begins the same quest again after the win, this time to give it up.
        battle = Begin();
        Ask<string?>(done => calls.ExecuteBattleRetire(battle.BattleId, null, done, Refused, null));
        Assert.Null(_server.LastFault);
    }

    [Fact]
    public void WhoeverFallsGetsUpAndWhoeverCallsIsHelped()
    {
        const string quest = "quest-main-1-2";
        foreach (var id in new[] { _neighbourId, Works.UserProfileDataManager.GetMyUserId() })
            _server.Api.Between(store => store.Find<Player>(id)!.Point("stamina").current = 100);
        _neighbour.Batch(new AdvReadRequestDto("quest-main-1-1", false, 0));
        Do(done => Calls.ADVUserApiConnection.ExecuteRead("quest-main-1-1", false, (_, _) => done(), Refused, null));
        var calls = Calls.BattleApiConnection;
        var deck = Works.UserDeckDataManager.GetCurrentDeckData()!.DeckId;

        var mine = Ask<IBattleData>(done => calls.ExecuteStart(quest, deck, AutoMatchingType.SOLO, "", done, Refused, null)).BattleId;
        // The same request is sent before and after the call for help. First the battle is closed
        // to the neighbour and the answer is "end"; once help has been called from all, it is
        // "success".
        Assert.Equal("end", _neighbour.Batch(new BattleStartByIdRequestDto(quest, mine, null, "normal", 0)).battleStartById.response_type);
        Do(done => calls.ExecuteBattleCallRescue(mine, quest, null, BattleJoinType.ALL, done, Refused, null));
        Assert.Equal(
            "success",
            _neighbour.Batch(new BattleStartByIdRequestDto(quest, mine, null, "normal", 0)).battleStartById.response_type
        );
        Assert.False(string.IsNullOrEmpty(Ask<string?>(done => calls.ExecuteBattleContinue(mine, done, Refused, null))));
        // Both leave the first battle before the neighbour opens one of her own, in which the
        // roles are turned round.
        Ask<string?>(done => calls.ExecuteBattleRetire(mine, null, done, Refused, null));
        _neighbour.Batch(new BattleRetireRequestDto(mine, 0, 0, false, 0, 0, 0));

        var theirs = _neighbour.Batch(new BattleStartRequestDto(quest, "solo", "", 0)).battleStart.battle_id;
        _neighbour.Batch(new BattleCallRescueRequestDto(theirs, quest, "all", null, 0));
        var waves = _neighbour.Batch(new BattleGetInfoRequestDto(theirs, 0)).battleGetInfo;
        // The neighbour finishes her first wave before the player looks at the offer, so the
        // rescue joins a battle that is under way. The price below depends on the wave it has
        // reached.
        _neighbour.Batch(BattleReports.WaveOf(waves, 0));
        var offer = Ask<ChatHelpBattleData?>(done =>
            Calls.ChatUserApiConnection.ExecuteGetOverview(theirs, BattleJoinType.NORMAL, done, Refused, null)
        )!;
        Assert.Equal(
            (true, true, theirs, quest),
            (offer.IsAvailable, offer.IsConditionSatisfied, offer.QuestRescueData!.BattleId, offer.QuestRescueData.QuestData.QuestId)
        );
        IBattleData Help(string battle) =>
            Ask<IBattleData>(done => calls.ExecuteStartById(quest, deck, battle, null, BattleJoinType.NORMAL, done, Refused, null));
        var rescue = offer.QuestRescueData;
        var price = Works.UserQuestDataManager.GetConsumeStamina(rescue.QuestData, rescue.CurrentWaveIndex, BattleJoinType.NORMAL);
        var breath = Breath();
        var joined = Help(theirs);
        // Help runs twice, once with a hollow answer, yet the price may be taken only once. This
        // also shows that the hollow run leaves the store alone.
        Assert.Equal(breath - price, Breath());
        Assert.Equal((theirs, _neighbourId), (joined.BattleId, joined.HostUserId));
        Assert.Equal(2, Ask<BattleData>(done => calls.ExecuteGetInfo(joined, done, Refused, null)).Party.BattleUsers.Count());
        // A battle that the server doesn't know is an ordinary answer of the kind END, and not a
        // refusal, which would fail here.
        Assert.Equal(BattleStartResponseType.END, Help("long-over").BattleStartResponseType);
        Assert.Null(_server.LastFault);

        // Reads stamina from the store and not from the client, as Held leaves it out.
        int Breath() =>
            _server.Api.Between(store => store.Find<Player>(Works.UserProfileDataManager.GetMyUserId())!.Point("stamina").current);
    }

    [Fact]
    public void AWeaponKeepsTheIdeaThatIsChosen()
    {
        var sword = Weapon(weapon => weapon.WeaponId == Sword).UserWeaponId;
        var ideas = _server.Api.Data.All<SkillChargeMasterResponseData>().Take(2).Select(skill => skill.skill_charge_id).ToList();
        // The first round keeps the new idea and the second turns one down, so the weapon must
        // show ideas[0] both times: in round one because it was taken, in round two because
        // ideas[1] was not. The order matters, for the second round needs something to preserve.
        foreach (var (idea, keep) in new[] { (ideas[0], true), (ideas[1], false) })
        {
            // The idea is laid into the player's notes on the server before each call, together
            // with the weapon it belongs to, as no battle is fought here that could bring one.
            _server.Api.Between(store => store.Find<Player>(Works.UserProfileDataManager.GetMyUserId())!.Notes.Idea = (sword, idea));
            Assert.True(
                Ask<bool>(done => Calls.BattleCommonApiConnection.ExecuteOverwriteSkillFlash(sword, idea, keep, done, Refused, null))
            );
            Assert.Equal(ideas[0], Works.UserWeaponDataManager.GetData(sword)!.SkillFlash!.SkillId);
        }
        Assert.Null(_server.LastFault);
    }

    [Fact]
    public void BattlesOfTheTutorialAndTheLabyrinth()
    {
        // Comes before stamina is handed out, so the tutorial battle starts with none at all.
        var tutorial = Ask<BattleData>(done =>
            Calls.TutorialUserApiConnection.ExecuteTutorialStartBattle("BATTLE0", null, done, Refused, null)
        );
        Assert.Equal((3, 1), (tutorial.Stage.Waves.Length, tutorial.Party.BattleUsers.Count()));
        Assert.NotNull(
            Ask<BattleResult?>(done => Calls.TutorialUserApiConnection.ExecuteTutorialResultBattle("BATTLE0", done, Refused, null))
        );

        var me = Works.UserProfileDataManager.GetMyUserId();
        _server.Api.Between(store =>
        {
            var player = store.Find<Player>(me)!;
            player.Point("stamina").current = 100;
            // Marks each quest that exists as cleared once, so the labyrinth can be entered
            // without playing what leads up to it. The player's former list is replaced.
            player.Quests =
            [
                .. _server
                    .Api.Data.All<QuestMasterResponseData>()
                    .Select(quest => new UserGetQuestListResponseData
                    {
                        quest_id = quest.quest_id,
                        clear_count = new() { total = 1 },
                        time = new() { clear = 1 },
                    }),
            ];
            return true;
        });
        var calls = Calls.BattleLabyrinthApiConnection;
        // Picks the first labyrinth quest from the server's own data, and throws if there is none.
        var quest = _server.Api.Data.All<QuestMasterResponseData>().First(quest => quest.battle_type == "labyrinth").quest_id;
        var battle = Ask<BattleData>(done =>
            calls.ExecuteStart(quest, Works.UserDeckDataManager.GetCurrentDeckData()!.DeckId, AutoMatchingType.SOLO, done, Refused, null)
        );
        Assert.Equal(me, battle.GetMyBattleUser().Id);
        Assert.Equal(battle.BattleId, Ask<BattleData>(done => calls.ExecuteRestart(battle.BattleId, done, Refused, null)).BattleId);
        Do(done => calls.ExecuteUpdateSnapshot(battle.BattleId, battle.Party, new() { BattleProgress = 40 }, done, Refused, null));
        Assert.Equal(40, Ask<BattleSnapshotDto?>(done => calls.ExecuteGetSnapshot(battle.BattleId, done, Refused, null))!.BattleProgress);
        Assert.False(string.IsNullOrEmpty(Ask<string?>(done => calls.ExecuteBattleContinue(battle.BattleId, done, Refused, null))));
        // The waves are counted from the battle that the client was given. This call takes one
        // argument fewer than its namesake for ordinary battles.
        for (var wave = 0; wave < battle.Stage.Waves.Length; wave++)
            Ask<bool>(done =>
                calls.ExecuteWaveComplete(
                    battle.BattleId,
                    wave,
                    [],
                    300,
                    me,
                    2000,
                    2400,
                    0,
                    9,
                    4000,
                    me,
                    null,
                    40_000,
                    0,
                    0,
                    done,
                    Refused,
                    null
                )
            );
        Assert.Equal(
            quest,
            Ask<BattleResult?>(done => calls.ExecuteBattleResult(battle.BattleId, battle.BattleMyScore!, done, Refused, null))!.QuestId
        );
        Assert.Null(_server.LastFault);
    }

    [Fact]
    public void FriendsGroupsAndGuilds()
    {
        var friends = Calls.FriendUserApiConnection;
        var me = Works.UserProfileDataManager.GetMyUserId();
        var number = _neighbour.Batch(new UserGetBaseRequestDto(0)).userGetBase.search_user_id;
        Assert.Equal(_neighbourId, Ask<IFriendData?>(done => friends.ExecuteSearch(number, done, Refused, null))!.UserId);
        // Requests go in both directions. The neighbour turns down the player's request, then asks
        // herself and is turned down; she has to ask again before there is something to approve.
        Ask<bool>(done => friends.ExecutePending([_neighbourId], done, Refused, null));
        Assert.Equal(_neighbourId, Works.FriendPendingListDataManager.GetAllDataList().Single().UserId);
        _neighbour.Batch(new FriendRejectRequestDto([me], 0));
        _neighbour.Batch(new FriendPendingRequestDto([me], 0));
        Ask<bool>(done => friends.ExecuteReject([_neighbourId], done, Refused, null));
        _neighbour.Batch(new FriendPendingRequestDto([me], 0));
        Ask<bool>(done => friends.ExecuteApprove([_neighbourId], done, Refused, null));
        Do(done => friends.ExecuteList(done, Refused, null));
        Do(done => friends.ExecuteGetFriendList(done, Refused, null));
        Assert.Equal(_neighbourId, Works.FriendListDataManager.GetAllDataList().Single().UserId);

        var chat = Calls.ChatUserApiConnection;
        // Filled by the callback of the creation and needed by the chat calls that follow, so the
        // creation must have ended first.
        string? group = null;
        Do(done =>
            chat.ExecuteCreate(
                "The hall",
                (made, _) =>
                {
                    group = made.GroupId;
                    done();
                },
                Refused,
                null
            )
        );
        Do(done =>
            chat.ExecuteRename(
                group!,
                "The stairs",
                (_, groups) =>
                {
                    Assert.Equal("The stairs", groups.Single().Name);
                    done();
                },
                Refused,
                null
            )
        );
        _neighbour.Batch(new ChatJoinRequestDto(group, 0));
        Assert.Equal(2, Ask<List<FriendData>>(done => chat.ExecuteListMember(group!, done, Refused, null)).Count);
        Assert.Single(Ask<List<UserChatGroupData>>(done => chat.ExecuteListAll(done, Refused, null)));
        Assert.NotNull(Ask<string?>(done => chat.ExecuteGenerateToken(done, Refused, null)));
        // The neighbour is still a member while the player leaves and returns, so the group is not
        // left empty in between. The lists of groups are the player's own: none after leaving, one
        // after joining.
        Do(done =>
            chat.ExecuteLeave(
                group!,
                (_, groups) =>
                {
                    Assert.Empty(groups);
                    done();
                },
                Refused,
                null
            )
        );
        Do(done =>
            chat.ExecuteJoin(
                group!,
                (_, groups) =>
                {
                    Assert.Single(groups);
                    done();
                },
                Refused,
                null
            )
        );

        var guilds = Calls.GuildUserApiConnection;
        // A third account is needed to own a guild that the player can apply to. It is enriched
        // like the others and closed when the test ends, which is before Dispose stops the server.
        using var stranger = new ApiClient(_server, "stranger").Login();
        Enrich(stranger.UserId);
        var other = stranger.Batch(new GuildCreateRequestDto("Chairs", "", null, false, 5, 0)).guildCreate.guild.guild_id;
        Do(done =>
            guilds.ExecutePending(
                other,
                (success, _) =>
                {
                    Assert.True(success);
                    done();
                },
                Refused,
                null
            )
        );
        // The application is withdrawn before the player founds a guild of his own.
        Assert.True(Ask<bool>(done => guilds.ExecuteCancel(other, done, Refused, null)));
        var emblem = Works.EmblemDataManager.GetEmblemDataList(EmblemType.DEFAULT)[0].EmblemId;
        var guild = Ask<IGuildData?>(done =>
            guilds.ExecuteCreateGuild("Table", "By the window", emblem, false, 5, done, Refused, null)
        )!.GuildId;
        _neighbour.Batch(new GuildMemberPendingRequestDto([guild], 0));
        Do(done =>
            guilds.ExecuteGetGuildMemberList(
                guild,
                (members, waiting) =>
                {
                    // One member, who is the founder, and one waiting, who is the neighbour. After
                    // the approval further down, the member list must have two.
                    Assert.Equal((1, 1), (members.Count, waiting.Count));
                    done();
                },
                Refused,
                null
            )
        );
        Assert.True(Ask<bool>(done => guilds.ExecuteReject(guild, _neighbourId, done, Refused, null)));
        // The refusal has used up the first application, so the neighbour must apply again before
        // she can be approved, promoted and at last dismissed.
        _neighbour.Batch(new GuildMemberPendingRequestDto([guild], 0));
        Assert.True(Ask<bool>(done => guilds.ExecuteApprove(guild, _neighbourId, done, Refused, null)));
        Assert.True(Ask<bool>(done => guilds.ExecuteUpdateGuildRole(guild, _neighbourId, GuildRole.SUB_LEADER, done, Refused, null)));
        Assert.Equal(2, Ask<List<IGuildMemberData>>(done => guilds.ExecuteGetGuildMemberList(guild, done, Refused, null)).Count);
        Assert.True(Ask<bool>(done => guilds.ExecuteFire(guild, _neighbourId, done, Refused, null)));
        Assert.NotEmpty(Ask<List<IUserGuildWarpMaterialData>>(done => guilds.ExecuteGetWarpMaterials(done, Refused, null)));
        _session.Fail((done, refused) => guilds.ExecuteActivateWarpMaterial("warp-rope", _ => done(), refused, null)); // nobody has paid taxes yet
        Assert.True(
            Ask<bool>(done => guilds.ExecuteUpdateGuild(guild, "Table", "By the door", true, 10, [8, 20], emblem, done, Refused, null))
        );
        Assert.Equal("Table", Ask<IUserGuildData?>(done => guilds.ExecuteGetUserGuild(done, Refused, null))!.Name);
        Assert.Equal("Table", Ask<IUserGuildData?>(done => guilds.ExecuteGetGuildData(guild, done, Refused, null))!.Name);
        Assert.Single(Ask<List<IUserGuildData>>(done => guilds.ExecuteSearchGuild("", "Table", done, Refused, null)));
        Assert.True(Ask<bool>(done => guilds.ExecuteLeave(guild, done, Refused, null)));
        Do(done => guilds.ExecuteGetGuildList(true, (_, _) => done(), Refused, null));

        var unwanted = Calls.BlackListUserApiConnection;
        // The neighbour is still a friend from the first part of this test, so the friendship is
        // ended before she goes on the blacklist.
        Ask<bool>(done => friends.ExecuteRemove([_neighbourId], done, Refused, null));
        Do(done => unwanted.ExecuteAdd(_neighbourId, done, Refused, null));
        Do(done => unwanted.ExecuteGetBlackList(done, Refused, null));
        Assert.Single(User.userGetBlacklist.list);
        Do(done => unwanted.ExecuteRemove(_neighbourId, done, Refused, null));
        Assert.Null(_server.LastFault);
    }
}
