/*
 * Puts choosing widgets such as tabs, toggles, counters and check boxes into fixed states to be
 * looked at. A method marked [Sample] receives the widget as its only parameter and changes it in
 * place; nothing is returned or remembered between samples. Steps shared by several samples sit in
 * unmarked helpers such as Fill and Rows, or one sample calls another and then changes the result,
 * so the order of those calls matters. Press is a shared helper that comes in through the static
 * using of Showing.
 */
using static Velto.Workshop.Showing;
using Attribute = Velto.Attribute;

namespace Velto.Workshop;

// What the player chooses with: tabs, toggles, check boxes, counters.

static class SlidingTabsSamples
{
    [Sample]
    static void Two(SlidingTabs tabs)
    {
        tabs.Object.Size = new(1080, 300);
        // Both pages are made with tabs.Pages and have the same size, so the second is switched
        // off to leave one showing at the start. The order must match the names given to Setup:
        // index 0 is Polish, index 1 is Weapons. A third name without a third page would make
        // pages[index] run out of range.
        SceneObject[] pages = [Page("Sponge, bucket, brush"), Page("Sword, bow, door")];
        pages[1].Active = false;
        tabs.Setup(["Polish", "Weapons"], index => pages[index], null);

        // Returns the scene object and not the label, because the caller switches whole pages on
        // and off and the tabs' callback hands out scene objects.
        SceneObject Page(string text)
        {
            var label = new SceneObject(text, tabs.Pages) { Size = new(1080, 190) }.Add<Label>();
            label.Style = TextStyle.Named("label");
            label.Text = text;
            return label.Object;
        }
    }
}

static class VeltoTabSamples
{
    [Sample]
    static void Four(VeltoTab tab) =>
        Fill(
            tab,
            ["Story", "Free", "Daily", "Event"],
            VeltoTab.TabWidth.WIDTH_1080,
            VeltoTab.TabHeight.HEIGHT_110,
            VeltoTab.TabFontSize.FONTSIZE_NORMAL,
            1
        );

    [Sample]
    static void Low(VeltoTab tab) =>
        Fill(
            tab,
            ["All", "Weapons", "Other"],
            VeltoTab.TabWidth.WIDTH_960,
            VeltoTab.TabHeight.HEIGHT_80,
            VeltoTab.TabFontSize.FONTSIZE_MINI,
            0
        );

    [Sample]
    static void Narrow(VeltoTab tab) =>
        Fill(tab, ["All", "New"], VeltoTab.TabWidth.WIDTH_410, VeltoTab.TabHeight.HEIGHT_80, VeltoTab.TabFontSize.FONTSIZE_MINI, 1);

    /// <summary>
    /// Builds one tab per name. Each lambda captures its own i, so a tab's action selects that very
    /// tab. The selected index must lie within names, and it is set only after Setup has supplied
    /// the tabs.
    /// </summary>
    static void Fill(
        VeltoTab tab,
        string[] names,
        VeltoTab.TabWidth width,
        VeltoTab.TabHeight height,
        VeltoTab.TabFontSize size,
        int selected
    )
    {
        tab.Setup([.. names.Select((name, i) => new VeltoTabData(name, () => tab.UpdateSelected(i)))], width, height, size);
        tab.SetSelected(selected);
        // The last tab gets a badge number worked out from the count: four names give 4 * 3 - 2 =
        // 10 on index 3, three names give 7 on index 2, and two names give 0.
        tab.UpdateNotiNumber(names.Length - 1, names.Length > 2 ? names.Length * 3 - 2 : 0);
    }
}

static class ToggleButtonSamples
{
    /// <summary>
    /// Off runs first because it installs the click handler; its label is then overwritten. Calling
    /// it last would put the label back to "Off".
    /// </summary>
    [Sample]
    static void On(ToggleButton button)
    {
        Off(button);
        button.SetLabel("On").SetSelected(true);
    }

    /// <summary>
    /// The handler reads Selected at the moment of the click, so repeated clicks flip it back and
    /// forth. The label text stays as it was set.
    /// </summary>
    [Sample]
    static void Off(ToggleButton button) => button.SetLabel("Off").OnClickHandler = () => button.SetSelected(!button.Selected);
}

static class SortToggleButtonSamples
{
    [Sample]
    static void On(SortToggleButton button) => button.SetLabel("Level").SetWidth(SortToggleButton.ButtonWidth.WIDTH_222).IsOn = true;

    [Sample]
    static void Off(SortToggleButton button) => button.SetLabel("Level").SetWidth(SortToggleButton.ButtonWidth.WIDTH_222);

    [Sample]
    static void Pressed(SortToggleButton button) => Press(button.SetLabel("Level").SetWidth(SortToggleButton.ButtonWidth.WIDTH_222));

    /// <summary>
    /// Starts from On, so the button is disabled while it is switched on.
    /// </summary>
    [Sample]
    static void Disabled(SortToggleButton button)
    {
        On(button);
        button.DisableTap();
    }
}

