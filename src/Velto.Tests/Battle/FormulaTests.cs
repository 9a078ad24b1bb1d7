namespace Velto.Tests;

/// <summary>Numbers that all members of a battle must agree on, whatever version of the game they play.</summary>
public class FormulaTests
{
    // Luck is the only draw of a formula.
    static BattleRandom Luck(int drawn)
    {
        var seed = 0;
        while (new BattleRandom(seed).Next(95, 105) != drawn)
            seed++;
        return new(seed);
    }

    static int Damage(
        int luck = 100,
        int attack = 1000,
        int defense = 1100,
        double attribute = 0,
        bool isCritical = false,
        bool isBreak = false,
        double rate = 1,
        double defenseDebuff = 0
    ) =>
        BattleDamageCalculator.Calculate(
            0,
            attribute,
            attack,
            0,
            0,
            0,
            1,
            0,
            0,
            0,
            0,
            0,
            0,
            0,
            defense,
            0,
            defenseDebuff,
            0,
            0,
            0,
            isCritical,
            isBreak,
            Luck(luck),
            rate
        );

    static int Piercing(int attack = 1000) =>
        BattlePiercingCalculator.Calculate(0, 0, attack, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, false, false, Luck(100), 1);

    [Fact]
    public void DamageFollowsItsFormula()
    {
        Assert.Equal((418, 440, 458), (Damage(95), Damage(100), Damage(104)));
        Assert.Equal((660, 550, 220), (Damage(isCritical: true), Damage(isBreak: true), Damage(rate: 0.5)));
        Assert.Equal((660, 295), (Damage(attribute: 0.5), Damage(attribute: -0.33)));
        Assert.Equal(1140, Piercing());
        Assert.Equal((1, 1), (Damage(attack: 0), Damage(rate: 0)));
        // Nobody is hit harder than by a piercing blow, also not without any defense.
        Assert.Equal((Piercing(), Piercing(), 1), (Damage(defense: 0), Damage(defenseDebuff: 1.5), Piercing(0)));
    }

    [Theory]
    [InlineData(1000, 1, 520)]
    [InlineData(1000, 0.5, 390)]
    [InlineData(0, 1, 1)]
    public void HealingFollowsItsFormula(int defense, double rate, int heal) =>
        Assert.Equal(heal, BattleHealCalculator.Calculate(0, defense, 0, 0, 0, rate, 0, 0, 0, 0, Luck(100)));

    [Fact]
    public void RatesGrowWithWhatTheyCount()
    {
        Assert.Equal(
            (0.5, 0, 0.5),
            (
                BattleManyRateCalculator.Calculate(9, 9, 1.5),
                BattleLittleRateCalculator.Calculate(9, 9, 1.5),
                BattleLittleRateCalculator.Calculate(0, 9, 1.5)
            )
        );
        Assert.Equal((1, 2), (BattleComboRateCalculator.Calculate(0, 2, 0), BattleComboRateCalculator.Calculate(999, 2, 0)));
        Assert.Equal(2, BattleCrisisRateCalculator.Calculate(15, 1, 100), 12);
        Assert.Equal(2.2746, BattleCrisisRateCalculator.Calculate(4, 1.5, 100), 4);
    }
}
