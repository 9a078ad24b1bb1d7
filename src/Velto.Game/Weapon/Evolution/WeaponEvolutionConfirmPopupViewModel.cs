namespace Velto;

/// <summary>Asks whether a weapon is to evolve, for this price.</summary>
[Family(Loader = "WeaponEvolution", Order = 2)]
public partial class WeaponEvolutionConfirmPopupViewModel : GenericPopupViewModel
{
    public partial int RequiredEnd { get; set; }
    public partial int CurrentEnd { get; set; }
    public partial List<IUserItemData>? MaterialItems { get; set; }
}