static class OrderToggleButtonSamples
{
    [Sample]
    static void Ascending(OrderToggleButton button)
    {
        button.SortType = SortType.ASC;
        button.IsOn = true;
    }

    /// <summary>
    /// Sets only the direction and leaves IsOn as the button came, so this differs from Ascending
    /// in two ways, not one.
    /// </summary>
    [Sample]
    static void Descending(OrderToggleButton button) => button.SortType = SortType.DESC;
}

static class QualitySettingButtonGroupSamples
{
    [Sample]
    static void High(QualitySettingButtonGroup group) => group.Setup(false, null);
}

static class LabeledCheckBoxSamples
{
    [Sample]
    static void On(LabeledCheckBox box) => Fill(box, true, 400);

    [Sample]
    static void Off(LabeledCheckBox box) => Fill(box, false, 320);

    [Sample]
    static void Disabled(LabeledCheckBox box)
    {
        Fill(box, true, 320);
        box.DisableTap();
    }

    /// <summary>
    /// The with expression replaces the width alone, so the box keeps the height it came with.
    /// </summary>
    static void Fill(LabeledCheckBox box, bool isOn, float width)
    {
        box.Object.Size = box.Object.Size with { X = width };
        box.SetLabel("Ask me first");
        box.Setup(isOn, null);
    }
}

static class CheckBoxButtonSamples
{
    /// <summary>
    /// The third argument goes with the button type: an Attribute here, a Rarity in Plain.
    /// </summary>
    [Sample]
    static void Ticked(CheckBoxButton box) =>
        box.Setup(CheckBoxButton.ButtonType.ATTRIBUTE, Attribute.FIRE, Attribute.FIRE).SetLabel("Fire").SetCheckBox(true, null);

    [Sample]
    static void Plain(CheckBoxButton box) =>
        box.Setup(CheckBoxButton.ButtonType.NORMAL, Attribute.NONE, Rarity.SSR)
            .SetLabel("SSR")
            .SetWidth(CheckBoxButton.ButtonWidth.WIDTH_212)
            .SetCheckBox(false, null);

    [Sample]
    static void Disabled(CheckBoxButton box)
    {
        Ticked(box);
        box.DisableTap();
    }
}

static class CounterSamples
{
    [Sample]
    static void InBetween(Counter counter) => counter.Setup(12, 99, null, 1);

    /// <summary>
    /// The value equals the limit, so there is no room left to count up.
    /// </summary>
    [Sample]
    static void AtTheEnd(Counter counter) => counter.Setup(98765, 98765, null, 1);

    /// <summary>
    /// The last argument drops to 0 together with the value; the other counter samples pass 1.
    /// </summary>
    [Sample]
    static void AtTheStart(Counter counter) => counter.Setup(0, 99, null, 0);

    [Sample]
    static void Disabled(Counter counter)
    {
        counter.Setup(340, 999, null, 1);
        counter.DisableTap();
    }
}

static class TimeCounterSamples
{
    [Sample]
    static void Evening(TimeCounter counter) => counter.Setup(21, 24, null);
}

static class CommonSliderSamples
{
    [Sample]
    static void Loud(CommonSlider slider) => slider.SetUp(0.7f, null, null);
}

static class SortToggleGroupSamples
{
    [Sample]
    static void Weapons(SortToggleGroup group) => Rows(group, 4).InitGeneralWeaponSortGroup(Sortkey.TOTAL_POWER);

    [Sample]
    static void Presents(SortToggleGroup group) => Rows(group, 1).InitPresentSortGroup(PresentCategory.ALL, null);

    /// <summary>
    /// Sizes the group for a number of rows, at 96 a row with 18 between them: four rows give 4 *
    /// 114 - 18 = 438, one row gives 96. Returns the group so that the Init call can follow in the
    /// same expression.
    /// </summary>
    static SortToggleGroup Rows(SortToggleGroup group, int rows)
    {
        group.Object.Size = new(920, rows * 114 - 18);
        return group;
    }
}

/// <summary>
/// The heights are written out here, but they follow the same sum as Rows above: 324 is three rows
/// and 210 is two. Change them together if the row height changes.
/// </summary>
static class DeckToggleGroupSamples
{
    [Sample]
    static void Attributes(DeckToggleGroup group)
    {
        group.Object.Size = new(920, 324);
        group.InitDeckAttributeGroup(Attribute.WATER, null);
    }

    [Sample]
    static void Strengths(DeckToggleGroup group)
    {
        group.Object.Size = new(920, 210);
        group.InitDeckImportantPointGroup(DeckImportantPoint.TOTAL_RATING, null);
    }
}

static class CheckBoxGroupSamples
{
    [Sample]
    static void Attributes(CheckBoxGroup group) => group.InitAttributeCheckGroup([Attribute.FIRE, Attribute.DARK], null);

    [Sample]
    static void Specialities(CheckBoxGroup group) => group.InitSpecialitySkillCheckGroup([SkillCategory.BUFF], null);
}
