namespace Velto;

/// <summary>The seven battle parameters of a character or a weapon.</summary>
public abstract class ParameterContainer : Component
{
    [Scene] protected ParameterText _hp, _physicalAttack, _speed, _physicalDefense, _crt, _magicalAttack, _magicalDefense;

    /// <summary>A rate in whole hundredths.</summary>
    protected static int Percent(double rate) => (int)MathF.Round((float)(rate * 100));
}
