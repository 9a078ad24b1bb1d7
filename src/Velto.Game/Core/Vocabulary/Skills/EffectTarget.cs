namespace Velto;

/// <summary>Side on which an effect works.</summary>
public enum EffectTarget
{
    NONE,
    SELF,
    OTHER,
}
