namespace Velto;

/// <inheritdoc cref="IFeaturedCharacterData"/>
public class FeaturedCharacterData : UserCharacterData, IFeaturedCharacterData
{
    public FeaturedCharacterData() { }

    public FeaturedCharacterData(ICharacterData source)
        : base(source) { }

    public FeaturedCharacterData(IUserCharacterData source)
        : base(source) { }
}
