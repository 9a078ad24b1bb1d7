namespace Velto;

/// <summary>Asks whether a limit is to be broken, for this price.</summary>
[Family(Loader = "CharacterLimitBreak", Order = 2)]
public partial class CharacterLimitBreakConfirmPopupViewModel : GenericPopupViewModel
{
    public partial int RequiredGold { get; set; }
    public partial int CurrentGold { get; set; }

    [Bound]
    public partial List<CharacterLimitBreakItemData>? ConsumptionItems { get; set; }
}
