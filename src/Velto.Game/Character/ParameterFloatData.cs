namespace Velto;

/// <summary>Battle values on their way through rates, before they are rounded.</summary>
public class ParameterFloatData
{
    public float Hp { get; set; }
    public float PhysicalAttack { get; set; }
    public float PhysicalDefense { get; set; }
    public float MagicAttack { get; set; }
    public float MagicDefense { get; set; }
    public double Critical { get; set; }
    public float Speed { get; set; }
}
