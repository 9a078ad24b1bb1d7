namespace Velto.Tests;

/// <summary>Forewoman Heft fills the screen for almost four seconds before she strikes.</summary>
[Collection(nameof(Alone))]
public class GuardTests : IDisposable
{
    readonly BodilyBattle _battle = new("quest-main-3-6 level 60");

    public enum Tap
    {
        InTime,

        /// <summary>The scene begins before the rules have heard of it.</summary>
        InTheLastMoment,
        TooLate,
    }

    [Theory]
    [InlineData(Tap.InTime)]
    [InlineData(Tap.InTheLastMoment)]
    [InlineData(Tap.TooLate)]
    public void WhoGuardsInTimeTakesHalfAndLaterNoShieldIsShown(Tap tap)
    {
        var player = _battle.Player;
        var rules = (BaseBattleWork)_battle.Rules;
        var button = _battle.Game.Engine.Root.AllBelow<DefenseButton>().Single();
        var boss = rules.CurrentEnemyParty.GetBattleCharacters(false).Single();
        var inTime = tap == Tap.InTime;
        rules.StopAi();
        player.Wait(3); // what she has begun is over
        if (inTime)
            player.Press(nameof(DefenseButton));
        player.Wait(0.5f);

        var wasGuarded = new List<bool>();
        rules.BattleSkill.OnApplyCharacterSkillResult += (_, result, _, _, _) => wasGuarded.Add(result.IsDefense);
        var special = Array.FindIndex(boss.EnemySkillSets, static skill => skill.SkillType == SkillType.SPECIAL);
        rules.EnemySKill(boss, special, -1, null, null);
        if (tap == Tap.InTheLastMoment)
            Pointer.Press(Sight.MiddleOf(button.Object));
        player.Wait(1);
        Assert.Equal((inTime, inTime), (button.IsInteractable(), BodilyBattle.Me.ActiveCharacter!.IsDefenseState));
        if (tap == Tap.TooLate)
            player.PressAt(Sight.MiddleOf(button.Object));
        player.Await(() => wasGuarded.Count > 0, "be hit");
        Assert.Equal(inTime, wasGuarded[0]);
        player.Wait(4);
        Assert.True(button.IsInteractable());
        var isHeld = tap != Tap.TooLate;
        Assert.Equal(isHeld ? BattleActionState.DEFENSE : BattleActionState.IDLE, rules.GetMyActiveBattleCharacter().ActionState);
        Assert.Equal(isHeld, BodilyBattle.Me.ActiveCharacter!.IsDefenseState);
    }

    [Fact]
    public void WhoHoldsTheButtonUntilHisFighterFallsGuardsWithTheNext()
    {
        var player = _battle.Player;
        var rules = (BaseBattleWork)_battle.Rules;
        rules.StopAi();
        player.Wait(3);
        player.Press(nameof(DefenseButton));
        player.Wait(1.5f);
        var fallen = BodilyBattle.Me.ActiveCharacter;
        rules.GetMyActiveBattleCharacter().Hp = 1;
        rules.EnemySKill(rules.CurrentEnemyParty.GetBattleCharacters(false).Single(), 0, -1, null, null);
        player.Await(() => BodilyBattle.Me.ActiveCharacter is { IsDefenseState: true } next && next != fallen, "see the next one guard");
        player.Wait(1);
        Assert.Equal(BattleActionState.DEFENSE, rules.GetMyActiveBattleCharacter().ActionState);
        player.Release();
        player.Await(static () => !BodilyBattle.Me.ActiveCharacter!.IsDefenseState, "see the shield go");
    }

    public void Dispose() => _battle.Dispose();
}
