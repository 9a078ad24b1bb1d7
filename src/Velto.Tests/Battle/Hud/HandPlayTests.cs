using Velto.Workshop;

namespace Velto.Tests;

/// <summary>A real battle without pictures, played through its buttons.</summary>
public class HandPlayTests : EngineTest
{
    readonly DirectoryInfo _storage = Directory.CreateTempSubdirectory("velto-test-");
    readonly BattleOnScreen _battle;

    public HandPlayTests()
    {
        _battle = new(Engine);
        _battle.Begin("quest-main-2-9", "level", "40");
        Player.See(nameof(InGameMainButton));
        Player.Wait(1);
        Player.Patience = 10;
    }

    protected override EngineSettings Settings => new() { Storage = _storage.FullName };

    // The world may not have been made.
    protected override bool IsExpected(string error) =>
        ScantWorld.IsLacking(error) || error.StartsWith("【FALLBACK】") || error.StartsWith("【EFFECT】");

    ScriptedPlayer Player => _battle.Player;
    static InGameUser Me => InGameView.World.GetMyUser()!;
    static BattleCharacter Active => BattleWork.Instance!.MyBattleUser.ActiveBattleCharacter!;

    [Theory]
    [InlineData(nameof(DefenseButton), BattleActionState.DEFENSE)]
    [InlineData(nameof(InGameMainButton), BattleActionState.SP_REGENERATION)]
    public void WhatIsHeldEndsWhenTheWindowIsMinimised(string button, BattleActionState held)
    {
        Player.Press(button);
        Player.Await(() => Active.ActionState == held, "begin");
        Screen.ChangePause(true);
        Screen.ChangePause(false);
        Player.Await(static () => Active.ActionState == BattleActionState.IDLE, "end");
    }

    [Fact]
    public void AFlickChangesTheTargetButNotDuringAGuard()
    {
        var target = Me.TargetUserId;
        Player.Press(nameof(DefenseButton));
        Player.Wait(0.5f);
        Pointer.MoveTo(Pointer.Position - new Vector2(400, 0));
        Player.Release();
        Player.Wait(2);
        Assert.Equal(target, Me.TargetUserId);
        Assert.Equal(target, InGameView.Data.MyTargetUserId);
        Player.Flick(default, new(-400, 0));
        Player.Wait(2);
        Assert.NotEqual(target, BattleWork.Instance!.MyBattleUser.TargettingBattleUser?.Id);
    }

    [Fact]
    public void ThePressThatGathersTheLastSpStrikesNoBlowAndTheNextOneDoes()
    {
        // Nearly full, so that the enemies have no time to stop him.
        Active.IncrementSp(VeltoConfig.INGAME_MAX_SP * 95 / 100 - Active.Sp);
        Player.Press(nameof(InGameMainButton));
        Player.Await(static () => Me.ActiveCharacter!.IsExecutableSpAttack, "gather");
        Player.Release();
        Player.Wait(1);
        Assert.True(Me.ActiveCharacter!.IsExecutableSpAttack);
        Player.Hold(nameof(InGameMainButton));
        Player.Await(static () => !Me.ActiveCharacter!.IsExecutableSpAttack, "strike");
    }

    [Fact]
    public void AFlickOverTheMenuTurnsNobody()
    {
        var target = Me.TargetUserId;
        Player.Tap(nameof(InGameOptionButton));
        Player.See(nameof(BattleOptionPopupView));
        Player.Wait(1);
        Player.Flick(default, new(-400, 0));
        Player.Wait(2);
        Assert.Equal(target, Me.TargetUserId);
    }

    [Fact]
    public void AChangeThatTheRulesRefuseIsTakenBack()
    {
        var first = Active.Id;
        var second = Active.BattleUser.BattleCharacters[1].Id;
        Me.SetActiveCharacter(second, () => { });
        Player.Wait(0.5f);
        Player.Await(() => Me.ActiveCharacter?.BattleCharaId == first, "see the first one again");
    }

    [Fact]
    public void WhoLeavesASharedWaitTakesNobodyElseOutOfIt()
    {
        Active.IncrementSp(VeltoConfig.INGAME_MAX_SP);
        Player.Await(static () => Me.ActiveCharacter!.IsExecutableSpAttack, "be ready");
        var cross = InGameView.UI.Object.AllBelow<InGameCrossSpecialSkill>().Single();
        // Enemies never wait for each other, so here they can stand for other players.
        var (first, other) = (WhoFightsAt(0), WhoFightsAt(1));
        cross.AddCrossWaitCharacters(first, isChild: false);
        JoinAndLeave();
        Player.See(new("_zorvGroup", nameof(ZorvSign)));
        cross.AddCrossWaitCharacters(Me.ActiveCharacter!.BattleCharaId, isChild: true);
        JoinAndLeave();
        Player.See(new("_rays", nameof(InGameMainButton)));

        void JoinAndLeave()
        {
            cross.AddCrossWaitCharacters(other, isChild: true);
            cross.RemoveCrossWaitCharacters(other, isCancel: true, isChild: true);
        }

        static string WhoFightsAt(int place) => InGameView.World.EnemyParty.Users[place].ActiveCharacter!.BattleCharaId;
    }

    [Fact]
    public void OnlyWhoFightsInFrontIsAskedToJoin()
    {
        var cross = InGameView.UI.Object.AllBelow<InGameCrossSpecialSkill>().Single();
        cross.AddCrossWaitCharacters(InGameView.World.EnemyParty.Users[0].ActiveCharacter!.BattleCharaId, isChild: false);
        var behind = Active.BattleUser.BattleCharacters[1];
        behind.IncrementSp(VeltoConfig.INGAME_MAX_SP);
        Player.Await(() => InGameView.World.GetInGameCharacter(behind.Id) is { IsExecutableSpAttack: true }, "gather behind");
        Player.Frames(5);
        Assert.Null(Player.Sight.Find("_zorvGroup"));
        Active.IncrementSp(VeltoConfig.INGAME_MAX_SP);
        Player.See(new("_zorvGroup", nameof(ZorvSign)));
    }

    [Fact]
    public void WhoIsStuckWhenHisTargetFallsTurnsAwayOnceHeIsFree()
    {
        var asked = new List<string>();
        InGameView.UI.Object.AllBelow<InGameCharaOperation>().Single().onAutoTargetingChange += asked.Add;
        var fallen = Me.TargetUser!.ActiveCharacter!.BattleCharaId;
        Me.ActiveCharacter!.ExecuteParalysisEffect(true);
        InGameView.UI.OnDefeatCompleteChangeTarget(fallen);
        Player.Frames(5);
        Assert.Empty(asked);
        Me.ActiveCharacter.ExecuteParalysisEffect(false);
        Player.Frames(5);
        Assert.Equal([fallen], asked);
    }

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            _battle.Dispose();
            _storage.Delete(recursive: true);
        }
    }
}
