#nullable disable

namespace Velto;

/// <summary>An equipped character on trial for a recommended deck.</summary>
public class DeckRecommend
{
    public UserDeckCharacterData character;
    public double baseRating;
    /// <summary>After the attribute that the player asked for.</summary>
    public double rating;
}
