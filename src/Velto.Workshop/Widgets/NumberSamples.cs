/*
 * Shows levels, gauges, captioned numbers and before-and-after values with figures chosen by hand
 * or taken from Examples. A widget that compares is usually given its present value first and the
 * changed one afterwards, and animations are started once the figures are in. The two Fill helpers
 * give their rows one common size and set the caption before the number, so their samples differ
 * only in label, type and value.
 */
using Attribute = Velto.Attribute;

namespace Velto.Workshop;

// Levels, gauges, values with a caption, and values before and after a change.

static class LevelContainerSamples
{
    [Sample]
    static void Character(LevelContainer level) => level.UpdateData(Examples.Character);

    /// <summary>
    /// The first two numbers are equal and the next two are 0: a level that has met its limit, with
    /// no experience left to count.
    /// </summary>
    [Sample]
    static void AtTheLimit(LevelContainer level) => level.UpdateView(80, 80, 0, 0, 4, 1);

    [Sample]
    static void Empty(LevelContainer level) => level.Empty();
}

static class LevelContainerForCharacterSamples
{
    /// <summary>
    /// The character's present state is put in first. Both sides of the comparison are then built
    /// from the same character, one with explicit figures and one with a flag.
    /// </summary>
    [Sample]
    static void Break(LevelContainerForCharacter level)
    {
        level.UpdateData(Examples.Character);
        level.UpdateDataForComparison(new(Examples.Character, 3, 70), new(Examples.Character, true));
    }
}

static class LevelContainerForWeaponCultivationSamples
{
    [Sample]
    static void Exp(LevelContainerForWeaponCultivation level)
    {
        level.UpdateData(Examples.Weapon);
        level.UpdateForWeaponEnhance(false, 80, 64, 800, 620, 3, 300, 0);
    }

    /// <summary>
    /// Unlike Exp, this passes true as its first argument and gives all its figures in one call,
    /// without UpdateData before it.
    /// </summary>
    [Sample]
    static void LevelUp(LevelContainerForWeaponCultivation level) => level.UpdateForWeaponEnhance(true, 80, 66, 900, 320, 3, 1650, 0);

    [Sample]
    static void LimitBreak(LevelContainerForWeaponCultivation level) => level.UpdateForWeaponLimitBreak(70, 80, 64, 800, 320, 3, 4);
}

static class DeckLevelContainerSamples
{
    [Sample]
    static void Empty(DeckLevelContainer level) => level.Empty();
}

static class ExperienceGaugeSamples
{
    /// <summary>
    /// Both values are fractions of the whole gauge, so the gain on show is 0.75 - 0.4 = 0.35 of
    /// its length.
    /// </summary>
    [Sample]
    static void Gaining(ExperienceGauge gauge)
    {
        gauge.CurrentProgress = 0.4f;
        gauge.ExpectProgress = 0.75f;
    }

    [Sample]
    static void Full(ExperienceGauge gauge) => gauge.CurrentProgress = 1;

    [Sample]
    static void Begun(ExperienceGauge gauge) => gauge.CurrentProgress = 0.04f;
}

static class LoadingGaugeSamples
{
    [Sample]
    static void Loading(LoadingGauge gauge) => gauge.UpdateGauge(0.625f);
}

static class TotalPowerLabelSamples
{
    [Sample]
    static void Counting(TotalPowerLabel label) => label.UpdateValue(48260);

    /// <summary>
    /// Uses the overload that takes text, because there is no number to show.
    /// </summary>
    [Sample]
    static void Unknown(TotalPowerLabel label) => label.UpdateValue("-");
}

static class ParameterTextSamples
{
    /// <summary>
    /// Number holds the old value, and the call takes the new value before the old: 4820 against
    /// 4700 is a gain of 120.
    /// </summary>
    [Sample]
    static void Gain(ParameterText value)
    {
        value.Number = 4700;
        value.SetAddParamString(4820, 4700);
    }

    /// <summary>
    /// The same figures the other way round, a loss of 120, sent through the fading call. Swapping
    /// the arguments would turn the loss into a gain.
    /// </summary>
    [Sample]
    static void Loss(ParameterText value)
    {
        value.Number = 4820;
        value.SetAddParamStringFadeOut(4700, 4820);
    }

