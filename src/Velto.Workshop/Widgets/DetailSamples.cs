/*
 * Fills the panels that describe characters, weapons and skills with ready-made data from
 * Examples, one state per [Sample] method. The usual path is to set up the panel with a base
 * object and then refresh it, compare it with another object or turn to a page, so the later call
 * works on a panel that already has content. Empty states are reached in different ways: some
 * panels take null or an empty list, others have an Empty method of their own.
 */
namespace Velto.Workshop;

// The panels that explain characters, weapons and skills.

static class GeneralSkillDescSamples
{
    /// <summary>
    /// Setup fixes the kind of skill first; the name and text then come from the character's own
    /// passive skill.
    /// </summary>
    [Sample]
    static void Learnt(GeneralSkillDesc skill)
    {
        skill.Setup(SkillType.PASSIVE, true);
        skill.RefreshCharacterPassiveSkill(Examples.Character);
    }

    /// <summary>
    /// Uses the same Setup as Learnt but hands over the name and description as plain text, so it
    /// doesn't depend on what Examples.Character has learnt.
    /// </summary>
    [Sample]
    static void Locked(GeneralSkillDesc skill)
    {
        skill.Setup(SkillType.PASSIVE, true);
        skill.Refresh("Sea Legs", "Never loses speed by effects.", true, true);
    }
}

static class CharacterParameterBoxSamples
{
    [Sample]
    static void Compared(CharacterParameterBox box)
    {
        // Examples.Character is read again below for the weaker side. The comparison shows a
        // difference only if each read gives a separate object; with one shared object these
        // changes would reach both sides.
        var stronger = Examples.Character;
        stronger.Param = Examples.Parameters(180);
        stronger.TotalPower = 14210;
        box.Setup(Examples.Character);
        // The improved values go first and the present ones second; Enhancing for weapons below
        // keeps the same order.
        box.RefleshForComparison(stronger, Examples.Character);
    }

    [Sample]
    static void Skills(CharacterParameterBox box)
    {
        box.Setup(Examples.Character);
        box.ShowTargetPage(2);
    }

    /// <summary>
    /// Null stands for no character here, whereas the detail containers further down have an Empty
    /// method for that.
    /// </summary>
    [Sample]
    static void Empty(CharacterParameterBox box) => box.Setup(null);
}

static class WeaponParameterBoxSamples
{
    [Sample]
    static void Enhancing(WeaponParameterBox box)
    {
        box.Setup(Examples.Weapon);
        // Only the parameters and the total power are filled in; the other members of the new
        // object keep their defaults, so the comparison shouldn't be relied on for levels or
        // experience.
        box.RefleshForComparison(new AddParamWeaponData { Param = Examples.Parameters(96), TotalPower = 5410 }, Examples.Weapon);
    }

    [Sample]
    static void Skills(WeaponParameterBox box)
    {
        box.Setup(Examples.Weapon);
        box.ShowTargetPage(2);
    }

    [Sample]
    static void Empty(WeaponParameterBox box) => box.Setup(null);
}

static class CharacterDetailContainerSamples
{
    [Sample]
    static void Full(CharacterDetailContainer details) => details.UpdateData(Examples.Character);

    [Sample]
    static void Empty(CharacterDetailContainer details) => details.Empty();
}

static class WeaponDetailContainerSamples
{
    [Sample]
    static void Full(WeaponDetailContainer details) => details.UpdateData(Examples.WeaponWithAnIdea);

    [Sample]
    static void Empty(WeaponDetailContainer details) => details.Empty();
}

static class DeckTopParameterViewSamples
{
    /// <summary>
    /// The view takes deck data, so the character is wrapped in it first.
    /// </summary>
    [Sample]
    static void Full(DeckTopParameterView view) => view.UpdateData(new UserDeckCharacterData(Examples.Character));
}

static class CharacterParameterContainerSamples
{
    /// <summary>
    /// The plain values are put in before the comparison, which is given two further sets of
    /// parameters, made with 160 and 175.
    /// </summary>
    [Sample]
    static void Fading(CharacterParameterContainer values)
    {
        values.UpdateData(Examples.Character);
        values.RefleshFadeOutForComparison(Examples.Character, Examples.Parameters(160), Examples.Parameters(175));
    }
}

