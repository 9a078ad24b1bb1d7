namespace Velto;

/// <summary>What a broken limit has brought.</summary>
[Family(Loader = "CharacterLimitBreak", Order = 3)]
public partial class CharacterLimitBreakResultPopupViewModel : GenericPopupViewModel
{
    public partial IUserCharacterData? BeforeApiCharacterData { get; set; }
    public partial IUserCharacterData? AfterApiCharacterData { get; set; }
}
