/*
 * Checks that the view models follow the battle's rules at the right moment, which is often later
 * than the rules themselves change. The constructor makes a battle by hand, and Show gives the
 * command handler whose VMHelper holds the view models. A test changes the rules' characters, then
 * passes a SkillResult, calls one of the sync methods or runs a presentation routine, and reads
 * what is shown. Some routines are played to their end, while others are left running so that a
 * hit can be reported in between.
 */
using Velto.InGame;
using Velto.Workshop;
using static Velto.SkillEffectType;

namespace Velto.Tests;

/// <summary>What the view models show of the rules, and when.</summary>
public class BattleMirrorTests : EngineTest
{
    readonly HandmadeBattle _battle;
    readonly BaseCommandHandler _handler;
    readonly BattleViewModelHelper _helper;

    public BattleMirrorTests()
    {
        _battle = HandmadeBattle.Make();
        _handler = _battle.Show();
        _helper = _handler.VMHelper;
    }

    BattleCharacterViewModel Shown(BattleCharacter character) => _helper.FindBattleCharaVM(character.Id)!;

    /// <summary>
    /// The hp is a signed change and not a new value: negative for damage, positive for healing.
    /// </summary>
    static SkillResult Result(BattleCharacter target, int hp, SkillEffectType effect = DAMAGE) =>
        new()
        {
            TargetId = target.Id,
            SkillEffectType = effect,
            ConversionHp = hp,
        };

    /// <summary>
    /// Turns the engine until the routine has ended. Tests that must act while a presentation still
    /// waits call the handler's Run directly instead.
    /// </summary>
    void Play(Routine routine)
    {
        _handler.Run(routine);
        Engine.Current.TurnUntil(() => routine.IsEnded, "the presentation");
    }

    /// <summary>
    /// The gauge moves by the change but stops at the true HP. 2000 less 300 gives 1700 although
    /// the truth is already 1400, and 1700 less 300 stays at 1700 because that is the truth. 200
    /// less 300 ends at 1 or 0, whichever the rules say.
    /// </summary>
    [Theory]
    [InlineData(2000, 1400, -300, 1700)] // another blow is still on its way
    [InlineData(1700, 1700, -300, 1700)] // a full sync came first
    [InlineData(200, 1, -300, 1)]
    [InlineData(200, 0, -300, 0)]
    [InlineData(500, 800, 300, 800)]
    public void TheGaugeMovesByEachBlowAndNeverPastTheTruth(int shown, int truth, int change, int expected)
    {
        var enemy = _battle.Enemy();
        Shown(enemy).HP = shown;
        enemy.Hp = truth;
        _helper.UpdateBattleCharaVMAfterSkillResult([Result(enemy, change)]);
        // Death is shown together with a gauge of 0, so an enemy whose true HP is 1 must not look
        // dead.
        Assert.Equal((expected, expected == 0), (Shown(enemy).HP, Shown(enemy).IsDead));
    }

    [Fact]
    public void WhoComesLaterSeesWhatAnEnemyHasAnnouncedAndForHowLong()
    {
        var announced = _battle.Enemy().ReserveEnemySkillInfo;
        announced.EnemySkill = new SkillData();
        announced.ExecuteTime = BattleDateTime.AddSeconds(3);
        // The announcement is set on the rules' side without any command, so the sync alone has to
        // bring it to the view. After Cancel the sync of every update must take it away again.
        _helper.SyncBattleCharaVM();
        Assert.Equal(3, Shown(_battle.Enemy()).ReserveEnemySkill?.SecondsLeft);
        announced.Cancel();
        _helper.SyncBattleCharaVMOnEveryUpdate();
        Assert.Null(Shown(_battle.Enemy()).ReserveEnemySkill);
    }

