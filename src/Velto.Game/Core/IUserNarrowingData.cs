namespace Velto;

/// <summary>What lists of weapons and characters are narrowed by.</summary>
public interface IUserNarrowingData
{
    Rarity Rarity { get; }
    Attribute Attribute { get; }
}
