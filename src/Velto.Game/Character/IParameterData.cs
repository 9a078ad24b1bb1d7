namespace Velto;

/// <summary>The battle values of a character, a weapon or an enemy.</summary>
public interface IParameterData
{
    int Hp { get; }
    int PhysicalAttack { get; }
    int PhysicalDefense { get; }
    int MagicAttack { get; }
    int MagicDefense { get; }
    double Critical { get; }
    int Speed { get; }
}