    [Fact]
    public void ASealOfBothKindsIsShownAsBoth()
    {
        var hero = _battle.Player();
        Arena.Give(hero, CHARGE_AND_SPECIAL_SEAL);
        var result = Result(hero, 0, CHARGE_AND_SPECIAL_SEAL);
        // The result also lists POISON, which the hero was never given. It must not be shown, so
        // the flags have to follow what the character really carries.
        result.AddActiveSkillBuffStatus = [new BuffStatus { Effect = CHARGE_AND_SPECIAL_SEAL }, new BuffStatus { Effect = POISON }];
        _helper.UpdateBattleCharaVMAfterSkillResult([result]);
        Assert.Equal((true, true, false), (Shown(hero).IsChargeSeal, Shown(hero).IsSpecialSeal, Shown(hero).IsPoison));
    }

    [Fact]
    public void AFullLogTellsOfTheLastFallBeforeItTellsThatNobodyStands()
    {
        var log = _helper.BattleLogVM.BattleLogList;
        // Runs up to and including the maximum, which adds one line too many. The log is thus
        // full, and new lines have to push out old ones.
        for (var line = 0; line <= InGameDefine.BATTLE_LOG_DISPLAY_MAX; line++)
            log.Add(new() { message = "older" });
        var user = _battle.PlayerParty.BattleUsers[1];
        foreach (var character in user.BattleCharacters)
            character.Hp = 0;
        _helper.OnDeadComplete(user.ActiveBattleCharacter.Id);
        // Waits until neither of the last two lines is of type CHAIN, the type the filler lines
        // carry. The order then matters: first the fallen character, then the player with nobody
        // left.
        Engine.Current.TurnUntil(() => log[^1].type != BattleLogType.CHAIN && log[^2].type != BattleLogType.CHAIN, "both lines");
        Assert.Equal([BattleLogType.CHARA_DEAD, BattleLogType.USER_DEAD], log.TakeLast(2).Select(static line => line.type));
    }

    [Fact]
    public void TheDeadStayInFrontUntilACommandSaysOtherwise()
    {
        var fallen = _battle.Player();
        var next = _battle.Player(0, 1);
        fallen.Hp = 0;
        fallen.BattleUser.SetActiveBattleCharacter(next);
        // The rules have already switched to the next character, but the sync of every update must
        // keep the fallen one in front. SyncBattleUserVM is the call that lets the change through.
        _helper.SyncAllBattleUserVMOnEveryUpdate();
        Assert.Same(Shown(fallen), _helper.MyBattleUserVM!.ActiveBattleChara);
        _helper.SyncBattleUserVM();
        Assert.Equal((false, true), (Shown(fallen).IsActiveCharacter, Shown(next).IsActiveCharacter));
    }

    [Fact]
    public void AChainIsToldOnceAndAChargeSkillForEachTarget()
    {
        var hero = _battle.Player().Id;
        var first = _battle.Enemy(0);
        var second = _battle.Enemy(1);
        // Gears 0 to 3 deal 100, 200, 300 and 400, which the log must tell as one chain of -1000.
        for (var gear = 0; gear < 4; gear++)
        {
            var chain = new ChainSkillCommandResult { ChainSkillGear = gear, SkillResults = [Result(first, -100 * (gear + 1))] };
            Play(_handler.ExecuteChainSkill(new() { ExecuteBattheCharaId = hero, CommandResult = chain }));
        }
        var atFallen = Result(first, 0);
        atFallen.AttackUserId = _battle.Player().BattleUser.Id;
        // Blows are added up for each target: -1 and -300 make -301, and 0 and -20 make -20. The
        // second enemy's line comes first although a blow of 0 at the first enemy leads the list.
        // POISON gets a line without damage, and NONE gets no line.
        var charge = new ChargeSkillCommandResult
        {
            SkillResults =
            [
                atFallen,
                Result(second, -1),
                Result(first, -20),
                Result(second, -300),
                Result(first, 0, POISON),
                Result(first, 0, NONE),
            ],
        };
        Play(_handler.ExecuteChargeSkill(new() { ExecuteBattheCharaId = hero, CommandResult = charge }));
        Assert.Equal(
            [
                (BattleLogType.CHAIN, -1000),
                (BattleLogType.CHARGE_DAMAGE, -301),
                (BattleLogType.CHARGE_DAMAGE, -20),
                (BattleLogType.CHARGE_SKILL, 0),
            ],
            _helper.BattleLogVM.BattleLogList.Select(static line => (line.type, line.conversionHp))
        );
    }

