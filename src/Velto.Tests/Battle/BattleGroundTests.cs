/*
 * Checks small rules that need no whole battle: seeded random numbers, chances, sums of buffs, the
 * strength shown on icons and the battle clock. The tests mostly build a plain object and compare
 * its numbers. The clock test also places a BattleDateTime in the engine that EngineTest provides
 * and turns frames, since battle time moves with them.
 */
namespace Velto.Tests;

public class BattleGroundTests : EngineTest
{
    // All members of a shared battle draw from one seed, also those who play an older version.
    [Theory]
    [InlineData(0, new[] { 92046, 25665, 99928, 15124, 12184, 62120, 78345, 69150 })]
    [InlineData(1, new[] { 36685, 20793, 95341, 25244, 90743, 36345, 75384, 60335 })]
    [InlineData(5, new[] { 15241, 1306, 76993, 65723, 4977, 33244, 63540, 25075 })]
    [InlineData(-5, new[] { 15241, 1306, 76993, 65723, 4977, 33244, 63540, 25075 })]
    [InlineData(12345, new[] { 61333, 84486, 72858, 45398, 16261, 65595, 22928, 47996 })]
    public void ASeedGivesAlwaysTheSameNumbers(int seed, int[] expected)
    {
        var random = new BattleRandom(seed);
        // The lambda ignores its argument: the expected array just sets how many numbers are
        // drawn. Seeds 5 and -5 share one row of numbers, so the sign of a seed makes no
        // difference.
        Assert.Equal(expected, expected.Select(_ => random.Next(0, 100000)));
    }

    [Fact]
    public void AChanceDrawsOnceEvenWhenItIsCertain()
    {
        BattleRandom drawn = new(9),
            other = new(9);
        Assert.True(BattleUtility.IsOccurred(1.7, drawn));
        Assert.False(BattleUtility.IsOccurred(-5, drawn));
        // Two plain draws bring the second generator level with the first, which proves that
        // chances of 1.7 and -5 used one draw each. If a certain chance skipped its draw, the
        // members of a battle would drift apart from there on.
        other.Next(10);
        other.Next(10);
        Assert.Equal(other.Next(1000), drawn.Next(1000));
        Assert.Equal(-1, BattleUtility.GetRouletteChoice([], drawn));
    }

    [Fact]
    public void BuffsFromSkillsAreCapped()
    {
        var sum = new BuffResult();
        for (var i = 0; i < 2; i++)
        {
            sum.AddAttackBuff(BuffType.ACTIVE, 0.7);
            sum.AddAttackBuff(BuffType.PASSIVE, 0.7);
            sum.AddAttackDebuff(0.3);
            sum.AddDamageReflect(
                new BuffStatus
                {
                    ValueX = 60,
                    Once = i == 1,
                    Effect = SkillEffectType.REFLECT_DAMAGE,
                }
            );
            sum.AddJammingResist(SkillEffectType.FAINT_RESIST_UP, 25);
        }
        // Each value was added twice. Active attack 1.4 is cut to 1.0, the debuff 0.6 to 0.5 and
        // the reflected 120 to 100, while passive attack stays at 1.4 and the resistance at 50.
        Assert.Equal(
            (1.0, 1.4, 0.5, 100.0, 50),
            (sum.AttackBuff, sum.AttackPassiveBuff, sum.AttackDebuff, sum.DamageReflect, sum.JammingResist!.Faint)
        );
        Assert.Equal([SkillEffectType.REFLECT_DAMAGE], sum.OnceSkillEffectSet);
    }

    /// <summary>
    /// Each effect has its own scale: 0.25 is level 3 for an attack buff but 5 for a defense
    /// debuff. POISON_RESIST_UP takes its level from the whole number, as its x is 0 here. Effects
    /// without a strength give 0.
    /// </summary>
    [Theory]
    [InlineData(SkillEffectType.PHYSICAL_ATTACK_UP, 0.25, 0, 3)]
    [InlineData(SkillEffectType.PHYSICAL_DEFENSE_DOWN, 0.25, 0, 5)]
    [InlineData(SkillEffectType.SPEED_UP, 30, 0, 3)]
    [InlineData(SkillEffectType.POISON_RESIST_UP, 0, 40, 4)]
    [InlineData(SkillEffectType.FAINT_RESIST_UP, 0.4, 90, 4)]
    [InlineData(SkillEffectType.REFLECT_DAMAGE, 5, 0, 0)]
    [InlineData(SkillEffectType.REGENERATION, 5, 0, 0)]
    public void IconsShowTheStrength(SkillEffectType effect, double x, int intX, int level) =>
        Assert.Equal(
            level,
            new BuffStatus
            {
                Effect = effect,
                ValueX = x,
                IntValueX = intX,
            }.EffectLevel
        );

    [Fact]
    public void BattleTimeStandsStillInPauses()
    {
        Place<BattleDateTime>();
        BattleDateTime.StartTime();
        Engine.Turn(90);
        // 90 frames are 1.5 seconds, counted in units of 100 nanoseconds, which comes to just
        // under 15,000,000.
        Assert.Equal(14_999_993, BattleDateTime.GetNow());
        var now = BattleDateTime.GetNow();
        BattleDateTime.StopTime();
        Engine.Turn(30);
        Assert.Equal(now, BattleDateTime.GetNow());
        // Blinking begins five seconds before the end: with 8 seconds left it waits 3000
        // milliseconds, and with 3 left it waits 0 and not a negative time.
        Assert.Equal(3000, new BuffStatus { EndTime = BattleDateTime.AddSeconds(8) }.BlinkWaitMilliSec);
        Assert.Equal(0, new BuffStatus { EndTime = BattleDateTime.AddSeconds(3) }.BlinkWaitMilliSec);
    }
}
