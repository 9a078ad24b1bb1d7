/*
 * Shows on their own the small parts that larger widgets are built from: tab buttons, dots,
 * captions, gauges and skill cells. A sample gives its part the sizes, labels or data that a
 * surrounding widget would otherwise supply. Where a state depends on earlier input, such as a
 * press or an animation, the setup call comes first. Each, Press and Nothing come from the static
 * using of Showing.
 */
using static Velto.Workshop.Showing;
using Attribute = Velto.Attribute;

namespace Velto.Workshop;

// What is mostly seen inside other widgets.

static class BannerThumbSamples
{
    /// <summary>
    /// Scales the whole banner to 60 percent instead of resizing it, so its inner layout keeps its
    /// proportions. Needs at least two entries in Examples.Banners.
    /// </summary>
    [Sample]
    static void AsAtHome(BannerThumb banner)
    {
        banner.Object.Scale = new(0.6f);
        banner.UpdateData(Examples.Banners[1]);
    }
}

static class VeltoTabButtonSamples
{
    [Sample]
    static void WithABadge(VeltoTabButton button)
    {
        button.Setup("Gifts", Nothing, 270, 42);
        button.UpdateNoti(4);
    }

    /// <summary>
    /// The same button as above but without a badge; it is pressed only after Setup has given it
    /// its text and size.
    /// </summary>
    [Sample]
    static void Pressed(VeltoTabButton button)
    {
        button.Setup("Gifts", Nothing, 270, 42);
        Press(button);
    }
}

static class VeltoDotSamples
{
    /// <summary>
    /// The lambda's body is the assignment itself: the first dot gets true, the second false.
    /// </summary>
    [Sample]
    static void OnAndOff(VeltoDot dot) => Each(dot, [true, false], static (each, isOn) => each.IsOn = isOn);
}

static class CheckMarkSamples
{
    [Sample]
    static void OnAndOff(CheckMark mark) => Each(mark, [true, false], static (each, isOn) => each.SetSelected(isOn));
}

static class WeaponOrCharaSortToggleButtonSamples
{
    [Sample]
    static void On(WeaponOrCharaSortToggleButton button) => button.SetLabel("Rarity").IsOn = true;
}

static class DeckAttributeToggleButtonSamples
{
    [Sample]
    static void Wind(DeckAttributeToggleButton button)
    {
        button.Setup(Attribute.WIND);
        button.SetLabel("Wind");
    }
}

static class DeckImportantPointToggleButtonSamples
{
    [Sample]
    static void Off(DeckImportantPointToggleButton button) => button.SetLabel("HP");
}

static class MiniPopupButtonTemplateSamples
{
    /// <summary>
    /// Cancel is given Nothing as its action, while Use is given null. Keep that null, as it is
    /// what sets the two buttons apart besides colour and text.
    /// </summary>
    [Sample]
    static void OneDisabled(MiniPopupButtonTemplate footer) =>
        footer.AddFooterButton([new(MainButton.ButtonType.GRAY, "Cancel", Nothing), new(MainButton.ButtonType.ORANGE, "Use", null)], true);
}

static class LabelCaptionSamples
{
    [Sample]
    static void Gold(LabelCaption caption) => caption.Setup("Gold", LabelType.GOLD, null);
}

static class DiffParamCaptionSamples
{
    [Sample]
    static void Stones(DiffParamCaption caption) => caption.Setup("Stones", DiffParamLabelType.STONE);
}

static class NumberEffectSamples
{
    [Sample]
    static void Counting(NumberEffect number) => number.UpdateNumber(9999, 3);
}

static class SlicedGaugeSamples
{
    /// <summary>
    /// The full width is set before the progress, so that the fraction has something to be taken
    /// from: 0.5 of 366 is 183.
    /// </summary>
    [Sample]
    static void Half(SlicedGauge bar)
    {
        bar.maxGaugeWidth = 366;
        bar.Progress = 0.5f;
    }
}

static class LimitBreakStarAnimationSamples
{
    /// <summary>
    /// Goes from 1 star to 3, so two are new. The range has to be set before the animation starts.
    /// </summary>
    [Sample]
    static void TwoNew(LimitBreakStarAnimation stars)
    {
        stars.SetLimitBreakStarAnimation(1, 3);
        stars.ShowAnimation();
    }
}

static class DiffStatusSamples
{
    /// <summary>
    /// The starting value 200 goes in before the target 300, which comes with 0.5f so that the row
    /// is caught part of the way.
    /// </summary>
    [Sample]
    static void Halfway(DiffStatus row)
    {
        row.SetLabel("HP");
        row.SetStatus(200);
        row.SetAfterStatus(300, 0.5f);
    }
}

static class ActiveSkillDescSamples
{
    [Sample]
    static void Chain(ActiveSkillDesc skill) => skill.Setup(Examples.Chains[1], null);
}

static class ActiveSkillValueLabelSamples
{
    [Sample]
    static void Plain(ActiveSkillValueLabel value) => value.UpdateData(24, false);

    /// <summary>
    /// The lower cost and the flag are passed separately: the label is told that 20 is a reduced
    /// value and isn't given the 24 to compare it with.
    /// </summary>
    [Sample]
    static void Cheaper(ActiveSkillValueLabel value) => value.UpdateData(20, true);
}

static class ActiveSkillIconCellSamples
{
    [Sample]
    static void Touched(ActiveSkillIconCell cell)
    {
        cell.Setup(Examples.Charges[0]);
        // Calls the pointer handler directly with blank event data. No release follows, so the
        // cell is left as it is while a finger rests on it.
        cell.OnPointerDown(new());
    }

    [Sample]
    static void Empty(ActiveSkillIconCell cell) => cell.EmptyIcon();
}
