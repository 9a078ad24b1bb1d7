namespace Velto;

/// <summary>What a weighted choice carries: how likely it is, and what it stands for.</summary>
public enum RandomChoiceKey
{
    PROBABILITY,
    VALUE,
}
