/*
 * Presses one button through the pointer, lets frames pass and checks its look, its sound and the
 * clicks it reports. The constructor builds the button anew for each test and writes its clicks
 * into _heard, where other handlers add their own words, so order and number can be compared at
 * once.
 */
namespace Velto.Tests;

public class ButtonTests : EngineTest
{
    readonly MainButton _button;
    readonly List<string> _heard = [];

    public ButtonTests()
    {
        _button = Engine.SceneRoot.AddChild<MainButton>();
        _button.OnClickHandler = () => _heard.Add("click");
    }

    /// <summary>
    /// The first image that has a sprite carries the button's colour.
    /// </summary>
    Image Plate => _button.Object.AllBelow<Image>().First(static image => image.Sprite is not null);

    [Fact]
    public void ItShrinksUnderTheFingerAndComesBackAfterTheClick()
    {
        Pointer.Press(default);
        Engine.TurnSeconds(0.2f);
        Near(0.95f, _button.Object.Scale.X);
        Near(0.75f, Plate.Color.R);
        Assert.Empty(_heard);
        Pointer.Release(default);
        // The click comes with the release, and the longer wait lets size and colour return to
        // full.
        Engine.TurnSeconds(0.6f);
        Assert.Equal(["click"], _heard);
        Near(1, _button.Object.Scale.X);
        Near(1, Plate.Color.R);
    }

    // csharpier-ignore
    [Theory, InlineData(MainButton.ButtonType.ORANGE, SEAudioDefine.TAP_OK_SE), InlineData(MainButton.ButtonType.RED, SEAudioDefine.TAP_CACNEL_SE)]
    public void ItSoundsLikeWhatItDoes(MainButton.ButtonType type, string sound)
    {
        var audio = Place<VeltoAudioManager>().Object.Get<Marlo.AudioManager>()!;
        Engine.Turn();
        foreach (var id in VeltoAudioManager.DefaultSounds)
            audio.AddAudioClip(new() { Name = id, Length = 1 }, 0);
        Pointer.Tap(_button.Setup(type).Object);
        Engine.Turn(2);
        // The list holds those default sounds that are playing, so a wrong or an additional one
        // fails as well.
        Assert.Equal([sound], VeltoAudioManager.DefaultSounds.Where(id => VeltoAudioManager.Instance.IsPlayingSE(id)));
    }

    [Fact]
    public void ALongPressIsNoClick()
    {
        _button.OnLongClickHandler = () => _heard.Add("long");
        Pointer.Press(default);
        // Held for over a second, the press counts as long and its release adds no click. The tap
        // afterwards shows that the button is not left stuck.
        Engine.TurnSeconds(1.1f);
        Pointer.Release(default);
        Engine.Turn(3);
        Assert.Equal(["long"], _heard);
        Pointer.Tap(_button.Object);
        Engine.Turn(3);
        Assert.Equal(["long", "click"], _heard);
    }

    [Fact]
    public void OfTwoButtonsOnlyTheFirstAnswersWithinAMoment()
    {
        var other = Engine.SceneRoot.AddChild<MainButton>();
        other.Object.Offset = new(0, 400);
        other.OnClickHandler = () => _heard.Add("other");
        // No frames are turned between these two taps, so the second is dropped. After three
        // frames the same button answers.
        Pointer.Tap(_button.Object);
        Pointer.Tap(other.Object);
        Engine.Turn(3);
        Assert.Equal(["click"], _heard);
        Pointer.Tap(other.Object);
        Engine.Turn(3);
        Assert.Equal(["click", "other"], _heard);
    }

    [Fact]
    public void ARowThatIsFilledAnewWhileItIsGreyHasItsColoursAgainLater()
    {
        var row = Engine.SceneRoot.AddChild<Image>();
        var button = row.Object.Add<VeltoButtonBase>();
        button.DisableTap();
        // The colours are registered while the row is grey. If that grey were taken for the
        // default, enabling would not bring white back.
        button.RegisterDefaultColors();
        button.EnableTap();
        Assert.Equal(Color.White, row.Color);
    }

    [Fact]
    public void SwitchedOffItIsGreyAndSilentButAGreyLookAloneStillClicks()
    {
        _button.DisableTap();
        Near(0.46f, Plate.Color.R);
        Pointer.Tap(_button.Object);
        Engine.Turn(3);
        Assert.Empty(_heard);
        _button.EnableTap();
        // This changes the look alone: the same grey of 0.46, but the tap still gets through.
        _button.DisableView = true;
        Pointer.Tap(_button.Object);
        Engine.TurnSeconds(0.6f);
        Assert.Equal(["click"], _heard);
        Near(0.46f, Plate.Color.R);
    }
}
