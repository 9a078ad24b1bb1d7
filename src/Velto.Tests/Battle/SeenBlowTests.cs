/*
 * Checks that the picture of a blow and the state of the rules may run apart for a while without
 * harm. Both tests stop the AI, so that nobody else acts, and wait before they reach into the
 * rules. One fells the opponent before the skill is used and looks at the hero's figure; the other
 * compares an enemy's break in the rules with the break in its view model.
 */
namespace Velto.Tests;

/// <summary>An opponent may fall between a blow and its picture.</summary>
[Collection(nameof(Alone))]
public class SeenBlowTests
{
    [Theory]
    [InlineData("quest-main-1-9")]
    [InlineData("quest-store-1")]
    public void WhatHasBeenStruckIsSeenThoughTheOpponentHasFallen(string quest)
    {
        using var battle = new BodilyBattle(quest);
        var rules = (BaseBattleWork)battle.Rules;
        rules.StopAi();
        battle.Player.Wait(3);
        var hero = rules.GetMyActiveBattleCharacter();
        var figure = InGameView.World.GetInGameCharacter(hero.Id)!;
        // A full gauge lets the charge skill be used without a fight to fill it.
        hero.ChargeSkill[0].SetGaugeMax();
        (hero.TargettingBattleCharacter ?? hero.BattleUser.TargettingBattleUser!.ActiveBattleCharacter).Death();
        battle.Player.Frames(10);
        rules.ChargeSkill(hero, 0, isPlayerAi: true, null, null);
        battle.Player.Frames(30);
        Assert.Equal(BattleActionState.CHARGE_SKILL, figure.ActionState);
    }

    [Fact]
    public void AStanceBreaksOnlyWhenTheBlowHasLanded()
    {
        using var battle = new BodilyBattle("quest-main-3-6");
        var player = battle.Player;
        var rules = (BaseBattleWork)battle.Rules;
        rules.StopAi();
        player.Wait(3);
        var enemy = rules.CurrentEnemyParty.GetAliveCharacters().First();
        // With a threshold of 1 the first blow that counts towards a break should be enough.
        enemy.BreakThreshold = 1;
        rules.GetMyActiveBattleCharacter().IncrementSp(VeltoConfig.INGAME_MAX_SP);
        player.Hold(nameof(InGameMainButton));
        // From here the rules know of the break, but its blow has not yet been shown.
        player.Await(() => enemy.IsBreak, "strike");

        var helper = battle.Screen.VMHelper;
        var shown = helper.FindBattleCharaVM(enemy.Id)!;
        // A sync for another reason must not give the break away before its own blow is seen.
        helper.SyncBattleCharaVM(enemy); // somebody else's blow lands meanwhile
        Assert.False(shown.IsBreak);
        player.Await(() => shown.IsBreak, "see it break");
    }
}
