namespace Velto;

public partial class DeckController
{
    protected override void SetupContentData(DeckViewModel viewModel, DeckType arg)
    {
        if (arg == DeckType.Top)
            this.PublishShowHeaderEvent();
        else
            this.PublishHideHeaderEvent();
        if (IsEquipment(arg) && viewModel.WeaponPosition == WeaponPosition.ALL)
            viewModel.WeaponPosition = WeaponPosition.ATTACK;
        Show(viewModel, arg);
    }

    protected override void SetCurrentSlot(DeckViewModel viewModel, int arg)
    {
        Work.SetDeckCurrentCharacterSlot(arg);
        Show(viewModel, viewModel.DeckType);
    }

    /// <summary>The Work holds the party and all choices; a page shows copies. Whatever changes the Work ends with this.</summary>
    static void Show(DeckViewModel deck, DeckType page)
    {
        deck.DeckDataList = Work.DeckDataList;
        deck.CurrentDeckIndex = Work.DeckIndex;
        deck.CurrentSlot = Work.CurrentSlot;
        deck.UserDeckData = Work.CurrentDeck;
        deck.LeaderSlot = Work.CurrentDeck?.LeaderSlot ?? 0;
        deck.CurrentCharacter = Work.CurrentEditCharacter;
        deck.CharacterListFilter = Work.CharacterListFilter;
        deck.WeaponListFilter = Work.WeaponListFilter;
        if (page == DeckType.CharactorEdit)
            deck.DeckCharacterEditDataList = Work.SortCharacterList(null);
        else if (IsEquipment(page))
            ShowEquipment(deck);
    }

    static bool IsEquipment(DeckType page) => page is DeckType.WeaponEdit or DeckType.ChainSkillEdit or DeckType.ChargeSkillEdit;

    static void ShowEquipment(DeckViewModel deck)
    {
        deck.DeckEditWeaponCellDataList = Work.SortWeaponList(null);
        if (Work.CurrentEditCharacter is not { } character)
            return;
        deck.CurrentCharacterWeapon = character.Weapon;
        var charge = Work.GetChargeSkillTabData(character);
        deck.DeckChargeSkillCellDataList = charge?.ActiveSkillCellList;
        deck.ChargeSkillSetDataList = charge?.CurrentCharacterActiveSkillSet;
        var chain = Work.GetChainSkillTabData(character);
        deck.DeckChainSkillCellDataList = chain?.ActiveSkillCellList;
        deck.ChainSkillSetDataList = chain?.CurrentCharacterActiveSkillSet;
    }

    // ---- characters

    protected override void SwitchSlotCharacter(DeckViewModel viewModel, DeckEditCharacterCellData arg)
    {
        if (Work.CurrentDeck is not { } shown || arg.Character is not { } character)
            return;
        var slot = Work.CurrentSlot;
        if (arg.IsEditingCharacter)
        {
            if (shown.CharacterList.Count(static member => member is { CharacterId.Length: > 0 }) == 1)
                ShowCaution("PARTY_POPUP_BODY_ONE_UNIT_REQUIRED");
            else
                ShowCaution("PARTY_POPUP_BODY_ALREADY_SET_CHARACTER", () => Change(party => party.UninstallCharacter(slot, true)));
        }
        else if (arg.IsInstalled)
        {
            var other = Array.FindIndex(shown.CharacterList, member => member?.CharacterId == character.CharacterId);
            if (other >= 0)
                Change(party => party.SwapCharacterPosition(slot, other));
        }
        else if (Work.GetSameCharacterGroupSlotIndex(character) is { } twin && twin != Work.CurrentSlot)
            ShowCaution("PARTY_POPUP_BODY_ALREADY_SET_CHARACTER_GROUP");
        else
            Change(party => party.InstallCharacter(slot, character));

        void Change(Action<IUserDeckEditData> change)
        {
            change(Work.CurrentDeck!);
            Show(viewModel, DeckType.CharactorEdit);
            viewModel.IsRefreshCharacterAll = true;
        }
    }

    // ---- weapons and skills

    protected override void SwitchSlotWeapon(DeckViewModel viewModel, DeckEditWeaponCellData arg)
    {
        if (arg.Weapon is not { } weapon)
            return;
        if (Work.CurrentEditCharacter is not { CharacterId.Length: > 0 })
            ShowCaution("PARTY_WEAPON_EDIT_NOBODY");
        else if (arg.IsInstalled)
        {
            Work.CurrentDeck!.UninstallWeapon(Work.CurrentSlot, weapon);
            ShowWeapons(viewModel);
        }
        else if (arg.InstallCharacter is not null)
            ShowCaution("PARTY_POPUP_BODY_ALREADY_USED_WEAPON", Install);
        else
            Install();

        void Install()
        {
            Work.CurrentDeck!.InstallWeapon(Work.CurrentSlot, weapon);
            ShowWeapons(viewModel);
        }
    }

    void ShowWeapons(DeckViewModel deck)
    {
        RefreshVMCurrentCharacterWeaponData();
        deck.IsRefreshRecommendWeapon = true;
    }

    public void RefreshVMCurrentCharacterWeaponData()
    {
        if (Deck is { } deck)
            Show(deck, DeckType.WeaponEdit);
    }

    protected override void UpdateCurrentCharacterSkill(DeckViewModel viewModel, DeckSkillChoice arg)
    {
        Work.PickSkill(arg.Skill, arg.Place);
        Show(viewModel, viewModel.DeckType);
        viewModel.IsRefreshCurrentSkill = true;
    }

    // ---- the order of the lists

    protected override void ShowSortPopup(DeckViewModel viewModel)
    {
        if (viewModel.DeckType == DeckType.CharactorEdit)
            ShowCharacterSortPopup(viewModel);
        else if (viewModel.DeckType == DeckType.WeaponEdit)
            ShowWeaponSortPopup(viewModel);
    }

    void ShowCharacterSortPopup(DeckViewModel deck) =>
        this.ShowCharacterSortPopup(
            deck.CharacterListFilter,
            filter =>
            {
                Work.SortCharacterList(filter);
                Show(deck, DeckType.CharactorEdit);
                deck.IsRefreshCharacterList = true;
            }
        );

    void ShowWeaponSortPopup(DeckViewModel deck) =>
        this.ShowWeaponSortPopup(
            WeaponSortContentType.PARTY_EDIT,
            deck.WeaponListFilter,
            filter =>
            {
                Work.SortWeaponList(filter);
                Show(deck, DeckType.WeaponEdit);
                deck.IsRefreshWeaponList = true;
            }
        );
}
