namespace Velto;

/// <summary>How strong an enemy becomes while a change holds: factors of its powers.</summary>
public class EnemyStatusChangeData(int physicalAttack, int physicalDefense, int magicAttack, int magicDefense, int critical, int speed)
{
    public double physicalAttackRate { get; } = Factor(physicalAttack);
    public double physicalDefenseRate { get; } = Factor(physicalDefense);
    public double magicAttackRate { get; } = Factor(magicAttack);
    public double magicDefenseRate { get; } = Factor(magicDefense);
    public double criticalRate { get; } = Factor(critical);
    public double speedRate { get; } = Factor(speed);

    // What is not given stays as it is.
    static double Factor(int rate) => GameState.Utility.ConvertRateCommonSettings(rate) is > 0 and var factor ? factor : 1;
}
