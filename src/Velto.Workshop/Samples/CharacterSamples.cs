using Attribute = Velto.Attribute;

namespace Velto.Workshop;

static class Growing
{
    public static List<Attribute> SomeAttributes => [Attribute.FIRE, Attribute.WATER, Attribute.DARK];

    public static List<CharacterLimitBreakItemData> Slips => [new(Examples.ItemOf("item-claim-slip"), 9)];

    public static UserCharacterData Person(int limitBreak)
    {
        var person = Examples.Character;
        person.SkeletonType = "human";
        person.LimitBreak = limitBreak;
        person.MaxLevel = 60 + 10 * limitBreak;
        return person;
    }
}

static class CharacterDetailPopupSamples
{
    [Sample]
    static void Own(CharacterDetailPopupViewModel popup)
    {
        popup.IsUserCharacter = popup.CanLimitBreak = true;
        Show(popup);
    }

    [Sample]
    static void AtItsHighest(CharacterDetailPopupViewModel popup)
    {
        popup.IsLvMaxParameter = true;
        Show(popup);
    }

    static void Show(CharacterDetailPopupViewModel popup)
    {
        popup.UserCharacter = Growing.Person(2);
        popup.PopupData = new GenericPopupData();
    }
}

static class CharacterCommonSortPopupSamples
{
    [Sample]
    static void Narrowed(CharacterCommonSortPopupViewModel popup)
    {
        popup.Filter = new() { Attributes = Growing.SomeAttributes, Skills = [SkillCategory.BUFF] };
        popup.PopupData = new GenericPopupData();
    }
}

static class WeaponSortPopupSamples
{
    [Sample]
    static void Narrowed(WeaponSortPopupViewModel popup)
    {
        popup.Filter = new() { Attributes = Growing.SomeAttributes, SortKey = Sortkey.RARITY };
        popup.PopupData = new GenericPopupData();
    }
}

static class CharacterLimitBreakConfirmPopupSamples
{
    [Sample]
    static void ThirdStep(CharacterLimitBreakConfirmPopupViewModel popup)
    {
        popup.ConsumptionItems = Growing.Slips;
        popup.RequiredGold = 16_000;
        popup.CurrentGold = 54_300;
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.CONFIRM_OK };
    }
}

static class CharacterLimitBreakResultPopupSamples
{
    [Sample]
    static void ThirdStar(CharacterLimitBreakResultPopupViewModel popup)
    {
        popup.BeforeApiCharacterData = Growing.Person(2);
        popup.AfterApiCharacterData = Growing.Person(3);
        popup.PopupData = new GenericPopupData { ButtonType = PopupFooterButtonType.OK };
    }
}

static class CharacterInformationViewSamples
{
    [Sample]
    static void ThirdStep(CharacterInformationView view) =>
        view.UpdateDataForComparison(new CharacterLimitBreakExpectedData(Growing.Person(2), 3, 90), new(Growing.Person(2), true));
}

static class LogoAnimationSamples
{
    [Sample]
    static void LimitBreak(LogoAnimation logo) => logo.ShowAnimation(Sprite.Named("logo_limit_break"), null, null);

    [Sample]
    static void GreatSuccess(LogoAnimation logo) => logo.ShowAnimation(Sprite.Named("logo_great_success"), null, null);
}

static class WeaponLiberateResultAnimationSamples
{
    [Sample]
    static void Free(WeaponLiberateResultAnimation show) => show.ShowAnimation(null);
}
