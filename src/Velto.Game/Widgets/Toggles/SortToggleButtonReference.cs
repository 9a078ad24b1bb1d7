namespace Velto;

/// <summary>The button of each kind of sorting.</summary>
public sealed class SortToggleButtonReference : DataAsset
{
    public static readonly SortToggleButtonReference Default = new();

    /// <summary>None for a number that is no kind.</summary>
    public Template? ResolveSortButton(SortToggleButtonType type) =>
        type switch
        {
            SortToggleButtonType.ORDER => Template.For<OrderToggleButton>(),
            SortToggleButtonType.PRESENT_CATEGORY => Template.For<PresentRefineCategoryButton>(),
            SortToggleButtonType.FRIEND => Template.For<FriendSortButton>(),
            SortToggleButtonType.WEAPON_OR_CHARA => Template.For<WeaponOrCharaSortToggleButton>(),
            _ => null,
        };
}
