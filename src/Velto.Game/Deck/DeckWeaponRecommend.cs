#nullable disable

namespace Velto;

/// <summary>A weapon on trial for a recommended deck.</summary>
public class DeckWeaponRecommend
{
    public IUserWeaponData weapon;
    public double rating;
}
