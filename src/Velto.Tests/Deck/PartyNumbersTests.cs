using Velto.Server;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>The numbers on the party's pages are those with which it fights, and those that quests ask for.</summary>
public class PartyNumbersTests
{
    static WorkManager Works => ServiceContainer.WorkManager;

    static GameServer Start(string moment) =>
        SteadyServer.Start(
            new()
            {
                Start = PlayerStart.Veteran,
                Seed = 1,
                Clock = new ClockFrom(moment),
            }
        );

    [Fact]
    public void EverybodyFightsWithAllThatHasGrown()
    {
        using var server = Start("2027-03-10T06:00");
        using var fighter = new Fighter(server);
        fighter.Change(
            static (player, call) =>
            {
                // Some nodes of its tree make a weapon quicker and sharper.
                var chair = player.CurrentDeck.characters[0];
                var weapon = player.Weapon(chair.weapon.attack);
                weapon.skill_tree = [.. SkillTreeNodeUtils.GetNodeIds(Rarity.R)];
                weapon.evolution = 1;
                weapon.active_skill[0].level = 4;
                chair.chain_set[0].user_weapon_id = weapon.user_weapon_id;
                chair.chain_set[0].skill_id = weapon.active_skill[0].skill_id;
            }
        );
        fighter.Begin(server.Api.Data.Get<QuestMasterResponseData>("quest-main-1-2"), alone: true);
        fighter.FightUntil(() => fighter.Controller.IsCompleteStartup);
        var shown = Works.UserDeckDataManager.GetCurrentDeckData()!.CharacterList;
        var fighting = fighter.Work.MyBattleUser.BattleCharacters;
        Assert.Equal(
            shown.Select(static each => (each.EquippedParam.Speed, each.EquippedParam.Critical)),
            fighting.Select(static each => (each.GetSpeed(), each.GetCriticalRate()))
        );
        Assert.Equal(
            shown.Select(static each => (each.AttackWeapon!.Param!.Hp, each.AttackWeapon.Param.PhysicalAttack)),
            fighting.Select(static each => (each.AttackWeapon!.Param!.Hp, each.AttackWeapon.Param.PhysicalAttack))
        );
        Assert.Equal(4, fighting[0].ChainSkill[0].level);
    }

    // Spring Tide comes at the player's noon, which is nine in the evening in Japan.
    [Theory, InlineData("2027-03-10T21:10", true), InlineData("2027-03-10T06:00", false)]
    public void InSpringTideAQuestAsksForThePowerOfSpringTide(string moment, bool isEnough)
    {
        using var server = Start(moment);
        using var game = new Fighter(server);
        var quest = Works.UserQuestDataManager.GetData("quest-overtime-3")!;
        Assert.Equal(isEnough, Works.QuestWork.CheckTotalPowerConditionForDeckIndex(quest, 0) is []);
        Assert.Equal(isEnough, Works.QuestWork.CheckUnsatisfiedQuestStartParamConditions(quest) is not { Count: > 0 });
        game.Change((_, call) => Assert.Equal(isEnough, Conditions.Met(call, quest.ConditionSet!.SetId)));
    }
}
