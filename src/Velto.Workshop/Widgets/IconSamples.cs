/*
 * Shows icons and badges, often one widget in a whole row of variants. For a row, Each takes the
 * widget, a list of values and a callback that applies one value to one icon; single states call
 * the widget directly. Each, Paint and Room, as well as the lists Attributes, Rarities and
 * Categories, come from the static using of Showing, so a change there reaches many samples here.
 */
using static Velto.Workshop.Showing;
using Attribute = Velto.Attribute;

namespace Velto.Workshop;

// Icons, badges and the marks that move to catch the eye.

static class AttributeIconSamples
{
    /// <summary>
    /// The lambda is static and so can't capture icon; it has to work on the instance it is handed,
    /// which keeps one value from being applied to the wrong icon.
    /// </summary>
    [Sample]
    static void All(AttributeIcon icon) => Each(icon, Attributes, static (each, attribute) => each.UpdateIcon(attribute));

    [Sample]
    static void Sizes(AttributeIcon icon) =>
        Each(
            icon,
            Enum.GetValues<AttributeIcon.Size>(),
            static (each, size) =>
            {
                // The attribute is the same for all of them, so size is the only thing that
                // differs along the row.
                each.UpdateIcon(Attribute.WATER);
                each.SetSize(size);
            }
        );
}

static class AttributeSpriteSetterSamples
{
    [Sample]
    static void Dark(AttributeSpriteSetter icon) => icon.UpdateAttribute(Attribute.DARK);
}

static class RarityIconSamples
{
    [Sample]
    static void All(RarityIcon icon) => Each(icon, Rarities, static (each, rarity) => each.UpdateIcon(rarity));
}

static class NoFrameRarityIconSamples
{
    [Sample]
    static void All(NoFrameRarityIcon icon) => Each(icon, Rarities, static (each, rarity) => each.UpdateIcon(rarity));
}

static class UseCategoryIconSamples
{
    /// <summary>
    /// The item types are listed by hand, so a new ItemType appears here only once it is added to
    /// this list.
    /// </summary>
    [Sample]
    static void All(UseCategoryIcon icon) =>
        Each(
            icon,
            [
                ItemType.ENHANCE,
                ItemType.EVOLVE,
                ItemType.LIMITBREAK,
                ItemType.EXCHANGE,
                ItemType.KEY,
                ItemType.FRAGMENT,
                ItemType.EVENT_GACHA_EXCHANGE,
            ],
            static (each, type) => each.UpdateIcon(type)
        );
}

static class WeaponCategoryIconSamples
{
    /// <summary>
    /// Takes the categories from the enum, so a new one joins by itself. Except removes NONE, and
    /// being a set operation it would also drop members that share a value.
    /// </summary>
    [Sample]
    static void All(WeaponCategoryIcon icon) =>
        Each(
            icon,
            [.. Enum.GetValues<WeaponCategory>().Except([WeaponCategory.NONE])],
            static (each, category) => each.UpdateIcon(category),
            gap: 10
        );
}

static class SpecialityIconSamples
{
    /// <summary>
    /// NONE is added at the end on purpose, since this icon is also asked to show the lack of a
    /// speciality.
    /// </summary>
    [Sample]
    static void All(SpecialityIcon icon) =>
        Each(icon, [.. Categories, SkillCategory.NONE], static (each, category) => each.UpdateIcon(category));
}

static class SkillCategorllySpriteSetterSamples
{
    [Sample]
    static void Buff(SkillCategorllySpriteSetter icon) => icon.UpdateCategory(SkillCategory.BUFF);
}

static class SpecialityIconLabelSamples
{
    [Sample]
    static void Magic(SpecialityIconLabel icon) => icon.UpdateIcon(SkillCategory.MAGIC_ATTACK);

    [Sample]
    static void None(SpecialityIconLabel icon) => icon.UpdateIcon(SkillCategory.NONE);
}

