namespace Velto;

/// <summary>Chooses which presents a list shows.</summary>
[Family(Loader = "Present", Order = 6)]
public partial class PresentRefinePopupViewModel : GenericPopupViewModel
{
    public partial PresentListViewModel? PresentList { get; set; }
    public partial PresentFilter? Filter { get; set; }

    [Command]
    public partial void ExecuteChangeCategoryRefine(PresentCategoryRefineChangeData arg);

    [Command]
    public partial void ExecuteChangeRarityRefine(PresentRarityRefineChangeData arg);

    [Command]
    public partial void ExecuteChangeAttributeRefine(PresentAttributeRefineChangeData arg);

    [Command]
    public partial void ExecuteChangeWeaponPartRefine(PresentWeaponPartRefineChangeData arg);
}
