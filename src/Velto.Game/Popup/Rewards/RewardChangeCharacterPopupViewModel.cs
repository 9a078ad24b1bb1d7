namespace Velto;

/// <summary>A character that takes the place of another one.</summary>
[Family(Loader = "Popup", Order = 10)]
public partial class RewardChangeCharacterPopupViewModel : GenericPopupViewModel
{
    public partial ICharacterData? Before { get; set; }
    public partial ICharacterData? After { get; set; }
}
