namespace Velto;

/// <summary>How many fighters an effect reaches.</summary>
public enum EffectRange
{
    ONE,
    ONE_DECK,
    ONE_PARTY,
    DECK,
    PARTY,
    ALL,
}
