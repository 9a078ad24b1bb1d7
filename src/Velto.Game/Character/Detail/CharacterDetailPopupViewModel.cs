namespace Velto;

/// <summary>One character with its values, skills and the way to its quests.</summary>
[Family(Loader = "Popup", Order = 4)]
public partial class CharacterDetailPopupViewModel : GenericPopupViewModel
{
    public partial IUserCharacterData? UserCharacter { get; set; }
    public partial bool CanLimitBreak { get; set; }
    public partial bool ExistsCharacterQuest { get; set; }
    public partial bool IsUserCharacter { get; set; }
    public partial bool IsLvMaxParameter { get; set; }

    /// <summary>Nobody listens: the popup shows its character by itself.</summary>
    [Command]
    public partial void ExecuteShowCharacter();

    /// <summary>The same for another one.</summary>
    [Command]
    public partial void ExecuteChangeCharacter(string characterId);

    [Command]
    public partial void ExecuteCharaDetailFooterButtonClicked(OutGameContentsType arg);
}
