using Velto.Server;

namespace Velto.Tests;

/// <summary>What a player does in the menus, by the Works alone, against the real services.</summary>
public sealed class GrowthTests : IDisposable
{
    readonly GameServer _server = GameServer.Start(new() { Seed = 3 });
    readonly GameSession _session;

    static WorkManager Works => ServiceContainer.WorkManager;

    public GrowthTests()
    {
        _session = new(_server);
        StartUp();
    }

    public void Dispose()
    {
        _session.Dispose();
        _server.Dispose();
    }

    void StartUp() => Assert.Null(_session.Await<ErrorData?>(done => ServiceContainer.Instance.Run(Works.StartUpWork.Init(done, null))));

    /// <summary>Changes the player behind the game's back, and lets the game see it.</summary>
    void Give(Action<Player, Call> gift)
    {
        var id = Works.UserProfileDataManager.GetMyUserId();
        _server.Api.Between(store =>
        {
            var player = store.Find<Player>(id)!;
            gift(player, new() { Player = player, Data = _server.Api.Data, Store = store, Random = new(1), Passes = _server.Api.Passes, Now = _server.Api.Now });
            return true;
        });
        StartUp();
    }

    void Agree()
    {
        var player = _server.Api.Between(store => store.Find<Player>(Works.UserProfileDataManager.GetMyUserId())!);
        Assert.Equal(player.Gold, Works.UserPointDataManager.GetCurrentGold());
        Assert.Equal(player.Stones.current, Works.UserStoneDataManager.GetUserStone().Current);
        Assert.Equal(player.Rank, Works.UserPointDataManager.GetCurrentRank());
        Assert.Equal(player.Weapons.Count, Works.UserWeaponDataManager.GetAllDataList().Count);
        Assert.All(player.Items, item => Assert.Equal(item.quantity, Works.UserItemDataManager.GetData(item.item_id)?.Quantity ?? 0));
        Assert.Equal(player.Point("stamina").current, Works.QuestWork.GetUserCurrentStamina());
        Assert.DoesNotContain(_session.Lines, line => line.StartsWith("Error") && !line.Contains("The text '"));
    }

    void Idle(Action<Action<ErrorData>> call, BaseWork work)
    {
        ErrorData? error = null;
        call(failure => error = failure);
        _session.Await<bool>(done => ServiceContainer.Instance.Run(Wait(done)));
        Assert.Null(error);

        async Routine Wait(Action<bool> done)
        {
            await work.WaitForIdle();
            done(true);
        }
    }

