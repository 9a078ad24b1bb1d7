/*
 * Holds seven battle values, whole numbers except for Critical. The copy constructor takes them
 * over, and AddData sums another set into this one. Equals is an overload beside object.Equals,
 * which still compares references.
 */
namespace Velto;

/// <inheritdoc cref="IParameterData"/>
public class ParameterData : IParameterData, IParameterOptionalData
{
    public int Hp { get; set; }
    public int PhysicalAttack { get; set; }
    public int PhysicalDefense { get; set; }
    public int MagicAttack { get; set; }
    public int MagicDefense { get; set; }
    public double Critical { get; set; }
    public int Speed { get; set; }

    public ParameterData() { }

    public ParameterData(IParameterData? source)
    {
        // A null source leaves all values at zero.
        if (source is null)
            return;
        Hp = source.Hp;
        PhysicalAttack = source.PhysicalAttack;
        PhysicalDefense = source.PhysicalDefense;
        MagicAttack = source.MagicAttack;
        MagicDefense = source.MagicDefense;
        Critical = source.Critical;
        Speed = source.Speed;
    }

    /// <summary>
    /// Changes this instance, so whoever shares it sees the sum: Hp 100 plus 20 is 120 for all
    /// holders. Copy through the constructor first to keep the old values.
    /// </summary>
    public void AddData(IParameterData param)
    {
        Hp += param.Hp;
        PhysicalAttack += param.PhysicalAttack;
        PhysicalDefense += param.PhysicalDefense;
        MagicAttack += param.MagicAttack;
        MagicDefense += param.MagicDefense;
        Critical += param.Critical;
        Speed += param.Speed;
    }

    /// <summary>Whether all seven values are the same.</summary>
    public bool Equals(IParameterData param) =>
        Hp == param.Hp
        && PhysicalAttack == param.PhysicalAttack
        && PhysicalDefense == param.PhysicalDefense
        && MagicAttack == param.MagicAttack
        && MagicDefense == param.MagicDefense
        && Critical.Equals(param.Critical)
        && Speed == param.Speed;
}
