namespace Velto;

/// <inheritdoc cref="IUserOpenedPresentData"/>
public class UserOpenedPresentData : IUserOpenedPresentData
{
    public IUserOpenedPresentCategoryData? Weapon { get; set; }
    public IUserOpenedPresentCategoryData? Stone { get; set; }
    public IUserOpenedPresentCategoryData? Item { get; set; }
    public IUserOpenedPresentCategoryData? Gold { get; set; }
    public IUserOpenedPresentCategoryData? Stamina { get; set; }
    public IUserOpenedPresentCategoryData? Other { get; set; }

    public override string ToString() =>
        $"[UserOpenedPresentData: Weapon={Weapon}, Stone={Stone}, Item={Item}, Gold={Gold}, Stamina={Stamina}, Other={Other}]";
}
