namespace Velto;

/// <summary>What follows from a character's other values.</summary>
public interface ICharacterOptionalData
{
    int MaxLimitBreak { get; }
}
