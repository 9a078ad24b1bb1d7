namespace Velto;

/// <summary>A character on trial for a recommended deck.</summary>
public class DeckCharacterRecommend
{
    public UserCharacterData character = null!;
    public double rating;
}
