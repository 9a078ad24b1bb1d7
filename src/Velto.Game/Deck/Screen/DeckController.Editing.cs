namespace Velto;

public partial class DeckController
{
    protected override void SetupContentData(DeckViewModel viewModel, DeckType arg)
    {
        switch (arg)
        {
            case DeckType.Top:
                viewModel.CurrentCharacter = Work.CurrentEditCharacter;
                this.PublishShowHeaderEvent();
                break;
            case DeckType.CharactorEdit:
                viewModel.DeckCharacterEditDataList = Work.SortCharacterList(null);
                viewModel.CharacterListFilter = Work.CharacterListFilter;
                this.PublishHideHeaderEvent();
                break;
            case DeckType.WeaponEdit or DeckType.ChainSkillEdit or DeckType.ChargeSkillEdit:
                ShowEquipment(viewModel);
                if (viewModel.WeaponPosition == WeaponPosition.ALL)
                    viewModel.WeaponPosition = WeaponPosition.ATTACK;
                viewModel.CharacterListFilter = Work.CharacterListFilter;
                viewModel.WeaponListFilter = Work.WeaponListFilter;
                this.PublishHideHeaderEvent();
                break;
        }
    }

    protected override void SetCurrentSlot(DeckViewModel viewModel, int arg)
    {
        Work.SetDeckCurrentCharacterSlot(viewModel.CurrentSlot);
        viewModel.CurrentCharacter = Work.CurrentEditCharacter;
        if (viewModel.DeckType == DeckType.CharactorEdit)
            viewModel.DeckCharacterEditDataList = Work.SortCharacterList(null);
        else if (viewModel.DeckType != DeckType.Top)
            ShowEquipment(viewModel);
    }

    static void ShowEquipment(DeckViewModel deck)
    {
        ShowSkills(deck);
        deck.DeckEditWeaponCellDataList = Work.SortWeaponList(null);
        deck.CurrentCharacterWeapon = Work.CurrentEditCharacter?.Weapon;
    }

    static void ShowSkills(DeckViewModel deck)
    {
        deck.CurrentCharacter = Work.CurrentEditCharacter;
        if (Work.CurrentEditCharacter is not { } character)
            return;
        var charge = Work.GetChargeSkillTabData(character);
        deck.DeckChargeSkillCellDataList = charge?.ActiveSkillCellList;
        deck.ChargeSkillSetDataList = charge?.CurrentCharacterActiveSkillSet;
        var chain = Work.GetChainSkillTabData(character);
        deck.DeckChainSkillCellDataList = chain?.ActiveSkillCellList;
        deck.ChainSkillSetDataList = chain?.CurrentCharacterActiveSkillSet;
    }

    static void ShowChangedDeck(DeckViewModel deck)
    {
        ShowWorkingDeck(deck);
        if (Work.CurrentDeck is { } changed)
            Work.UpdateCurrentDeckDataOnList(changed);
        deck.DeckDataList = Work.DeckDataList;
    }

    // ---- characters

    protected override void SwitchSlotCharacter(DeckViewModel viewModel, DeckEditCharacterCellData arg)
    {
        if (Work.CurrentDeck is not { } working || arg.Character is not { } character)
            return;
        var slot = viewModel.CurrentSlot;
        if (arg.IsEditingCharacter)
        {
            if (working.CharacterList.Count(static member => member is { CharacterId.Length: > 0 }) == 1)
                ShowCaution("PARTY_POPUP_BODY_ONE_UNIT_REQUIRED");
            else
                ShowCaution("PARTY_POPUP_BODY_ALREADY_SET_CHARACTER", () => Change(() => working.UninstallCharacter(slot, true)));
        }
        else if (arg.IsInstalled)
        {
            var other = Array.FindIndex(working.CharacterList, member => member?.CharacterId == character.CharacterId);
            if (other >= 0)
                Change(() => working.SwapCharacterPosition(slot, other));
        }
        else if (Work.GetSameCharacterGroupSlotIndex(character) is { } twin && twin != Work.CurrentSlot)
            ShowCaution("PARTY_POPUP_BODY_ALREADY_SET_CHARACTER_GROUP");
        else
            Change(() => working.InstallCharacter(slot, character));

        void Change(Action change)
        {
            change();
            ShowChangedDeck(viewModel);
            viewModel.DeckCharacterEditDataList = Work.SortCharacterList(null);
            viewModel.LeaderSlot = working.LeaderSlot;
            viewModel.IsRefreshCharacterAll = true;
        }
    }

    // ---- weapons and skills

    protected override void SwitchSlotWeapon(DeckViewModel viewModel, DeckEditWeaponCellData arg)
    {
        if (
            Work.CurrentDeck is not { } working
            || arg.Weapon is not { } weapon
            || viewModel.CurrentCharacter is not { CharacterId.Length: > 0 }
        )
            return;
        if (arg.IsInstalled)
        {
            working.UninstallWeapon(viewModel.CurrentSlot, weapon);
            RefreshWeapons(viewModel);
        }
        else if (arg.InstallCharacter is not null)
            ShowCaution("PARTY_POPUP_BODY_ALREADY_USED_WEAPON", Install);
        else
            Install();

        void Install()
        {
            working.InstallWeapon(viewModel.CurrentSlot, weapon);
            RefreshWeapons(viewModel);
        }
    }

    void RefreshWeapons(DeckViewModel deck)
    {
        RefreshVMCurrentCharacterWeaponData();
        deck.IsRefreshRecommendWeapon = true;
    }

    public void RefreshVMCurrentCharacterWeaponData()
    {
        if (Deck is not { } deck)
            return;
        ShowChangedDeck(deck);
        ShowEquipment(deck);
    }

    protected override void UpdateCurrentCharacterSkill(DeckViewModel viewModel)
    {
        Work.CurrentDeck?.UpdateTargetSlotCharacter(viewModel.CurrentSlot, viewModel.CurrentCharacter);
        ShowSkills(viewModel);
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
                deck.DeckCharacterEditDataList = Work.SortCharacterList(filter);
                deck.CharacterListFilter = Work.CharacterListFilter;
                deck.IsRefreshCharacterList = true;
            }
        );

    void ShowWeaponSortPopup(DeckViewModel deck) =>
        this.ShowWeaponSortPopup(
            WeaponSortContentType.PARTY_EDIT,
            deck.WeaponListFilter,
            filter =>
            {
                deck.DeckEditWeaponCellDataList = Work.SortWeaponList(filter);
                deck.WeaponListFilter = Work.WeaponListFilter;
                deck.IsRefreshWeaponList = true;
            }
        );
}
