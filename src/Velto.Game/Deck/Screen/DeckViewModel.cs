namespace Velto;

/// <summary>The player's decks and the one that he is changing. All records are working copies; the flags are pulses that are never reset.</summary>
[Family(Loader = "Deck", Order = 1)]
public partial class DeckViewModel : ContentViewModel
{
    [Bound]
    public partial DeckType DeckType { get; set; }

    [Bound]
    public partial int CurrentDeckIndex { get; set; }
    public partial List<IUserDeckData>? DeckDataList { get; set; }

    [Bound]
    public partial int CurrentSlot { get; set; }

    [Bound]
    public partial int LeaderSlot { get; set; }
    public partial IUserDeckData? UserDeckData { get; set; }

    [Bound]
    public partial IUserDeckCharacterEditData? CurrentCharacter { get; set; }

    [Bound]
    public partial List<DeckEditCharacterCellData>? DeckCharacterEditDataList { get; set; }

    [Bound]
    public partial WeaponPosition WeaponPosition { get; set; }

    [Bound]
    public partial List<DeckEditWeaponCellData>? DeckEditWeaponCellDataList { get; set; }

    [Bound]
    public partial IUserDeckCharacterWeaponData? CurrentCharacterWeapon { get; set; }

    [Bound]
    public partial List<DeckEditActiveSkillCellData>? DeckChainSkillCellDataList { get; set; }

    [Bound]
    public partial List<IUserDeckActiveSkillSetData>? ChainSkillSetDataList { get; set; }

    [Bound]
    public partial int ChainIndex { get; set; }

    [Bound]
    public partial List<DeckEditActiveSkillCellData>? DeckChargeSkillCellDataList { get; set; }

    [Bound]
    public partial List<IUserDeckActiveSkillSetData>? ChargeSkillSetDataList { get; set; }

    [Bound]
    public partial int ChargeIndex { get; set; }

    [Bound]
    public partial bool BackContent { get; set; }

    [Bound]
    public partial bool IsSavedCurrentDeck { get; set; }

    [Bound]
    public partial bool IsRefreshDeckTopCharacter { get; set; }

    [Bound]
    public partial bool IsRefreshRecommendDeckTop { get; set; }

    [Bound]
    public partial bool IsRefreshRecommendWeapon { get; set; }

    [Bound]
    public partial bool IsRefreshWeaponList { get; set; }

    [Bound]
    public partial bool IsRefreshCharacterList { get; set; }

    [Bound]
    public partial bool IsRefreshCharacterAll { get; set; }

    [Bound]
    public partial bool IsRefreshCurrentSkill { get; set; }
    public partial CharacterCommonFilter? CharacterListFilter { get; set; }
    public partial WeaponFilter? WeaponListFilter { get; set; }

    [Command]
    public partial void ExecuteShowCharacterDetailPopup(IUserCharacterData arg);

    [Command]
    public partial void ExecuteShowWeaponDetailPopup(IUserWeaponData arg);

    [Command]
    public partial void ExecuteSetupContentData(DeckType arg);

    [Command]
    public partial void ExecuteSetCurrentSlot(int arg);

    [Command]
    public partial void ExecuteSetCurrentDeckIndex(int arg);

    [Command]
    public partial void ExecuteSwitchSlotCharacter(DeckEditCharacterCellData arg);

    [Command]
    public partial void ExecuteSwitchSlotWeapon(DeckEditWeaponCellData arg);

    [Command]
    public partial void ExecuteShowRecommendPopup(Dictionary<DeckSettingTarget, bool> arg);

    [Command]
    public partial void ExecuteChangeLeader(int arg);

    [Command]
    public partial void ExecuteCreateBgTexture(Action<Texture> arg);

    [Command]
    public partial void ExecuteUpdateCurrentCharacterSkill(DeckSkillChoice arg);

    [Command]
    public partial void ExecuteSaveCurrentDeck();

    [Command]
    public partial void ExecuteShowSortPopup();

    [Command]
    public partial void ExecuteCopyDeck(int arg);
}
