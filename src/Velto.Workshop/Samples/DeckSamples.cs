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
        top.BindInit(new SampleDeck(DeckType.Top));
        top.Run(Open());

        async Routine Open()
        {
            await top.OnLoadContentViewInit();
            await top.OnStartContentViewInit();
        }
    }
}

static class DeckEditViewSamples
{
    [Sample]
    static void Characters(DeckEditView view) => Open(view, DeckType.CharactorEdit);

    [Sample]
    static void Weapons(DeckEditView view) => Open(view, DeckType.WeaponEdit);

    [Sample]
    static void Skills(DeckEditView view) => Open(view, DeckType.ChargeSkillEdit);

    static void Open(DeckEditView view, DeckType page)
    {
        view.BindInit(new SampleDeck(page));
        view.Run(view.OnStartContentViewInit(0));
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