static class WeaponParameterContainerSamples
{
    [Sample]
    static void Full(WeaponParameterContainer values) => values.UpdateData(Examples.Weapon);
}

/// <summary>
/// The three samples number their cells 1, 2 and 3, and each sets the gear number before the skill
/// data, the empty cell included.
/// </summary>
static class ChainSkillCellSamples
{
    [Sample]
    static void Set(ChainSkillCell cell)
    {
        cell.SetGear(1);
        cell.UpdateChainSetGearData(new UserDeckChainSetGearData(Examples.Weapon, Examples.Chains[0]));
    }

    /// <summary>
    /// The cut value is set on the data and not on the cell, so the cell has to work out the
    /// cheaper state from what it is given. Needs at least two entries in Examples.Chains.
    /// </summary>
    [Sample]
    static void Cheaper(ChainSkillCell cell)
    {
        cell.SetGear(2);
        cell.UpdateChainSetGearData(new UserDeckChainSetGearData(Examples.Weapon, Examples.Chains[1]) { SpecialtySkillCutValue = 1 });
    }

    [Sample]
    static void Empty(ChainSkillCell cell)
    {
        cell.SetGear(3);
        cell.UpdateChainSetGearData(null);
    }
}

static class ChargeSkillCellSamples
{
    [Sample]
    static void Set(ChargeSkillCell cell) =>
        cell.UpdateChargeSetGearData(new UserDeckChargeSetGearData(Examples.Weapon, Examples.Charges[0]));

    [Sample]
    static void Cheaper(ChargeSkillCell cell) =>
        cell.UpdateChargeSetGearData(new UserDeckChargeSetGearData(Examples.Weapon, Examples.Charges[1]) { SpecialtySkillCutValue = 4 });

    [Sample]
    static void Empty(ChargeSkillCell cell) => cell.UpdateChargeSetGearData(null);
}

static class ActiveSkillIconListSamples
{
    /// <summary>
    /// Spreads all chains and adds the first charge. That makes three icons as long as
    /// Examples.Chains holds exactly two, so adding a chain there changes this sample.
    /// </summary>
    [Sample]
    static void Three(ActiveSkillIconList list) => list.UpdateData([.. Examples.Chains, Examples.Charges[0]]);
}

static class ActiveSkillListSamples
{
    [Sample]
    static void Two(ActiveSkillList list)
    {
        list.Object.Size = new(920, 84);
        list.UpdateData([Examples.Chains[0], Examples.Charges[0]], null);
    }

    /// <summary>
    /// Passes an empty list, not null, and a smaller size than in Two.
    /// </summary>
    [Sample]
    static void Empty(ActiveSkillList list)
    {
        list.Object.Size = new(440, 50);
        list.UpdateData([], null);
    }
}

/// <summary>
/// Setup settles the icon sizes, Show opens the popup and the data comes last. The 4 matches the
/// cut value used for the same skill, Charges[1], in ChargeSkillCellSamples.
/// </summary>
static class ActiveSkillDescriptionPopupSamples
{
    [Sample]
    static void Cheaper(ActiveSkillDescriptionPopup popup)
    {
        popup.Setup(ChargeSkillIcon.Size.SIZE_102, ChainSkillIcon.Size.SIZE_108);
        popup.Show();
        popup.UpdateData(Examples.Charges[1], 4);
    }
}

static class SkillDetailMiniPopupViewSamples
{
    [Sample]
    static void Speciality(SkillDetailMiniPopupView popup) => popup.UpdataData(Examples.Chains[0], true);
}

static class ItemSelectMiniPopupSamples
{
    /// <summary>
    /// The weapon is described only by level and experience, 3 of 80 and 100 of 1000; its
    /// parameters keep their defaults.
    /// </summary>
    [Sample]
    static void Tonic(ItemSelectMiniPopup popup) =>
        popup.Show(
            Examples.Tonic,
            new AddParamWeaponData
            {
                Level = 3,
                MaxLevel = 80,
                TotalExp = 100,
                MaxTotalExp = 1000,
            },
            null
        );
}

static class LiberatableCheckPopupSamples
{
    [Sample]
    static void Open(LiberatableCheckPopup popup)
    {
        popup.Setup();
        popup.Show();
    }
}

static class RewardGetPopupSamples
{
    [Sample]
    static void Item(RewardGetPopup popup) => popup.Setup(Prizes.Tonics(1));
}
