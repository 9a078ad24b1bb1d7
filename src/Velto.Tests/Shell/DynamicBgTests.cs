using Velto.Workshop;

namespace Velto.Tests;

public class DynamicBgTests : EngineTest
{
    protected override EngineSettings Settings => new() { Offscreen = true, WindowSize = new(270, 480) };

    [Fact]
    public void APopupSeesTheScreenBlurredAndDark()
    {
        var left = new SceneObject("left") { Size = new(540, 1920), Offset = new(-270, 0) };
        left.Add<Image>();
        var stage = ScreenStage.Open<DynamicBgViewModel>(vm => vm.TargetSourceRoots = [left]);
        stage.Shown.Object.Parent!.Find("Ground")!.Active = false;
        Assert.Equal((255, 0), Look());

        Engine.Kernel.Events.Publish(DynamicBgEvent.StartPopup(DynamicBgType.BLUR_AND_BLACK, false, 0.05f));
        stage.Run(0.1f);
        var (white, black) = Look();
        Assert.InRange(white, 90, 115);
        Assert.Equal(0, black);

        Engine.Kernel.Events.Publish(DynamicBgEvent.End(0.05f));
        stage.Run(0.1f);
        Assert.Equal((255, 0), Look());

        (int, int) Look()
        {
            Engine.Draw();
            using var picture = Engine.Display!.Picture();
            return (picture.GetPixel(40, 240).Red, picture.GetPixel(230, 240).Red);
        }
    }

    [Fact]
    public void WhoAsksForAPictureGetsItOnce()
    {
        var stage = ScreenStage.Open<DynamicBgViewModel>(static vm => vm.TargetSourceRoots = [new SceneObject("MainContentsContainer")]);
        var got = new List<Texture>();
        Engine.Kernel.Events.Publish(new BlurBgCreateRequestEvent { callback = got.Add, isMainContentsOnly = true });
        Assert.Equal((202, 360), (Assert.Single(got).Width, got[0].Height));
        Assert.Null(stage.ViewModel.BlurBgCreateRequest);
    }
}
