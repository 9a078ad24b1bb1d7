namespace Velto;

/// <summary>What the temper of the automatic play adds to the characters of a labyrinth.</summary>
public class BattleAiTypeInfo
{
    public BattleAiType aiType;
    public double attackRate,
        defenseRate,
        kpRate;
}
