namespace Velto.Tests;

public class NumberWidgetTests : EngineTest
{
    static string Text(Component widget, string name) => widget.Object.Find(name)!.Get<Label>()!.Text;

    [Fact]
    public void ACounterStepsOnceForATapAndEverFasterWhileItIsHeld()
    {
        var counter = Engine.SceneRoot.AddChild<Counter>();
        var heard = new List<int>();
        counter.Setup(5, 60, heard.Add, 1);
        heard.Clear();
        Pointer.Tap(counter.Object.Find("_plus")!);
        Engine.TurnSeconds(0.1f);
        Pointer.Tap(counter.Object.Find("_minus")!);
        Engine.TurnSeconds(0.1f);
        Assert.Equal([6, 5], heard);

        heard.Clear();
        var plus = counter.Object.Find("_plus")!.ToWorld(default);
        Pointer.Press(new(plus.X, plus.Y));
        Engine.TurnSeconds(2);
        Assert.Equal([6, 7, 8, 9, 10, 15, 20, 25, 30, 35, 55, 60], heard);
        Assert.Equal("60", Digits(counter));
        Near(0.3f, counter.Object.Find("_plusImage")!.Get<Image>()!.Alpha);
    }

    static string Digits(Counter counter) =>
        string.Concat(counter.Object.Find("places")!.AllBelow<Image>().Select(static digit => digit.Sprite!.Name[^1]));

    [Theory, InlineData(0, "0"), InlineData(7, "7"), InlineData(1005, "1005"), InlineData(123456, "99999"), InlineData(-1, "")]
    public void ACounterShowsUpToFiveDigits(int value, string shown)
    {
        var counter = Engine.SceneRoot.AddChild<Counter>();
        counter.ConvertIntToSprite(88888);
        counter.ConvertIntToSprite(value);
        Assert.Equal(shown, Digits(counter));
    }

    [Theory, InlineData(4820, 4700, "+120"), InlineData(4700, 4820, "-120"), InlineData(4820, 4820, "")]
    public void TheDifferenceStandsBesideAValue(int to, int from, string difference)
    {
        var value = Engine.SceneRoot.AddChild<ParameterText>();
        value.Number = from;
        value.SetAddParamString(to, from);
        Engine.TurnSeconds(0.3f);
        Assert.Equal(($"{from:N0}", difference), (Text(value, "_paramText"), Text(value, "_addParamText")));
    }

    // Halves go to the even neighbour.
    [Theory, InlineData(0.085, "8"), InlineData(0.095, "10"), InlineData(0.125, "12"), InlineData(0.375, "38"), InlineData(0.004, "0")]
    public void RatesAreShownInHundredths(double rate, string shown)
    {
        Engine.Root.AddChild<I18nHelper>();
        var weapon = Engine.SceneRoot.AddChild<WeaponParameterContainer>();
        weapon.UpdateData(
            new UserWeaponData
            {
                Category = WeaponCategory.BOW,
                Param = new ParameterData { Critical = rate },
            }
        );
        Engine.TurnSeconds(0.3f);
        Assert.Equal(shown, Text(weapon.Object.Find("_crt")!.Get<ParameterText>()!, "_paramText"));
    }

    [Theory, InlineData(0, false, "", 0), InlineData(7, true, "7", 60), InlineData(42, true, "42", 72), InlineData(150, true, "99", 72)]
    public void ABadgeGrowsWithItsNumber(int number, bool isShown, string text, int width)
    {
        var badge = Engine.SceneRoot.AddChild<NotiCircle>();
        badge.SetNotiNumber(number, NotiCircle.NotiSize.SIZE_60);
        Assert.Equal(isShown, badge.Object.Active);
        if (!isShown)
            return;
        Assert.Equal((text, width), (Text(badge, "_notiText"), badge.Object.Find("_notiBg")!.Size.X));
        Assert.Equal(number > 99, badge.Object.Find("_plusImage")!.Get<Image>()!.Enabled);
    }

    [Fact]
    public void WhatIsFilledOnAHiddenPageIsThereWhenThePageOpens()
    {
        Engine.Root.AddChild<I18nHelper>();
        var page = new SceneObject("Page") { Active = false };
        var level = page.AddChild<LevelContainerForWeaponCultivation>();
        var power = page.AddChild<TotalPowerLabel>();
        level.UpdateView(80, 10, 100, 25, 2, 0);
        level.UpdateForWeaponEnhance(false, 80, 10, 100, 50, 2, 25, 0);
        power.UpdateValue("-");
        var bar = new SceneObject("Bar", page).Add<Image>();
        bar.Object.Add<ChangeGradientColor>().SetColor(Color.Black, Color.White);
        var mini = page.AddChild<MiniSubButton>().SetFontSize(28);
        var sub = page.AddChild<SubButton>();
        sub.SetFontSize(30);
        page.Active = true;
        Engine.TurnSeconds(0.5f);
        Assert.Equal([28, 30], new[] { mini.Object, sub.Object }.Select(static button => button.AllBelow<Label>().Single().Style.Size));
        var gauge = level.Object.AllBelow<ExperienceGauge>().Single();
        Assert.Equal((0.25f, 0.5f, "-"), (gauge.CurrentProgress, gauge.ExpectProgress, power.ValueText.Text));
        Assert.True(level.Object.Find("_addedExpText")!.Active);
        Assert.Equal(Color.Black, bar.Color);
        Assert.All(level.Star.Object.AllBelow<PredictiveAttention>(), static star => Assert.Equal(1, star.Object.Get<Image>()!.Alpha));
        power.UpdateValue(300);
        Engine.TurnSeconds(1);
        Assert.Equal("300", power.ValueText.Text);
    }
}
