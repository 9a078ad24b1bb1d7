/*
 * Taps toggles, check boxes, tabs, a slider and an hour counter, and compares what their callbacks
 * report with the expected words. The callbacks write into _heard, so a report that is missing,
 * doubled or out of order shows up in the comparison.
 */
namespace Velto.Tests;

public class ChoiceTests : EngineTest
{
    readonly List<string> _heard = [];

    public ChoiceTests() => Engine.Root.AddChild<I18nHelper>();

    /// <summary>
    /// The three frames beforehand keep taps apart, as buttons may ignore one that follows another
    /// too closely. The frame afterwards lets the tap take effect.
    /// </summary>
    void Tap(SceneObject target)
    {
        Engine.Turn(3);
        Pointer.Tap(target);
        Engine.Turn();
    }

    [Fact]
    public void OneOfAGroupIsOnAndADisabledOneComesBack()
    {
        var group = Engine.SceneRoot.AddChild<SortToggleGroup>();
        group.InitPresentSortGroup(PresentCategory.ALL, (isOn, category) => _heard.Add($"{category} {isOn}"));
        var buttons = group.Object.AllBelow<SortToggleButton>().ToArray();
        // This one is already on, so tapping it reports nothing, and neither does the disabled one
        // below.
        Tap(buttons[0].Object);
        buttons[2].DisableTap();
        Tap(buttons[2].Object);
        Assert.Empty(_heard);
        buttons[2].EnableTap();
        Tap(buttons[2].Object);
        // The old choice is reported off before the new one is reported on.
        Assert.Equal(["ALL False", "OTHER True"], _heard);
        Assert.Same(buttons[2], group.ActiveToggle());
    }

    [Fact]
    public void BoxesAreTickedFreelyByMarkOrTextAndListedInTheirOwnOrder()
    {
        var group = Engine.SceneRoot.AddChild<CheckBoxGroup>();
        // Water starts ticked, which is why its tap further down reports False.
        group.InitAttributeCheckGroup([Attribute.WATER, Attribute.ALL], (attribute, isOn) => _heard.Add($"{attribute} {isOn}"));
        group.ButtonList[1].DisableTap();
        Tap(group.ButtonList[5].Object);
        Tap(group.ButtonList[0].Object.Find("_toggleButton")!);
        Tap(group.ButtonList[2].Object);
        Tap(group.ButtonList[1].Object);
        Assert.Equal(["DARK True", "FIRE True", "WATER False"], _heard);
        // Dark was ticked before fire, yet fire comes first: the result follows the order of the
        // boxes. ALL was handed in at the start but is not listed.
        Assert.Equal([Attribute.FIRE, Attribute.DARK], group.GetSelectedElement());
    }

    [Fact]
    public void TheSelectedTabIsMarkedAndTakesNoTap()
    {
        var tab = Engine.SceneRoot.AddChild<VeltoTab>();
        tab.Setup(
            [
                .. Enumerable
                    .Range(0, 3)
                    .Select(i => new VeltoTabData(
                        $"{i}",
                        () =>
                        {
                            _heard.Add($"{i}");
                            tab.UpdateSelected(i);
                        }
                    )),
            ],
            VeltoTab.TabWidth.WIDTH_960,
            VeltoTab.TabHeight.HEIGHT_80,
            VeltoTab.TabFontSize.FONTSIZE_MINI
        );
        var buttons = tab.Object.AllBelow<VeltoTabButton>().ToArray();
        // Tab 0 is selected from the start and the second 2 repeats the first, so five taps give
        // three reports.
        foreach (var index in (int[])[0, 2, 2, 0, 1])
            Tap(buttons[index].Object);
        Engine.TurnSeconds(0.3f);
        Assert.Equal(["2", "0", "1"], _heard);
        // Three tabs share a width of 960, so the line under tab 1 stands at 320 once it has
        // finished sliding.
        Near(320, tab.Object.Find("_selectedLine")!.Offset.X);
    }

    [Fact]
    public void ASliderTellsEveryChangeAndTheEndOnce()
    {
        Engine
            .SceneRoot.AddChild<CommonSlider>()
            .SetUp(0.2f, value => _heard.Add($"{value * 100:0}"), value => _heard.Add($"done {value * 100:0}"));
        Pointer.Press(default);
        Engine.Turn();
        Pointer.MoveTo(new(500, 0));
        Pointer.Release(new(500, 0));
        Engine.Turn();
        // Pressing the middle jumps from 20 to 50, and dragging to the right end gives 100. The
        // starting value is not reported.
        Assert.Equal(["50", "100", "done 100"], _heard);
    }

    /// <summary>
    /// With 24 hours, one more than 23 is 0 and one less than 0 is 23.
    /// </summary>
    [Theory, InlineData(23, "_plus", "0"), InlineData(0, "_minus", "23")]
    public void HoursGoRound(int hour, string button, string next)
    {
        var counter = Engine.SceneRoot.AddChild<TimeCounter>();
        counter.Setup(hour, 24, value => _heard.Add($"{value}"));
        Tap(counter.Object.Find(button)!);
        Assert.Equal(next, _heard[^1]);
    }
}
