namespace Velto;

/// <inheritdoc cref="IFeaturedWeaponData"/>
public class FeaturedWeaponData : UserWeaponData, IFeaturedWeaponData
{
    public FeaturedWeaponData() { }

    public FeaturedWeaponData(IWeaponData source)
        : base(source) { }

    public FeaturedWeaponData(IUserWeaponData source)
        : base(source) { }
}
