/*
 * Checks what the command handler tells the screen about chain skills, special skills struck
 * together and last blows. The constructor makes a battle by hand and shows it, which yields the
 * handler; the tests then bring about commands or results and read the infos made from them.
 * Making an info can change what the next one says, so the order of the calls matters.
 */
using Velto.InGame;
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>What a screen is told of the skills that it is to show.</summary>
public class SkillInfoTests : EngineTest
{
    /// <summary>
    /// Its id is "skill", as the expected "CHAIN_0_skill" shows; all four steps of the chain share
    /// it.
    /// </summary>
    static readonly SkillData Blow = Arena.Skill(SkillType.CHAIN, Arena.Effect(SkillEffectType.DAMAGE, x: 1));

    readonly HandmadeBattle _battle;
    readonly BaseCommandHandler _handler;

    public SkillInfoTests()
    {
        _battle = HandmadeBattle.Make();
        _handler = _battle.Show();
    }

    /// <summary>
    /// Goes the way of a real tap: the controller puts a command into the battle's queue, and it is
    /// taken out before anybody carries it out. The KP are given first so that the skill can be
    /// paid for.
    /// </summary>
    ChainSkillCommand TapChainSkill()
    {
        var hero = _battle.Player();
        hero.ChainSkill = [.. Enumerable.Repeat(new ChainSkillData(Blow, 1), 4)];
        hero.SetKp(100);
        _handler.Controller.OnMyChainSkill(isQuick: false);
        return Assert.IsType<ChainSkillCommand>(_battle.DequeueCommand());
    }

    [Fact]
    public void WhoLosesHimselfInAnotherSkillStillMovesAsHeWasTold()
    {
        var command = TapChainSkill();
        // Stands for a skill that was exchanged for another while it was carried out.
        command.GetChainSkillResult()!.ExecuteSkillData = new SkillData { SkillId = "lost" };
        // The first info made from a command is the player's own: its id keeps the skill he
        // tapped, while its data are those of the skill that replaced it. The second is made as
        // for somebody else and is named after the replacement.
        var own = _handler.CreateChainSkillInfo(command)!;
        Assert.Equal(("CHAIN_0_skill", "lost"), (own.SkillUniqueId, own.SkillData!.SkillId));
        Assert.Equal("CHAIN_0_lost", _handler.CreateChainSkillInfo(command)!.SkillUniqueId); // as others see him
    }

    [Fact]
    public void AnOwnSkillIsMarkedOnceAndShowsWhatItDoes()
    {
        var hero = _battle.Player();
        var command = TapChainSkill();
        var info = _handler.CreateChainSkillInfo(command)!;
        Assert.Equal(
            ("anna", hero.Id, "CHAIN_0_skill", true),
            (info.UserId, info.ExecuteBattheCharaId, info.SkillUniqueId, info.CommandResult!.isMyTrigger)
        );
        // The mark is used up by the first info, so the same command gives an info without it the
        // second time.
        Assert.False(_handler.CreateChainSkillInfo(command)!.CommandResult!.isMyTrigger);
        // The info carries the very list of the result and no copy, so later changes to it are
        // seen in both.
        Assert.Same(command.GetChainSkillResult()!.SkillResultList, info.CommandResult.SkillResults);
    }

    [Fact]
    public void WhoStrikesTogetherIsNamedWithTheOthers()
    {
        BattleCharacter[] waiting = [_battle.Player(1), _battle.Player()];
        var command = _battle.CommandFactoryManager.SpecialSkillCommandFactory.CreateCommand(
            new SpecialSkillCommandData { Id = "1", ExecuteCharacterId = waiting[0].Id }
        );
        // Nobody waits to strike yet, so the command alone gives no info.
        Assert.Empty(_handler.CreateSpecialSkillInfos(command));
        foreach (var character in waiting)
        {
            character.SpecialAttack = Blow;
            // Whoever begins is the parent and the other joins as a child. The infos of both name
            // the parent below.
            _battle.PlayerParty.AddCrossWait(character, isChild: character != waiting[0]);
        }
        var infos = _handler.CreateSpecialSkillInfos(command);
        // Both sides are sorted because the order of the infos is no part of the rule.
        Assert.Equal(waiting.Select(character => character.Id).Order(), infos.Select(info => info.ExecuteBattheCharaId).Order());
        Assert.All(
            infos,
            info =>
            {
                Assert.Equal(waiting[0].Id, info.ParentBattleCharaId);
                Assert.True(info.CommandResult!.IsContainsMyCharacter);
                Assert.Equal([waiting[0].Id], info.CommandResult.crossWaitCharaIds);
            }
        );
    }

    [Fact]
    public void ALastBlowNamesThoseWhomNobodyHasSeenFall()
    {
        ISkillResult[] hits =
        [
            .. Enumerable
                .Range(0, 3)
                .Select(i => new SkillResult { TargetType = BattleTargetType.BATTLE_CHARACTR, TargetId = _battle.Enemy(i).Id }),
        ];
        // With all three targets alive there is no last blow to tell of.
        Assert.Null(_handler.CreateLastAttackSkillInfo("hero", hits));
        _battle.Enemy(0).Hp = 0;
        _battle.Enemy(1).Hp = 0;
        // The screen now knows that enemy 0 has fallen. Enemy 1 has no health either, but its view
        // model has not been told, so it alone is named.
        _handler.VMHelper.SyncBattleCharaVM(_battle.Enemy(0));
        var blow = _handler.CreateLastAttackSkillInfo("hero", hits)!;
        Assert.Equal([_battle.Enemy(1).Id], blow.TargetBattleCharaId);
        // Enemy 2 still lives, so the quest is not yet won; once its health is 0 the same hits
        // count as the winning blow.
        Assert.False(blow.IsQuestClearAttack);
        _battle.Enemy(2).Hp = 0;
        Assert.True(_handler.CreateLastAttackSkillInfo("hero", hits)!.IsQuestClearAttack);
    }
}