    [Sample]
    static void Empty(ParameterText value) => value.Text = "-";
}

static class LabeledNumberSamples
{
    [Sample]
    static void Gold(LabeledNumber number) => Fill(number, "Gold", LabelType.GOLD, 128640);

    /// <summary>
    /// The colour is set after Fill, on top of the finished row.
    /// </summary>
    [Sample]
    static void TooFew(LabeledNumber number)
    {
        Fill(number, "Stones", LabelType.STONE, 40);
        number.SetNumTextColor(VeltoConfig.CAUTION_RED_TEXT_COLOR);
    }

    [Sample]
    static void Picture(LabeledNumber number) => Fill(number, "Sunlit Tonic", LabelType.AB, 12);

    [Sample]
    static void Plain(LabeledNumber number) => Fill(number, "Members", LabelType.NONE, 24);

    /// <summary>
    /// The tonic's picture is passed whatever the type is, so the LabelType alone tells the samples
    /// apart; DiffNumberSamples passes null in that place.
    /// </summary>
    static void Fill(LabeledNumber number, string label, LabelType type, int value)
    {
        number.Object.Size = new(490, 64);
        number.Setup(label, type, ABInfoResolver.GetPropItemThumbInfo(Examples.Tonic.AssetId));
        number.SetNumber(value);
    }
}

static class LabeledAttributeSamples
{
    [Sample]
    static void Water(LabeledAttribute label)
    {
        label.Setup("Weak to", LabelType.NONE);
        label.SetAttribute(Attribute.WATER);
    }
}

/// <summary>
/// Covers the three outcomes of a change: up by 620, down by 30000, and no change at all.
/// </summary>
static class DiffNumberSamples
{
    [Sample]
    static void Rise(DiffNumber number) => Fill(number, "Power", LabelType.NONE, 4200, 4820);

    [Sample]
    static void Fall(DiffNumber number) => Fill(number, "Gold", LabelType.GOLD, 128640, 98640);

    [Sample]
    static void Same(DiffNumber number) => Fill(number, "Stones", LabelType.STONE, 250, 250);

    static void Fill(DiffNumber number, string label, LabelType type, int from, int to)
    {
        number.Object.Size = new(490, 64);
        number.Setup(label, type, null);
        number.SetNumber(from, to);
    }
}

static class DiffParamNumberSamples
{
    [Sample]
    static void Paying(DiffParamNumber number)
    {
        // The amount before comes first and the amount after second, so this purchase costs
        // 100,000.
        number.SetNumber(1_286_430, 1_186_430);
        number.SetLabel("Gold", DiffParamLabelType.GOLD);
    }
}

static class DiffNameContainerSamples
{
    [Sample]
    static void Evolved(DiffNameContainer names) => names.SetName("Boathook", "Boathook of Doom");
}

static class DiffLimitBreakContainerSamples
{
    /// <summary>
    /// Level limits and stars are set before the two Show calls, which need both ends of the
    /// change. Stars go from 1 to 3, hence two at once, while the last level figure rises from 50
    /// to 70.
    /// </summary>
    [Sample]
    static void TwoAtOnce(DiffLimitBreakContainer changes)
    {
        changes.SetLevelInfo(50, 50, 50, 70);
        changes.SetLimitBreakStar(1, 3);
        changes.ShowLimitBreakStarAnimation();
        changes.ShowAfterValueFadeIn(null);
    }
}

static class DiffStatusContainerSamples
{
    [Sample]
    static void Enhanced(DiffStatusContainer changes)
    {
        var after = Examples.Parameters(96);
        // Sets Speed by hand, so that this one value doesn't follow from the 96 the others are
        // made with.
        after.Speed = 36;
        changes.SetLevelInfo(Examples.Weapon);
        // The old parameters go in before ShowAfterParameter, so the row has something to compare
        // the new ones with.
        changes.SetParameter(Examples.Parameters(80));
        changes.ShowAfterParameter(after, 1);
    }
}
