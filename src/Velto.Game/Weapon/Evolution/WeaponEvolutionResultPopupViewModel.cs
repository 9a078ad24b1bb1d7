/*
 * Carries the weapon before and after its evolution from the controller to the popup's view, which
 * needs both.
 */
namespace Velto;

/// <summary>Tells what a weapon has become.</summary>
[Family(Loader = "WeaponEvolution", Order = 3)]
public partial class WeaponEvolutionResultPopupViewModel : GenericPopupViewModel
{
    public partial IUserWeaponData? BeforeApiWeaponData { get; set; }
    public partial IUserWeaponData? AfterApiWeaponData { get; set; }
}