    [Fact]
    public void WeaponsGrowAndGo()
    {
        var weapon = _server.Api.Data.Master.weapon.data.First(row => row.rarity == "SR" && row.evolution is not null).weapon_id;
        Give((player, call) =>
        {
            player.Point("gold").current = 1_000_000;
            for (var i = 0; i < 4; i++) player.AddWeapon(call, weapon);
            foreach (var item in _server.Api.Data.Master.item.data) player.AddItem(call, item.item_id, 500);
        });
        var copies = Works.UserWeaponDataManager.GetAllDataList().FindAll(each => each.WeaponId == weapon).ConvertAll(each => each.UserWeaponId);
        var target = copies[0];

        var enhance = Works.WeaponEnhanceWork;
        enhance.Init(target);
        var food = enhance.MaterialCandidateItemList.MaxBy(item => item.Exp)!;
        enhance.UpdateMaterialItemList(food.ItemId, 20);
        var expected = enhance.AddVirtualParamWeaponData;
        Assert.True(expected.Level > 1);
        _session.Succeed((onSuccess, onFail) => enhance.Execute(onSuccess, onFail, null));
        Assert.True(Works.UserWeaponDataManager.GetData(target)!.Level >= expected.Level);
        Assert.Equal(480, Works.UserItemDataManager.GetData(food.ItemId)!.Quantity);
        Agree();

        var limit = Works.WeaponLimitBreakWork;
        limit.Init(target);
        limit.AddMaterialWeaponList(copies[1]);
        var gold = Works.UserPointDataManager.GetCurrentGold();
        var price = limit.UseGold;
        _session.Succeed((onSuccess, onFail) => limit.Execute(onSuccess, onFail, null));
        Assert.Equal((1, gold - price), (Works.UserWeaponDataManager.GetData(target)!.LimitBreak, Works.UserPointDataManager.GetCurrentGold()));
        Agree();

        var evolution = Works.WeaponEvolutionWork;
        evolution.Init(target);
        var power = evolution.ExpectedWeaponData!.TotalPower;
        _session.Succeed((onSuccess, onFail) => evolution.Execute(onSuccess, onFail, null));
        Assert.Equal((1, power), (Works.UserWeaponDataManager.GetData(target)!.Evolution, Works.UserWeaponDataManager.GetData(target)!.TotalPower));
        Assert.DoesNotContain(evolution.AllWeaponTargetCandidates, each => each.UserWeaponId == target);
        Agree();

        var tree = Works.WeaponSkillTreeWork;
        tree.Init(target);
        _session.Succeed((onSuccess, onFail) => tree.Execute(1, onSuccess, onFail, null));
        Assert.Contains(1, tree.TargetWeapon!.SkillTreeIds);

        var sell = Works.WeaponSellWork;
        sell.Init();
        sell.SetSellWeaponList(copies[2]);
        gold = Works.UserPointDataManager.GetCurrentGold();
        price = sell.VirtualSellingPrice;
        Assert.Contains(Warning.SELL_CONTAINS_OVER_SR, sell.WarningList!);
        _session.Succeed((onSuccess, onFail) => sell.Execute(onSuccess, onFail, null));
        Assert.Equal(gold + price, Works.UserPointDataManager.GetCurrentGold());
        Agree();

        var rewards = Works.WeaponDissolveWork.GetRewardForSelectWeapons([Works.UserWeaponDataManager.GetData(copies[3])!]);
        Assert.NotEmpty(rewards);
        _session.Succeed((onSuccess, onFail) => Works.WeaponDissolveWork.ExecuteDissolveContents([copies[3]], onSuccess, onFail, null));
        Agree();
    }

    [Fact]
    public void TheBestDeckIsBuiltAndSaved()
    {
        Give((player, call) =>
        {
            foreach (var row in _server.Api.Data.Master.character.data.Take(30)) if (player.Characters.TrueForAll(each => each.character_id != row.character_id)) player.AddCharacter(call, row.character_id);
            foreach (var row in _server.Api.Data.Master.weapon.data) player.AddWeapon(call, row.weapon_id);
        });
        var edit = Works.DeckEditWork;
        edit.Init(-1);
        var before = edit.CurrentDeck!.TotalPower;
        _session.Succeed((onSuccess, onFail) => Assert.True(edit.ExecuteDeckRecommend(DeckImportantPoint.TOTAL_RATING, Attribute.ALL, false, onSuccess, onFail, null)));
        Assert.True(edit.CurrentDeck!.TotalPower > before);
        Assert.Equal(VeltoCommonSetting.deck.DECK_CHARACTER_MAX_COUNT, edit.CurrentDeck.CharacterList.Select(each => each.CharacterGroupId).Distinct().Count());
        var held = edit.CurrentDeck.CharacterList.SelectMany(each => each.AllWeapons).Select(each => each.UserWeaponId).ToList();
        Assert.Equal(held.Count, held.Distinct().Count());
        Agree();

        Assert.NotNull(edit.ChangeCurrentEditCharacter(1));
        Assert.All(edit.SortWeaponList(null).Where(cell => cell.IsInstalled), cell => Assert.Same(edit.CurrentDeck.CharacterList[1], cell.InstallCharacter));
    }

