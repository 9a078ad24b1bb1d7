namespace Velto;

/// <summary>A weapon on trial for a recommended deck.</summary>
public class DeckWeaponRecommend
{
    public IUserWeaponData weapon = null!;
    public double rating;
}
