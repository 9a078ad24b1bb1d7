namespace Velto.Tests;

public class SlideTests : EngineTest
{
    [Fact]
    public void BannersGoRoundByThemselvesAlsoAfterTheirScreenWasHidden()
    {
        var screen = new SceneObject("Screen");
        var banner = screen.AddChild<VeltoBanner>();
        var shown = new List<int>();
        banner.OnSlide = (number, _) => shown.Add(number);
        banner.Setup(3, [.. "abc".Select(static name => new BannerData { AssetId = $"{name}" })], autoLotation: true, isLoop: true);
        banner.ShowPrev();
        banner.ShowPrev(); // during the slide
        Engine.TurnSeconds(5.5f);
        screen.Active = false;
        Engine.TurnSeconds(20);
        screen.Active = true;
        Engine.TurnSeconds(5.5f);
        Assert.Equal([3, 1, 2], shown);
    }

    [Fact]
    public void OnlyStrokesSidewaysTurnABanner()
    {
        var banner = Engine.SceneRoot.AddChild<VeltoBanner>();
        var shown = new List<int>();
        banner.OnSlide = (number, _) => shown.Add(number);
        banner.Setup(3, [.. "abc".Select(static name => new BannerData { AssetId = $"{name}" })], autoLotation: false, isLoop: true);
        foreach (var stroke in (Vector2[])[new(0, 300), new(0, -300), new(-300, 0)])
        {
            new ScriptedPlayer(Engine).Flick(default, stroke);
            Engine.TurnSeconds(1);
        }
        Assert.Equal([2], shown);
    }

    [Fact]
    public void APageArrivesAndFadesInEvenWhenNobodyWaitsForItAnyMore()
    {
        var slider = Place<HorizontalSlider>();
        var from = new SceneObject("From");
        var to = new SceneObject("To") { Active = false };
        var heard = new List<string>();
        var change = slider.Run(
            slider.ChangeSlideContent(from, to, true, () => heard.Add("arrived"), () => heard.Add("visible"), isMute: true)
        );
        Engine.Turn(5);
        Assert.True(slider.IsMoving && from.Offset.X < 0 && to.Offset.X > 0);
        change.Stop();
        Engine.TurnSeconds(1);
        Assert.Equal(["arrived", "visible"], heard);
        Assert.Equal((false, false, 0, 1), (slider.IsMoving, from.Active, to.Offset.X, to.Alpha));
    }

    [Fact]
    public void APageThatIsDestroyedOnItsWayDoesNotStopTheNextOne()
    {
        var slider = Place<HorizontalSlider>();
        var to = new SceneObject("To");
        slider.Run(slider.ChangeSlideContent(null, to, true, callback: null, fadeinCompleteCallback: null, isMute: true));
        Engine.Turn(5);
        Assert.True(slider.IsMoving);
        to.Destroy();
        Engine.Turn(2);
        Assert.False(slider.IsMoving);
    }

    [Fact]
    public void WhoTurnsBackDuringASlideSeesThePageThatHeCameFrom()
    {
        var slider = Place<RoutingSlider>();
        var list = new SceneObject("List");
        var choice = new SceneObject("Choice") { Active = false };
        var heard = new List<string>();
        slider.Run(slider.ChangeSlideContent(list, choice, MoveToLeft: true, () => heard.Add("choice")));
        Engine.Turn(5);
        slider.Run(slider.ChangeSlideContent(choice, list, MoveToLeft: false, () => heard.Add("list")));
        Engine.TurnSeconds(2);
        Assert.Equal(["list"], heard);
        Assert.True(list is { Active: true, Touchable: true, Alpha: 1, Position.X: 0 } && !choice.Active);
    }

    [Fact]
    public void ASlideThatIsBrokenOffDoesNotPutThePageAwayThatComesBack()
    {
        var slider = Place<HorizontalSlider>();
        var next = new SceneObject("Next");
        var progress = new SceneObject("Progress") { Active = false };
        slider.Run(slider.ChangeSlideContent(next, progress, slideWidth: 420, MoveToLeft: true, callback: null, isMute: true));
        Engine.Turn(5);
        slider.Run(slider.ChangeSlideContent(progress, next, slideWidth: 420, MoveToLeft: false, callback: null, isMute: true));
        Engine.TurnSeconds(1);
        Assert.Equal((true, 0, false), (next.Active, next.Offset.X, progress.Active));
    }

    [Fact]
    public void APartThatIsThereAlreadyDoesNotComeInAgain()
    {
        var part = Place<EventTopUIMotion>();
        part.Setup();
        part.Show();
        Engine.TurnSeconds(1);
        part.Show();
        Engine.Turn(2);
        Assert.Equal((Vector2.Zero, 1), (part.Object.Offset, part.Object.Alpha));
    }
}
