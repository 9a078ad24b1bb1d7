/*
 * Hunts are fought against a game server that runs inside the test, with a fixed seed. A fighter
 * gets a party, begins the hunt together with others and is moved on until a condition holds; then
 * the battle's state is compared with what the view models show. Most tests share InTheRace, which
 * leads past the lobby, while the first stops in the lobby itself. Each test has a server of its
 * own, since xUnit builds the class anew for each, and disposing the class ends it.
 */
using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>A hunt begins for all at once, and everybody sees the same race.</summary>
public sealed class HuntTests : IDisposable
{
    readonly GameServer _server = GameServer.Start(new() { Seed = 1 });

    /// <summary>
    /// The server's data is changed before any fighter begins, so that the hunt can be entered.
    /// </summary>
    public HuntTests() => BattleStart.OpenAllDoors(_server.Api.Data);

    public void Dispose() => _server.Dispose();

    QuestMasterResponseData Hunt => _server.Api.Data.Get<QuestMasterResponseData>("quest-hunt-1");

    [Fact]
    public void TheLobbyStaysOpenUntilTheTimeIsUpAndNobodyStaysDown()
    {
        using var fighter = new Fighter(_server);
        fighter.Change((player, call) => Parties.Prepare(player, call, Hunt));
        fighter.Begin(Hunt, alone: false);
        var controller = (BattleHuntController)fighter.Controller;
        fighter.FightUntil(() => controller.IsLobby);
        var lobby = controller.HuntVMHelper.HuntLoadingVM;
        Assert.Equal((true, VeltoConfig.INGAME_USER_COUNT), (lobby.IsActive, lobby.CharaCreateInfos.Count));
        // One entry is the player himself and the others are helpers who fill the free places, so
        // Single also proves that nobody else was counted as a person.
        Assert.Equal(fighter.Work.MyUserId, lobby.CharaCreateInfos.Single(static info => !info.isHelper).userId);
        fighter.FightUntil(() => !controller.IsLobby);
        Assert.True(lobby.RemainingSec <= 0);

        // Characters can fall only once the wave is running, so both conditions are awaited before
        // they are struck down.
        fighter.FightUntil(() => controller.IsCompleteStartup && fighter.Work.MyBattleUser.IsWaveActive);
        foreach (var character in fighter.Work.MyBattleUser.BattleCharacters)
            character.Death();
        // The party rises by itself, and the count of 0 questions below shows that the player was
        // not asked about it.
        fighter.FightUntil(() => fighter.Work.MyBattleUser.IsAlive);
        Assert.Equal(("won", 0), (fighter.FightToItsEnd(), fighter.Show.Questions));
        Assert.True(fighter.Show.Result!.BattleResultData!.HuntRate.AfterRate >= 0);
    }

    [Fact]
    public void MembersAgreeOnTheRace()
    {
        var fight = new Skirmish(_server, Hunt, members: 4) { Pauses = [1, 0, 2] }
            .Fight()
            .Single();
        // The outcome alone would not reveal members who saw different races; the missing quarrel
        // says that they agreed.
        Assert.Equal(("won", null), (fight.Outcome, fight.Quarrel));
    }

