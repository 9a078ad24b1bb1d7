using Velto.Workshop;

namespace Velto.Tests;

public class EnemyAiTests : EngineTest
{
    readonly Arena _arena;
    readonly List<string> _sent = [];
    BattleCharacter Foe => _arena.Foe;

    public EnemyAiTests()
    {
        Place<BattleDateTime>();
        Arena.SetTime(100);
        _arena = new(players: 2);
    }

    void Start(BaseBattleAi ai, params List<int>[] patterns)
    {
        Foe.EnemyAi = new()
        {
            default_chains = [new() { chain = [0], probability = 1 }],
            patterns =
            [
                .. patterns.Select(chain => new EnemyAiPatternsMasterResponseData
                {
                    trigger = new() { trigger_type = "always", trigger_target = "other" },
                    chains =
                    [
                        new()
                        {
                            chain = chain,
                            probability = 1,
                            wait = 3,
                        },
                    ],
                }),
            ],
        };
        ai.IsJoinRoomUserDelegate = _ => true;
        ai.EnemyRetargettingDelegate = (_, _, done) => done();
        ai.PreActionDelegate = (_, _, _, done) => done();
        ai.EnemySkillDelegate = (_, skill, pattern, _, _) => _sent.Add($"skill {skill} of pattern {pattern}");
        ai.StartAi(_arena.Players, _arena.Enemies, "anna", isHost: true);
    }

    [Fact]
    public void OfOneSkillAtTwoLevelsTheChosenOneIsUsed()
    {
        Foe.EnemySkillSets = [Arena.Skill(SkillType.CHAIN), Arena.Skill(SkillType.CHAIN)];
        Start(Place<BattleAi>(), [1]);
        Engine.TurnSeconds(3);
        Assert.Equal(["skill 1 of pattern 0"], _sent);
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 0)]
    public void AfterOneAnnouncedSkillTheNextWaitsUnlessAPatternEndsThat(bool isImpatient, int seconds)
    {
        var ai = Place<BattleAi>();
        long? announced = null;
        ai.EnemySKillReserveDelegate = (_, _, _, _, time, _, _, done) =>
        {
            announced ??= time;
            done();
        };
        var dear = Arena.Skill(SkillType.CHAIN);
        dear.Kp = VeltoConfig.INGAME_MAX_KP + 1;
        Foe.EnemySkillSets = [dear, Arena.Skill(SkillType.CHARGE)];
        Foe.UseEnemyChargeSkill();
        var since = BattleDateTime.GetNow();
        if (isImpatient)
            Start(ai, [VeltoConfig.INGAME_ENEMY_AI_LIMIT_RESET_SKILL_INDEX], [1]);
        else
            Start(ai, [1]);
        for (var second = 0; announced is null && second <= 12; second++)
        {
            Arena.SetTime(100 + second);
            Engine.TurnSeconds(2);
        }
        Assert.Equal(seconds, (announced - since) / BattleDateTime.AddSeconds(0, 1));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PatternsThatComeToNothingTakeNoMemory(bool isLabyrinth)
    {
        var blow = Arena.Effect(SkillEffectType.DAMAGE, x: 1);
        var dear = Arena.Skill(SkillType.CHAIN, blow);
        var locked = Arena.Skill(SkillType.CHARGE, blow);
        var wasted = Arena.Skill(SkillType.SPECIAL, blow);
        dear.Kp = VeltoConfig.INGAME_MAX_KP + 1;
        wasted.AiRuleData = new SkillAiRuleData
        {
            Restriction = new SkillAiRestrictionData { Type = AiRestriction.MAX_HP, Target = EffectTarget.OTHER },
        };
        Foe.EnemySkillSets = [dear, locked, wasted];
        Foe.UseEnemyChargeSkill();
        Start(isLabyrinth ? Place<BattleLabyrinthAi>() : Place<BattleAi>(), [0], [1], [2]);
        Assert.Equal(0, Allocated(() => Engine.Turn()));
        Assert.Empty(_sent);
    }
}
