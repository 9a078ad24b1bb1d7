namespace Velto;

/// <summary>How the elements of attacker and target match, seen from the attacker.</summary>
public enum AttributeEffectResult
{
    NONE,
    WIN,
    LOSE,
}