/// <summary>
/// Zip pairs attributes and categories by position and stops at the shorter list: six of one and
/// four of the other would give four icons. So this isn't every combination, and the order of both
/// lists decides which pairs are seen.
/// </summary>
static class ChainSkillIconSamples
{
    [Sample]
    static void All(ChainSkillIcon icon) =>
        Each(icon, [.. Attributes.Zip(Categories)], static (each, skill) => each.UpdateIcon(skill.First, skill.Second));
}

static class ChargeSkillIconSamples
{
    [Sample]
    static void All(ChargeSkillIcon icon) =>
        Each(icon, [.. Attributes.Zip(Categories)], static (each, skill) => each.UpdateIcon(skill.First, skill.Second), gap: 18);
}

static class LockIconSamples
{
    [Sample]
    static void Locked(LockIcon icon) => icon.UpdateData(true);

    [Sample]
    static void Open(LockIcon icon) => icon.UpdateData(false);

    /// <summary>
    /// The lock is closed first and its switch disabled afterwards, so the disabled state is seen
    /// on a locked icon.
    /// </summary>
    [Sample]
    static void Waiting(LockIcon icon)
    {
        icon.UpdateData(true);
        icon.DisableSwitch();
    }
}

static class NotiCircleSamples
{
    /// <summary>
    /// One, two and three digits at the same badge size, to show how the badge copes with longer
    /// numbers.
    /// </summary>
    [Sample]
    static void Counts(NotiCircle badge) =>
        Each(badge, [3, 12, 150], static (each, number) => each.SetNotiNumber(number, NotiCircle.NotiSize.SIZE_60), gap: 24);

    /// <summary>
    /// Goes through the text call with a fixed "!", so only the size changes from one badge to the
    /// next.
    /// </summary>
    [Sample]
    static void Sizes(NotiCircle badge) =>
        Each(badge, Enum.GetValues<NotiCircle.NotiSize>(), static (each, size) => each.SetNotiText("!", size), gap: 4);

    [Sample]
    static void Word(NotiCircle badge) => badge.SetNotiText("UP", NotiCircle.NotiSize.SIZE_60);
}

static class TappableIconSamples
{
    [Sample]
    static void Plain(TappableIcon icon) => Room(icon, 60, 50);
}

static class VeltoDotsSamples
{
    /// <summary>
    /// The number of dots has to be known before one of them can be chosen, so Setup comes first.
    /// </summary>
    [Sample]
    static void SecondOfFive(VeltoDots dots)
    {
        dots.Setup(5);
        dots.SwitchDot(2);
    }
}

static class CharacterAttributesSamples
{
    [Sample]
    static void Full(CharacterAttributes marks) => marks.UpdateData(Examples.Character);
}

static class WeaponAttributesSamples
{
    [Sample]
    static void Full(WeaponAttributes marks) => marks.UpdateData(Examples.WeaponOf(Rarity.SR));
}

/// <summary>
/// The marks below get only a picture by name with a width and height. Nothing here starts a
/// movement, so any motion has to come from the widget itself.
/// </summary>
static class NewAttentionSamples
{
    [Sample]
    static void Pulsing(NewAttention mark) => Paint(mark, "text_new", 89, 40);
}

static class PredictiveAttentionSamples
{
    [Sample]
    static void Pulsing(PredictiveAttention mark) => Paint(mark, "degree_on", 46, 46);
}

static class BlinkAttentionSamples
{
    /// <summary>
    /// The one mark here that also chooses a motion type; it does so after the picture is in place.
    /// </summary>
    [Sample]
    static void Medium(BlinkAttention mark)
    {
        Paint(mark, "text_event", 127, 40);
        mark.UIMotionType = UIMotionType.MEDIUM;
    }
}

static class MiniBalloonAttentionSamples
{
    [Sample]
    static void Bouncing(MiniBalloonAttention mark) => Paint(mark, "text_clear", 127, 40);
}
