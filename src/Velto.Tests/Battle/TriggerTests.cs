/*
 * Checks the conditions under which a skill effect works and those by which enemies choose a
 * target. One arena with four players is made for each case, at a fixed battle time of 100. The
 * first test sets the foe up in one way and asks different triggers about him; the second gives
 * the players different health and compares both the list of matches and the one who is chosen.
 */
using Velto.Workshop;

namespace Velto.Tests;

/// <summary>When skills work, and whom enemies look for.</summary>
public class TriggerTests : EngineTest
{
    readonly Arena _arena;
    BattleCharacter Hero => _arena.Hero;
    BattleCharacter Foe => _arena.Foe;

    public TriggerTests()
    {
        Place<BattleDateTime>();
        Arena.SetTime(100);
        _arena = new(players: 4);
    }

    // The foe has half of his health and 15 KP, which is 30 % of what everybody begins with.
    [Theory]
    [InlineData(SkillTriggerType.FEW_HP, 50, true)]
    [InlineData(SkillTriggerType.FEW_HP, 49, false)]
    [InlineData(SkillTriggerType.MANY_HP, 50, true)]
    [InlineData(SkillTriggerType.MANY_HP, 51, false)]
    [InlineData(SkillTriggerType.FEW_KP, 30, true)]
    [InlineData(SkillTriggerType.FEW_KP, 29, false)]
    [InlineData(SkillTriggerType.MANY_KP, 31, false)]
    [InlineData(SkillTriggerType.SKILL, 0, false)] // a quick skill is none
    [InlineData(SkillTriggerType.WATER, 0, true)]
    [InlineData(SkillTriggerType.FIRE, 0, false)]
    [InlineData(SkillTriggerType.BATTLE_STATUS, 0, true)]
    [InlineData(SkillTriggerType.JAMMING, 0, true)]
    [InlineData(SkillTriggerType.BREAK_TIME, 0, false)]
    [InlineData(SkillTriggerType.FIRST_SKILL, 0, true)]
    [InlineData(SkillTriggerType.THIRD_SKILL, 0, false)]
    [InlineData(SkillTriggerType.MAGIC_ATTACK_SKILL, 0, false)] // the skill is a blow
    [InlineData(SkillTriggerType.PHYSICAL_ATTACK_SKILL, 0, true)]
    public void AnEffectAsksItsTarget(SkillTriggerType type, double value, bool holds)
    {
        Foe.Hp = 1000;
        // Adds whatever is missing or takes away what is too much: from 50 KP this is -35, which
        // leaves 15.
        Foe.IncrementKp(15 - Foe.Kp);
        Foe.ActionState = BattleActionState.CHAIN_SKILL_QUICK;
        // The poison is what the BATTLE_STATUS row looks for through the trigger's BattleStatus.
        _arena.Use(Hero, Arena.Effect(SkillEffectType.POISON));
        // One trigger serves all rows, so it also carries fields that a given type has no use for.
        // OTHER points it at the foe and not at the hero who uses the skill.
        SkillTriggerData trigger = new()
        {
            Type = type,
            Value = value,
            Target = TriggerTarget.OTHER,
            BattleStatus = SkillEffectType.POISON,
        };
        Assert.Equal(holds, BattleUtility.CheckTrigger([trigger], SkillCategory.PHYSICAL_ATTACK, Hero, Foe, false));
    }

    // Of four players the third has fallen, the second and the last are equal.
    [Theory]
    [InlineData(EnemyAiTrigger.ALWAYS, 0, 0, 1, 3)]
    [InlineData(EnemyAiTrigger.FEW_HP, 300, 0)]
    [InlineData(EnemyAiTrigger.MANY_HP, 400, 1, 3)]
    [InlineData(EnemyAiTrigger.HIGHEST_HP, 0, 3)]
    [InlineData(EnemyAiTrigger.LOWEST_HP, 0, 0)]
    [InlineData(EnemyAiTrigger.MEMBER_COUNT, 3000, 0, 1, 3)]
    [InlineData(EnemyAiTrigger.MEMBER_COUNT, 2000)]
    [InlineData(EnemyAiTrigger.DEATH_COUNT, 1000, 0, 1, 3)]
    [InlineData(EnemyAiTrigger.DEATH_COUNT, 2000)]
    [InlineData(EnemyAiTrigger.DEATH, 0)]
    [InlineData(EnemyAiTrigger.CHARACTER, 0, 1)]
    public void AnEnemyPicksWhoMeetsItsCondition(EnemyAiTrigger type, int value, params int[] found)
    {
        // The filler gives the settings arbitrary values, so the rate that the conditions depend
        // on is set by hand. At 1000, a value of 3000 means three living members, 1000 one fallen
        // member and 300 a share of 0.3.
        var setting = (CommonSettingMasterResponseDto)RecordFiller.Make(typeof(CommonSettingMasterResponseDto), new Random(1))!;
        setting.data.common.double_to_int_rate = 1000;
        VeltoCommonSetting.UpdateData(setting);
        BattleCharacter[] players = [.. _arena.Players.BattleUsers.Select(static user => user.BattleCharacters[0])];
        // The living have 500, 800 and 800. The 500 falls under FEW_HP 300 while 800 does not, and
        // 800 meets MANY_HP 400. Of the two equals, HIGHEST_HP gives the last one.
        foreach (var (player, hp) in players.Zip([500, 800, 0, 800]))
            player.Hp = hp;
        // Only the CHARACTER row depends on this id; it must then find index 1.
        players[1].CharacterId = "aria";
        EnemyTriggerData trigger = new()
        {
            Type = type,
            Value = value,
            Id = "aria",
            TargetCharacters = players,
        };
        // Characters are turned into their places among the players, so the rows can name them by
        // number and the order counts too.
        Assert.Equal(found, BattleUtility.GetTriggerMatchCharacters(players, trigger).Select(player => Array.IndexOf(players, player)));
        var chosen = BattleUtility.GetEnemyAiTriggerResult(trigger, null);
        Assert.Equal(found.Length > 0, chosen.TriggerResult);
        // Without a match no character is chosen, IndexOf gives -1, and -1 is in no row. With
        // several matches any one of them will do.
        Assert.Equal(found.Length > 0, found.Contains(Array.IndexOf(players, chosen.BattleCharacter)));
    }
}
