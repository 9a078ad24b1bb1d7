/*
 * Carries the sort popup's filter and the screen it was opened from, and declares the commands
 * through which the view reaches the controller.
 */
namespace Velto;

/// <summary>Chooses which characters a list shows, and in which order.</summary>
[Family(Loader = "Popup", Order = 11)]
public partial class CharacterCommonSortPopupViewModel : GenericPopupViewModel
{
    /// <summary>
    /// May be null: the controller then starts without ticks and makes a filter on confirming.
    /// </summary>
    public partial CharacterCommonFilter? Filter { get; set; }
    public partial CharacterCommonSortContentType FromContentType { get; set; }

    [Command]
    public partial void ExecuteReloadCharacterCommonSortFilter();

    [Command]
    public partial void ExecuteChangeCharacterCommonAttributeRefine(CharacterAttributeRefineData arg);

    [Command]
    public partial void ExecuteChangeCharacterCommonSkillRefine(CharacterSkillRefineData arg);

    [Command]
    public partial void ExecuteCharacterCommonSort(CharacterCommonFilter arg);
}
