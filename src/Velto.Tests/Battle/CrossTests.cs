namespace Velto.Tests;

/// <summary>Several wait for each other, to strike together.</summary>
[Collection(nameof(Alone))]
public class CrossTests
{
    [Fact]
    public void WhoGuardsMeanwhileIsSeenToStrikeAndWhenTheWaveIsWonNobodyWaitsAgain()
    {
        using var battle = new BodilyBattle("quest-main-3-6 helpers level 60");
        var player = battle.Player;
        var rules = (BaseBattleWork)battle.Rules;
        var party = rules.PlayerParty;
        rules.StopAi();
        rules.StopBattleStatusCheck(); // it strikes for a friend who is no player
        player.Await(() => party.BattleUsers.Exists(static user => user.IsHelper), "see a friend");
        player.Wait(5); // what they have begun is over
        BattleCharacter[] pair =
        [
            party.BattleUsers.First(static user => user.IsHelper).ActiveBattleCharacter,
            rules.GetMyActiveBattleCharacter(),
        ];
        foreach (var one in pair)
            one.IncrementSp(VeltoConfig.INGAME_MAX_SP);
        rules.CrossWait(pair[0], isChild: false, isCancel: false);
        player.Wait(0.5f);
        player.Hold(nameof(InGameMainButton));
        player.Await(() => party.CrossWaitCount == 2, "join");
        player.Hold(nameof(DefenseButton), 1.5f);
        player.Wait(1);

        foreach (var enemy in rules.CurrentEnemyParty.GetAliveCharacters())
            enemy.Hp = 1;
        rules.SpecialSkill(pair[0].Id, SpecialSkillState.EXECUTE);
        player.Await(static () => BodilyBattle.Me.ActiveCharacter!.ActionState == BattleActionState.SPECIAL_SKILL, "strike too");
        var figures = Array.ConvertAll(pair, static one => InGameView.World.GetInGameCharacter(one.Id)!);
        var queues = Array.ConvertAll(figures, static figure => figure.Object.Get<InGameCharaActionController>()!);
        player.Await(() => Array.Exists(figures, static figure => figure.IsAtRest), "end the strike");
        while (InGameView.Data.BattleState == BattleState.WAVE_BATTLE)
        {
            Assert.DoesNotContain(queues, static queue => queue is { IsAtRest: true, IsCrossWaitstate: true });
            player.Frames(1);
        }
    }

    [Fact]
    public void InTheStoreroomsWhoWasToJoinACancelledStrikeDoesNotWaitAlone()
    {
        using var battle = new BodilyBattle("quest-store-4 level 24");
        var player = battle.Player;
        var party = battle.Rules.PlayerParty;
        player.Wait(2);
        battle.Game.Journey.Do("sp full");
        player.Wait(0.2f);
        var panels = battle.Game.Engine.Root.AllBelow<InGameLabyrinthSpSkillOperation>().ToArray();
        player.Await(() => IsFree(panels[0]), "see the first one at rest");
        Join(panels[0]);
        player.Await(() => party.CrossWaitCount == 1, "see him wait");
        player.Await(() => IsFree(panels[1]), "see the second one at rest");
        player.Await(() => !IsFree(panels[1]), "see him begin a blow");
        Join(panels[1]);
        Assert.Equal(1, party.CrossWaitCount);
        ((InGameLabyrinthUIFacade)InGameView.UI).CrossSpecialSkill.LabyrinthCrossWaitCancel();
        player.Await(() => party.CrossWaitCount == 0, "see the strike cancelled");
        player.Wait(3); // his blow is over
        Assert.Equal(0, party.CrossWaitCount);

        void Join(InGameLabyrinthSpSkillOperation panel) =>
            player.Flick(Sight.MiddleOf(panel.Object.AllBelow<LabyrinthMyCharaThumb>().Single().Object), new(0, 200));

        static bool IsFree(InGameLabyrinthSpSkillOperation panel) => InGameView.World.GetInGameCharacter(panel.CharaId)!.IsAtRest;
    }

    [Fact]
    public void InTheStoreroomsNobodyIsAskedToJoinTheBlowThatEndsTheWave()
    {
        using var battle = new BodilyBattle("quest-store-4 level 24");
        var rules = battle.Rules;
        var fighters = rules.MyBattleUser.BattleCharacters;
        battle.Game.Journey.Do("sp full");
        rules.CrossWait(fighters[0], isChild: false, isCancel: false);
        battle.Player.Await(() => rules.PlayerParty.CrossWaitCount == 1, "see him wait");
        foreach (var enemy in rules.CurrentEnemyParty.GetAliveCharacters())
            enemy.Hp = 1;
        rules.SpecialSkill(fighters[0].Id, SpecialSkillState.EXECUTE);
        battle.Player.Await(rules.CurrentEnemyParty.IsDead, "strike");
        Assert.False(InGameView.World.GetInGameCharacter(fighters[1].Id)!.IsExecutableSpAttack);
    }
}