    [Fact]
    public void AChainThatWasJoinedInItsMiddleIsNotToldAsAWhole()
    {
        var hero = _battle.Player().Id;
        // Starts at gear 2, so the sum over gears 2 and 3 would be too small for the whole chain.
        // Not even the last gear may write it to the log.
        foreach (var gear in new[] { 2, 3 })
        {
            var chain = new ChainSkillCommandResult { ChainSkillGear = gear, SkillResults = [Result(_battle.Enemy(), -5)] };
            Play(_handler.ExecuteChainSkill(new() { ExecuteBattheCharaId = hero, CommandResult = chain }));
        }
        Assert.Empty(_helper.BattleLogVM.BattleLogList);
    }

    [Fact]
    public void TheComboCountsEachBlowWhenItLands()
    {
        var first = Begin(hits: 1);
        var second = Begin(hits: 2);
        // The party already counts 3, yet the view must stay at 0 after a sync, since no blow has
        // landed. The hits are then reported in reverse order, so each has to bring its own
        // number: 2, then 1.
        _helper.SyncBattleComboVM();
        Assert.Equal(0, _helper.ComboVM.ComboCount);
        _helper.SkillResultVM.ExecuteChainSkillHit(second);
        Assert.Equal(2, _helper.ComboVM.ComboCount);
        _helper.SkillResultVM.ExecuteChainSkillHit(first);
        Assert.Equal(3, _helper.ComboVM.ComboCount);

        ChainSkillInfo Begin(int hits)
        {
            // The rules count at once. The result below carries the same number to the view,
            // addressed to the party and not to a character.
            _battle.PlayerParty.AddComboCount(hits);
            var counted = new SkillResult
            {
                TargetId = _battle.PlayerParty.Id,
                TargetType = BattleTargetType.BATTLE_PARTY,
                AddComboCount = hits,
            };
            var info = new ChainSkillInfo
            {
                ExecuteBattheCharaId = _battle.Player().Id,
                CommandResult = new ChainSkillCommandResult { SkillResults = [counted] },
            };
            // Run without waiting, so the chain is still under way when the test reports its hit.
            _handler.Run(_handler.ExecuteChainSkill(info));
            return info;
        }
    }

    [Fact]
    public void AnEnemysSpecialTakesEffectAlsoWhenItEndsWithoutAHit()
    {
        var enemy = _battle.Enemy();
        enemy.EnemySkillSets = [Arena.Skill(SkillType.SPECIAL, Arena.Effect(DAMAGE, x: 1))];
        var command = _battle.CommandFactoryManager.EnemySkillCommandFactory.CreateCommand(
            new EnemySkillCommandData { ExecuteCharacterId = enemy.Id, ExecuteAiPatternIndex = -1 }
        );
        _handler.Run(_handler.OnEnemySkill(command));
        // The command stays open while the special is being shown, so its effect has not been
        // settled yet.
        Assert.Equal((BattleActionState.SPECIAL_SKILL, false), (enemy.ActionState, command.IsExecuteDone));

        // Reports the end without any hit before it. The damage must take effect all the same, or
        // the command would stay undone and the player unharmed.
        _helper.SkillResultVM.ExecuteSpecialSkillComplete(Assert.Single(_helper.SkillResultVM.SpecialSkillInfos));
        Engine.Current.Turn();
        Assert.True(command.IsDone);
        Assert.InRange(Shown(_battle.Player()).HP, 1, 1999);
    }

    [Fact]
    public void ATapOnAnEnemyCountsOnceInEveryWave()
    {
        // Sets up the enemies as at the start of a wave. If this added another listener to the
        // same panel, one tap would queue more than one command.
        Play(_helper.SetupEnemyPartyVM(null));
        _helper
            .UserStatusVM.Single(static panel => panel.Identifier == "SideEnemy1")
            .ExecuteChangeTargeting(_battle.Enemy(1).BattleUser.Id);
        Assert.Equal(1, _battle.CommandQueueCount);
    }
}