    [Fact]
    public void DrawsPresentsAndMissions()
    {
        Idle(onFail => Works.GachaWork.Init(onFail, null), Works.GachaWork);
        var gacha = Works.GachaTopWork.GetGachaSetDisplayDataList().SelectMany(set => Works.GachaWork.GetGachaDisplayDataList(set.GachaSet)!).First(each => each.IsConsumable);
        var (weapons, stones) = (Works.UserWeaponDataManager.GetAllDataList().Count, Works.UserStoneDataManager.GetUserStone().Current);
        Idle(onFail => Works.GachaWork.ExecuteDrawGacha(gacha, onFail, null), Works.GachaWork);
        Assert.NotEmpty(Works.GachaWork.GetGachaResult()!.Rewards);
        Assert.True(Works.UserWeaponDataManager.GetAllDataList().Count > weapons || Works.UserStoneDataManager.GetUserStone().Current != stones);
        Agree();

        _session.Succeed((onSuccess, onFail) => Works.PresentWork.Init(onSuccess, onFail, null));
        var present = Works.PresentWork.GetLastLoadedPresentListData(PresentTab.NONE).Concat(Works.PresentWork.GetLastLoadedPresentListData(PresentTab.TERM)).First();
        _session.Succeed((onSuccess, onFail) => Works.PresentWork.ExecuteOpenPresent(PresentTab.NONE, null, present.PresentId, onSuccess, onFail, null));
        Assert.Contains(Works.PresentWork.GetLastLoadedPresentListData(PresentTab.HISTORY), each => each.PresentId == present.PresentId);
        Agree();

        _session.Succeed((onSuccess, onFail) => Works.TrophyWork.Init(onSuccess, onFail, null));
        Assert.NotEmpty(Works.TrophyWork.NormalTrophyCellList!);
        var done = Works.TrophyWork.NormalTrophyCellList!.Concat(Works.TrophyWork.DailyTrophyCellList!).FirstOrDefault(cell => cell.HasOpenableReward);
        if (done is null) return;
        _session.Succeed((onSuccess, onFail) => Works.TrophyWork.ExecuteOpenTrophy(done.TrophyData, onSuccess, onFail, null));
        Assert.NotEmpty(Works.TrophyWork.OpenResult!.Rewards);
        Agree();
    }

    [Fact]
    public void TheHomeScreenHasAllItShows()
    {
        _session.Succeed((onSuccess, onFail) => Works.HomeWork.ExecuteGetUserGuild(onSuccess, onFail, null));
        Works.HomeWork.Init(false);
        Assert.NotEmpty(Works.HomeWork.CharacterDataList);
        Assert.True(Works.HomeWork.IsTodayFirstAccess);
        _session.Succeed((onSuccess, onFail) => Works.HomeWork.ExecuteLogincampaignGet(onSuccess, onFail, null));
        Assert.NotEmpty(Works.HomeWork.LogincampaignDataList!);
        _session.Succeed((onSuccess, onFail) => Works.HomeWork.ExecuteNotificationGet(onSuccess, onFail, null));
        Assert.NotNull(Works.HomeWork.NotificationData);
        Works.HomeWork.SaveUserHistoryData();
        Works.HomeWork.Init(false);
        Assert.False(Works.HomeWork.IsTodayFirstAccess);

        Works.BannerWork.Init();
        _session.Succeed((onSuccess, onFail) => Works.BannerWork.ExecuteList(onSuccess, OutGameContentsType.Home, onFail, null));
        Assert.NotEmpty(Works.BannerWork.BannerDataList);
        Works.ModuleLockWork.Init();
        Works.MapWork.Init();
        var map = Works.MapWork.GetMapDisplayData(false);
        Assert.NotEmpty(map.worldSelectDisplayData.ConditionSatisfiedWorldSelectWorlds);
        var world = Works.MapWork.GetMapWorldDisplayData(null)!;
        Assert.NotEmpty(Works.MapWork.GetMapRegionDisplayData(world.WorldRegions[0].RegionData.MapRegionId)!.RegionCities);
        Agree();
    }
}