    /// <summary>
    /// Hands over a fight in which the race has started. The caller owns the fighter and must
    /// dispose it before the server goes.
    /// </summary>
    Fighter InTheRace()
    {
        var fighter = new Fighter(_server);
        fighter.Change((player, call) => Parties.Prepare(player, call, Hunt));
        fighter.Begin(Hunt, alone: false);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup);
        return fighter;
    }

    [Fact]
    public void WhoComesBackHasThePointsThatHeLeftWith()
    {
        using var fighter = InTheRace();
        // Without the AI nobody goes on scoring, so the points set below stay the highest.
        fighter.Work.StopAi();
        var helper = (BattleHuntViewModelHelper)fighter.Controller.VMHelper;
        var first = fighter.Work.PlayerParty.BattleUsers.Last();
        first.SetBattleScore(90_000);
        helper.SyncHuntScore();
        // Joining runs over several frames, so the view model is complete only when this routine
        // has ended.
        var coming = helper.Run(helper.SetupJoinUserVM(first.Id));
        fighter.FightUntil(() => coming.IsEnded);
        var shown = helper.FindBattleUserVM(first.Id)!;
        // Places count from 0, so 0 is the lead, and the player must then stand somewhere behind.
        Assert.Equal((first.BattleScore, 0), (shown.HuntScore, shown.HuntScoreRank));
        Assert.NotEqual(0, helper.MyBattleUserVM!.HuntScoreRank);
    }

    [Fact]
    public void WhoFallsReadsAllThatItCosts()
    {
        using var fighter = InTheRace();
        var deeds = new List<BattleHuntDiffScore>();
        var shown = ((BattleHuntViewModelHelper)fighter.Controller.VMHelper).HuntMyScoreVM.HuntDiffScoreProperty;
        // Listening starts before the characters fall, so the deduction cannot be missed. An empty
        // value becomes an empty entry, which the search below passes over.
        using var listener = shown.Bind(deed => deeds.Add(deed ?? new()));
        foreach (var character in fighter.Work.MyBattleUser.BattleCharacters)
            character.Death();
        fighter.FightUntil(() => deeds.Exists(static deed => deed.isAllCharaDead));
        Assert.True(deeds.Find(static deed => deed.isAllCharaDead)!.diffScore < 0);
    }

    [Fact]
    public void EqualScoresShareAPlaceAndNeighboursAreMarked()
    {
        using var fighter = InTheRace();
        var helper = (BattleHuntViewModelHelper)fighter.Controller.VMHelper;
        var me = fighter.Work.MyBattleUser;
        BattleUser[] order = [.. fighter.Work.PlayerParty.BattleUsers.Where(user => user != me)];
        // The player is put in second place of the array, so the second number of each race is his
        // score.
        order = [order[0], me, .. order[1..]];
        var fallen = fighter.Work.CurrentEnemyParty.GetBattleCharacters(false).First();

        // The second is the player himself; 5 percent of the total count as near.
        Race([900, 900, 500, 0], places: [0, 0, 2, 3], isNearUpper: false, isNearLower: true);
        // The total is 10,000, so near means less than 500: 499 to the leader counts, and the next
        // case shows that exactly 500 does not. In the tie above, the equal rival counts as near
        // below, since the next score is 400 away and 5 percent of 2,300 is 115.
        Race([5000, 4501, 499, 0], places: [0, 1, 2, 3], isNearUpper: true, isNearLower: false);
        Race([5000, 4500, 500, 0], places: [0, 1, 2, 3], isNearUpper: false, isNearLower: false);
        Race([4000, 5000, 4990, 0], places: [2, 0, 1, 3], isNearUpper: false, isNearLower: true);
        // The player is last here. The nearest above him has 150, a distance of 50 against a limit
        // of 272.5, and there is nobody below to mark.
        Race([5000, 100, 200, 150], places: [0, 3, 1, 2], isNearUpper: true, isNearLower: false);

        // Scores are set for all four before they are passed on, because places and marks depend
        // on the total and on the neighbours, not on one score alone.
        void Race(int[] scores, int[] places, bool isNearUpper, bool isNearLower)
        {
            foreach (var (user, score) in order.Zip(scores))
                user.SetBattleScore(score);
            helper.SyncHuntScore();
            helper.UpdateHuntScore(me.Id, []);
            helper.OnDeadComplete(fallen.Id);
            Assert.Equal(places, order.Select(user => helper.FindBattleUserVM(user.Id)!.HuntScoreRank));
            var shown = helper.MyBattleUserVM!;
            Assert.Equal((isNearUpper, isNearLower), (shown.IsNearUpperHuntScore, shown.IsNearLowerHuntScore));
        }
    }
}
