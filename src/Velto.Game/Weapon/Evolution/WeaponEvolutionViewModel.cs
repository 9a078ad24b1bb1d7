/*
 * Shared state of the evolution screen: the controller writes the chosen weapon, its price, its
 * preview and the lists, and the view draws them. The commands go the other way, from the view to
 * the controller. Several properties drive the view by changing, so the plain values they depend
 * on must be written before them.
 */
namespace Velto;

/// <summary>The screen on which a weapon turns into its better form. The three flags are pulses, which the view resets.</summary>
[Family(Loader = "WeaponEvolution", Order = 1)]
public partial class WeaponEvolutionViewModel : ContentViewModel
{
    /// <summary>
    /// Read by the view when it draws a choice, together with CurrentEnd, to colour the price.
    /// </summary>
    public partial int RequiredEnd { get; set; }
    public partial int CurrentEnd { get; set; }
    public partial IUserWeaponData? TargetWeaponData { get; set; }

    /// <summary>The chosen weapon as it would be.</summary>
    public partial IAddParamWeaponData? ExpectedWeaponData { get; set; }

    /// <summary>The result has been read.</summary>
    [Bound]
    public partial bool IsAnimationEnd { get; set; }

    /// <summary>
    /// Raised after the sort key and the lists are in place, since the view redraws from them.
    /// </summary>
    [Bound]
    public partial bool IsSorted { get; set; }
    public partial bool IsEvolutionEnabled { get; set; }

    /// <summary>Starts the show.</summary>
    [Bound]
    public partial CultivationAnimationData? AnimationData { get; set; }
    public partial Sortkey Sortkey { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? AllWeaponTargetCandidates { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? AttackWeaponTargetCandidates { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? DefenceWeaponTargetCandidates { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? AccessoryWeaponTargetCandidates { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? BioWeaponTargetCandidates { get; set; }

    /// <summary>
    /// A change refills the row of items under the chosen weapon.
    /// </summary>
    [Bound]
    public partial List<IUserItemData>? ConsumptionItems { get; set; }

    /// <summary>
    /// Lets the view decide whether to leave, as it ignores the button during the show.
    /// </summary>
    [Bound]
    public partial bool IsBackButtonPressed { get; set; }

    /// <summary>
    /// The view reads the price and preview straight after this returns, so they must be written
    /// before then.
    /// </summary>
    [Command]
    public partial void ExecuteWeaponEvolutionBaseCellSelect(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponEvolutionShowWeaponDetail(IUserWeaponData arg);

    [Command]
    public partial void ExecuteWeaponEvolutionShowSortPopup();

    [Command]
    public partial void ExecuteWeaponEvolutionShowConfirmPopup();

    [Command]
    public partial void ExecuteWeaponEvolutionShowItemDetail(IUserItemData arg);

    [Command]
    public partial void ExecuteWeaponEvolutionBackToMenu();

    [Command]
    public partial void ExecuteWeaponEvolutionAnimationStart();

    [Command]
    public partial void ExecuteWeaponEvolutionAnimationEnd();
}
