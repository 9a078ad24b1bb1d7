namespace Velto.Tests;

/// <summary>Forewoman Heft fills the screen for almost four seconds before she strikes.</summary>
[Collection(nameof(Alone))]
public class GuardTests : IDisposable
{
    readonly BodilyBattle _battle = new("quest-main-3-6 level 60");

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoGuardsInTimeTakesHalfAndLaterTheButtonIsGrey(bool inTime)
    {
        var player = _battle.Player;
        var rules = (BaseBattleWork)_battle.Rules;
        var button = _battle.Game.Engine.Root.AllBelow<DefenseButton>().Single();
        var boss = rules.CurrentEnemyParty.GetBattleCharacters(false).Single();
        rules.StopAi();
        player.Wait(3); // what she has begun is over
        if (inTime)
            player.Press(nameof(DefenseButton));
        player.Wait(0.5f);

        var wasGuarded = new List<bool>();
        rules.BattleSkill.OnApplyCharacterSkillResult += (_, result, _, _, _) => wasGuarded.Add(result.IsDefense);
        var special = Array.FindIndex(boss.EnemySkillSets, static skill => skill.SkillType == SkillType.SPECIAL);
        rules.EnemySKill(boss, special, -1, null, null);
        player.Wait(1);
        Assert.Equal(inTime, button.IsInteractable());
        if (!inTime)
            player.PressAt(Sight.MiddleOf(button.Object));
        player.Await(() => wasGuarded.Count > 0, "be hit");
        Assert.Equal(inTime, wasGuarded[0]);
        player.Wait(4);
        Assert.True(button.IsInteractable());
        Assert.Equal(inTime ? BattleActionState.DEFENSE : BattleActionState.IDLE, rules.GetMyActiveBattleCharacter().ActionState);
    }

    public void Dispose() => _battle.Dispose();
}
