using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>The numbers on the party's pages are those with which it fights, and those that quests ask for.</summary>
public class PartyNumbersTests
{
    static WorkManager Works => ServiceContainer.WorkManager;

    static GameServer Start(string moment) =>
        GameServer.Start(
            new()
            {
                Start = PlayerStart.Veteran,
                Seed = 1,
                Clock = new ClockFrom(moment),
            }
        );

    [Fact]
    public void SpeedAndCriticalHitsAreThoseOfTheBattle()
    {
        using var server = Start("2027-03-10T06:00");
        using var fighter = new Fighter(server);
        fighter.Change(
            static (player, _) =>
            {
                // Some nodes of its tree make a weapon quicker and sharper.
                var weapon = player.Weapon(player.CurrentDeck.characters[0].weapon.attack);
                weapon.skill_tree = [.. SkillTreeNodeUtils.GetNodeIds(Rarity.R)];
            }
        );
        fighter.Begin(server.Api.Data.Get<QuestMasterResponseData>("quest-main-1-2"), alone: true);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup);
        Assert.Equal(
            Works
                .UserDeckDataManager.GetCurrentDeckData()!
                .CharacterList.Select(static each => (each.EquippedParam.Speed, each.EquippedParam.Critical)),
            fighter.Work.MyBattleUser.BattleCharacters.Select(static each => (each.GetSpeed(), each.GetCriticalRate()))
        );
    }

    // Spring Tide comes at the player's noon, which is nine in the evening in Japan.
    [Theory, InlineData("2027-03-10T21:10", true), InlineData("2027-03-10T06:00", false)]
    public void InSpringTideAQuestAsksForThePowerOfSpringTide(string moment, bool isEnough)
    {
        using var server = Start(moment);
        using var game = new Fighter(server);
        var quest = Works.UserQuestDataManager.GetData("quest-overtime-3")!;
        Assert.Equal(isEnough, Works.QuestWork.CheckTotalPowerConditionForDeckIndex(quest, 0) is []);
        game.Change((_, call) => Assert.Equal(isEnough, Conditions.Met(call, quest.ConditionSet!.SetId)));
    }
}
