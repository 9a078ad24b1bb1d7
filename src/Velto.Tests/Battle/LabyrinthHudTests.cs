using Velto.Server;

namespace Velto.Tests;

public class LabyrinthHudTests
{
    [Fact]
    public void TimeRunsOnWhenTheBattleClosesTheMenu()
    {
        using var game = new ScriptedGame(new(), new() { Start = PlayerStart.Veteran, Clock = new ClockFrom("2027-03-10") });
        Assert.Null(game.Play(GameDataFolder.Of("../journeys/home.txt")));
        game.Journey.Do("patience 60");
        game.Journey.Do("battle quest-store-4");
        game.Journey.Do("tap InGameOptionButton until BattleLabyrinthOptionPopupView");
        game.Journey.Do("wait 1");
        Assert.Equal(0, Clock.Speed);

        game.Engine.Root.AllBelow<BattleLabyrinthController>().Single().CloseAllPopup();

        game.Journey.Do("see no BattleLabyrinthOptionPopupView");
        Assert.Equal(1, Clock.Speed);
        game.Journey.Do("tap InGameOptionButton");
        game.Journey.Do("see BattleLabyrinthOptionPopupView");
    }

    [Fact]
    public void NobodyIsAskedToStrikeOnceTheFightIsOver()
    {
        using var battle = new BodilyBattle("quest-store-4 level 20");
        var cross = ((InGameLabyrinthUIFacade)InGameView.UI).CrossSpecialSkill;
        var fighters = battle.Rules.MyBattleUser.BattleCharacters;
        cross.AddCrossWaitCharacters(fighters[0].Id, isChild: false);
        battle.Player.See("INGAME_LABYRINTH_CROSS_EXECUTE");
        InGameView.UI.QuestResult();
        cross.AddCrossWaitCharacters(fighters[1].Id, isChild: true);
        battle.Player.Wait(1);
        Assert.Null(battle.Player.Sight.Find("INGAME_LABYRINTH_CROSS_EXECUTE"));
    }

    // Another skill, which follows by itself, already waits behind the blow.
    [Fact]
    public void ASkillLooksAsIfItWaitedUntilItsTurnHasCome()
    {
        using var battle = new BodilyBattle("quest-store-4 level 20");
        var isTapped = false;
        InGameLabyrinthChargeSkill? tapped = null;
        battle.Player.FrameTurned += () =>
        {
            tapped ??= battle.Game.Engine.Root.AllBelow<InGameLabyrinthChargeSkill>().FirstOrDefault(IsReadyBehindABlow);
            if (tapped is null || isTapped)
                return;
            tapped.Chara!.RegisterChargeSkillAction(new SkillData { SkillId = "" }, null, "follows", 0, isMyTrigger: false);
            tapped.Object.AllBelow<LabyrinthChargeSkillButton>().First().ExecuteTap();
            isTapped = true;
        };
        battle.Player.Await(() => isTapped, "tap behind a blow");
        Assert.True(tapped!.IsReserved);
        battle.Player.Await(() => !tapped.IsReserved, "see it used");
    }

    static bool IsReadyBehindABlow(InGameLabyrinthChargeSkill skill) =>
        skill.Chara is { ActionState: BattleActionState.CHAIN_SKILL, TargetCharacter.IsDead: false }
        && skill.Object.AllBelow<LabyrinthChargeSkillButton>().FirstOrDefault() is { } button
        && button.IsExecutable.Value
        && button.IsInteractable();
}
