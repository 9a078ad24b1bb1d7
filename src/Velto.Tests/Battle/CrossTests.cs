namespace Velto.Tests;

/// <summary>A friend waits to strike together with the player.</summary>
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
}
