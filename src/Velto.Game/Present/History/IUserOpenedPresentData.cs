namespace Velto;

/// <summary>What opening presents gave, by kind.</summary>
public interface IUserOpenedPresentData
{
    IUserOpenedPresentCategoryData? Weapon { get; }
    IUserOpenedPresentCategoryData? Stone { get; }
    IUserOpenedPresentCategoryData? Item { get; }
    IUserOpenedPresentCategoryData? Gold { get; }
    IUserOpenedPresentCategoryData? Stamina { get; }
    IUserOpenedPresentCategoryData? Other { get; }
}
