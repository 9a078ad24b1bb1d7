namespace Velto;

/// <summary>An equipped character on trial for a recommended deck.</summary>
public class DeckRecommend
{
    public UserDeckCharacterData character = null!;
    public double baseRating;

    /// <summary>After the attribute that the player asked for.</summary>
    public double rating;
}
