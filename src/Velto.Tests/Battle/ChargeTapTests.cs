namespace Velto.Tests;

/// <summary>A player taps when he thinks of it, not when his fighter has time.</summary>
[Collection(nameof(Alone))]
public class ChargeTapTests
{
    const float LONG_ENOUGH = 6;

    [Theory]
    [InlineData("quest-hunt-1")]
    [InlineData("quest-main-3-6")]
    [InlineData("quest-store-4 level 20")]
    public void ATapIntoAnotherSkillWaitsForItsTurnButASecondOneOnTheSameDoesNot(string quest)
    {
        using var battle = new BodilyBattle(quest);
        var (slots, used) = Watch(battle);
        Tap(slots[0]);
        battle.Player.Await(() => OwnerOf(slots[0]).ActionState == BattleActionState.CHARGE_SKILL, "see the first skill");
        Tap(slots[0]);
        Tap(slots[1]);
        battle.Player.Wait(LONG_ENOUGH);
        Assert.Equal(slots, used);
        Assert.DoesNotContain(slots, static slot => slot is InGameLabyrinthChargeSkill { IsReserved: true });
    }

    [Theory]
    [InlineData("quest-main-1-9 level 20")]
    [InlineData("quest-store-4 level 20")]
    public void ATapThatFindsTheOpponentFallenWaitsForTheNext(string quest)
    {
        using var battle = new BodilyBattle(quest);
        var (slots, used) = Watch(battle);
        var hero = battle.Rules.GetBattleCharacter(OwnerOf(slots[0]).BattleCharaId)!;
        (hero.TargettingBattleCharacter ?? hero.BattleUser.TargettingBattleUser!.ActiveBattleCharacter).Death();
        battle.Player.Await(() => TargetOf(OwnerOf(slots[0])) is { IsDead: true }, "see the opponent fall");
        Tap(slots[0]);
        battle.Player.Wait(LONG_ENOUGH);
        Assert.Equal(slots[0], Assert.Single(used));
    }

    [Fact]
    public void WhatABusyFighterIsAskedForHeDoesAfterwardsInThatOrder()
    {
        using var battle = new BodilyBattle("quest-main-3-2 level 20");
        var (slots, used) = Watch(battle);
        var hud = battle.Game.Engine.Root;
        var me = battle.Rules.MyBattleUser;
        var (fighter, opponent) = (me.ActiveBattleCharacter, me.TargettingBattleUser);
        BeginBlow(battle, OwnerOf(slots[0]));

        Tap(slots[1]);
        Tap(slots[0]);
        hud.AllBelow<InGameCharaOperation>().Single().TargetingChange(TargetingChangeType.RIGHT);
        var card = hud.AllBelow<MyCharaStatus>().First(card => card.BattleCharaId != fighter.Id);
        card.Object.AllBelow<MyCharaGestureButton>().Single().ExecuteTap();
        Assert.Empty(used);

        battle.Player.Await(() => me.ActiveBattleCharacter != fighter, "see the other character");
        Assert.Equal([slots[1], slots[0]], used);
        Assert.NotEqual(opponent, me.TargettingBattleUser);
    }

    [Fact]
    public void WhatWaitsDoesNotBreakTheGuardThatWasAskedForMeanwhile()
    {
        using var battle = new BodilyBattle("quest-main-3-2 level 20");
        var (slots, used) = Watch(battle);
        var fighter = OwnerOf(slots[0]);
        BeginBlow(battle, fighter);

        Tap(slots[0]);
        var operation = battle.Game.Engine.Root.AllBelow<InGameCharaOperation>().Single();
        operation.Defense(DefenseState.EXECUTE);
        battle.Player.Await(() => fighter.IsDefenseState, "see the guard");
        battle.Player.Wait(1);
        Assert.Empty(used);

        operation.CancelDefense(DefenseState.CANCEL);
        battle.Player.Await(() => used.Count > 0, "see the skill");
    }

    [Fact]
    public void OneTapIsOneSkillAlsoForAFighterWhoseBodyIsMissing()
    {
        using var battle = new BodilyBattle("quest-main-3-2 level 20");
        var (slots, used) = Watch(battle);
        OwnerOf(slots[0]).Content!.Object.Destroy();
        battle.Player.Frames(1);
        Tap(slots[0]);
        battle.Player.Wait(1);
        Assert.Single(used);
    }

    /// <summary>He strikes by the player's hand only, and is in the middle of it.</summary>
    static void BeginBlow(BodilyBattle battle, InGameCharacter fighter)
    {
        ((BaseBattleWork)battle.Rules).StopAi();
        battle.Game.Engine.Root.AllBelow<InGameMainButton>().Single().ExecuteTap();
        battle.Player.Await(() => fighter.ActionState == BattleActionState.CHAIN_SKILL, "see a blow");
    }

    /// <returns>Two ready skills of one fighter at rest, and what is used from now on.</returns>
    static (InGameChargeSkill[] Slots, List<InGameChargeSkill> Used) Watch(BodilyBattle battle)
    {
        battle.Player.Wait(3);
        foreach (var skill in battle.Rules.PlayerParty.GetBattleCharacters(false).SelectMany(static character => character.ChargeSkill))
            skill.SetGaugeMax();
        battle.Player.Frames(2);
        var all = battle.Game.Engine.Root.AllBelow<InGameChargeSkill>().ToArray();
        InGameChargeSkill[]? pair = null;
        battle.Player.Await(
            () =>
                (
                    pair = all.Where(IsReady)
                        .GroupBy(static slot => slot.ChargeSkillSet)
                        .FirstOrDefault(static row => row.Count() > 1)
                        ?.Take(2)
                        .ToArray()
                )
                    is not null,
            "see two ready skills"
        );
        var used = new List<InGameChargeSkill>();
        foreach (var slot in all)
            slot.OnExecuteFireChargeSkill += () => used.Add(slot);
        return (pair!, used);
    }

    static bool IsReady(InGameChargeSkill slot) =>
        slot.IsActiveChargeSkill()
        && ButtonOf(slot) is { IsExecutable.Value: true } button
        && button.IsInteractable()
        && OwnerOf(slot).ActionState == BattleActionState.IDLE
        && TargetOf(OwnerOf(slot)) is { IsDead: false };

    static InGameCharacter OwnerOf(InGameChargeSkill slot) =>
        (slot as InGameLabyrinthChargeSkill)?.Chara ?? InGameView.World.GetMyActiveCharacter()!;

    static InGameCharacter? TargetOf(InGameCharacter owner) =>
        owner is InGameLabyrinthCharacter one ? one.TargetCharacter : owner.BelongUser.TargetUser?.ActiveCharacter;

    static ChargeSkillButton ButtonOf(InGameChargeSkill slot) => slot.Object.AllBelow<ChargeSkillButton>().First();

    static void Tap(InGameChargeSkill slot) => ButtonOf(slot).ExecuteTap();
}
