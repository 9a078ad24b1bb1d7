namespace Velto.Workshop;

static class Decks
{
    public static List<IUserDeckActiveSkillSetData> Set(List<IUserWeaponSkillData> skills) =>
        [
            .. skills.Select(
                static (skill, i) => new UserDeckCharacterActiveSkillSetData { Skill = skill, SpecialtySkillCutValue = i == 0 ? 4 : 0 }
            ),
        ];
}

static class DeckTopViewSamples
{
    [Sample]
    static void ThreeAndAnEmptyChair(DeckTopView top)
    {
        top.BindInit(new OneDeck());
        top.Run(Open());

        async Routine Open()
        {
            await top.OnLoadContentViewInit();
            await top.OnStartContentViewInit();
        }
    }

    /// <summary>Can be looked at, and does nothing that would need a player.</summary>
    sealed class OneDeck : IDeckTopDelegate
    {
        readonly UserDeckData _deck = new()
        {
            LeaderCharacterId = Examples.CharacterOf(0).CharacterId,
            CharacterList = [.. Enumerable.Range(0, 3).Select(Member), new UserDeckCharacterData()],
        };
        int _slot;

        static UserDeckCharacterData Member(int number) => new(Examples.CharacterOf(number)) { SkeletonType = "human" };

        public List<IUserDeckData> GetDeckDataList() => [_deck];

        public IUserDeckData GetCurrentDeckData() => _deck;

        public IUserDeckCharacterEditData GetCurrentCharacterData() => new UserDeckCharacterData(_deck.CharacterList[_slot]);

        public int GetCurrentDeckIndex() => 0;

        public int GetCurrentSlot() => _slot;

        public void SetCurrentSlot(int slotIndex) => _slot = slotIndex;

        public void SetCurrentDeckIndex(int deckIndex) { }

        public void ChangeLeader(int index) { }

        public void CopyDeck(int deckIndex) { }

        public void OnSlideContent(DeckType nextDeckType, bool leftMove, Action? afterAction) { }

        public void ShowDetailPopup(IUserCharacterData? characterData) { }

        public void ShowDetailPopup(IUserWeaponData weaponData) { }

        public void ShowRecommendPopup(int deckIndex) { }
    }
}

static class DeckRecommendPopupSamples
{
    [Sample]
    static void Party(DeckRecommendPopupViewModel popup) =>
        Ask(popup, DeckSettingTarget.CHARACTER, DeckSettingTarget.WEAPON, DeckSettingTarget.SKILL_SET);

    [Sample]
    static void Weapons(DeckRecommendPopupViewModel popup) => Ask(popup, DeckSettingTarget.WEAPON, DeckSettingTarget.SKILL_SET);

    static void Ask(DeckRecommendPopupViewModel popup, params DeckSettingTarget[] targets)
    {
        popup.TargetDic = targets.ToDictionary(static target => target, static _ => true);
        popup.PopupData = new GenericPopupData();
    }
}

static class DeckWeaponSlotsSamples
{
    [Sample]
    static void Three(DeckWeaponSlots slots)
    {
        slots.Setup(4, null);
        slots.UpdateData([.. Examples.Weapons(3)]);
        slots.UpdateCurrentSlot(1);
    }
}

static class DeckChargeSkillSlotsSamples
{
    [Sample]
    static void Some(DeckChargeSkillSlots slots)
    {
        slots.Setup(4, null);
        slots.UpdateData(Decks.Set(Examples.Charges));
        slots.UpdateCurrentSlot(0);
    }
}

static class DeckWeaponPositionSkillSlotSamples
{
    [Sample]
    static void OneSet(DeckWeaponPositionSkillSlot panel)
    {
        panel.Setup(activeSkillIconCellDelegate: null, 0);
        panel.UpdateData([
            .. Examples.Charges.Select(static (skill, i) => new DeckEditActiveSkillCellData { Skill = skill, IsInstalled = i == 0 }),
        ]);
    }
}
