/*
 * Scripted presses, drags and flicks are played on a 400 by 200 button and on the gesture manager,
 * and the words that their events leave behind are compared. The constructor ties the events to
 * one list through small callbacks, so a test moves the pointer, lets frames pass and then reads
 * the list as one string. Words stand in the order in which the events came, so an event too many,
 * too few or out of turn fails the comparison. Nothing empties the list within a test, so a second
 * press adds to the words of the first.
 */
namespace Velto.Tests;

/// <summary>What a press on a button of the battle turns into.</summary>
public class HudGestureTests : EngineTest
{
    /// <summary>
    /// The button reaches 200 to each side of its middle and 100 up and down, so a drag from the
    /// first point to the second covers 280 without leaving it, while the third lies well outside.
    /// </summary>
    static readonly Vector2 Inside = new(-140, 0),
        FarInside = new(140, 0),
        Beside = new(-140, 400);

    readonly ScriptedPlayer _player;
    readonly GestureButtonBase _button;
    readonly List<string> _heard = [];

    public HudGestureTests()
    {
        _player = new(Engine);
        var gestures = Engine.SceneRoot.AddChild<InGameGestureManager>();
        gestures.TargetingLeft += Note("left");
        gestures.TargetingRight += Note("right");
        gestures.SpecialSkillWait += Note("join");
        _button = Engine.SceneRoot.AddChild<GestureButtonBase>();
        _button.Object.Size = new(400, 200);
        _button.onStartTapAction += Note("start");
        _button.onClickAction += Note("click");
        _button.onCancelClickAction += Note("no-click");
        _button.onLongTapStartAction += Note("long-start");
        _button.onLongTapAction += Note("long");
        _button.onCancelLongTapAction += Note("no-long");
        _button.onEndTapAction += Note("end");
    }

    string Heard => string.Join(' ', _heard);

    /// <summary>
    /// The word is added when the event fires, not when the callback is made, which is why the list
    /// shows the order of the events.
    /// </summary>
    Action Note(string what) => () => _heard.Add(what);

    // csharpier-ignore
    [Theory]
    [InlineData("", "start click end")]
    [InlineData("hold", "start long-start long end")]
    [InlineData("leave", "start no-click end")]
    [InlineData("leave return", "start click end")]
    [InlineData("hold leave rest", "start long-start no-long end")]
    [InlineData("hold dash", "start long-start join no-long end")]
    [InlineData("across", "start left end")]
    [InlineData("across rest", "start long-start long end")]
    [InlineData("minimise", "start no-click end")]
    [InlineData("hold minimise", "start long-start no-long end")]
    public void APressEndsInExactlyOneWay(string moves, string expected)
    {
        Pointer.Press(Inside);
        _player.Frames(2);
        // Splitting an empty string gives one empty move, so the plain tap still passes through Do
        // once and gets its one frame.
        foreach (var move in moves.Split(' '))
            Do(move);
        _player.Release();
        _player.Wait(1);
        Assert.Equal(expected, Heard);
    }

    [Fact]
    public void ASlowTapIsATapWhereNobodyWaitsForALongOne()
    {
        // This button lies over the first with the same size and takes the press. Nobody listens
        // for a long tap on it, so 60 frames, longer than the hold that starts a long tap
        // elsewhere, still end in a click.
        var tapOnly = Engine.SceneRoot.AddChild<GestureButtonBase>();
        tapOnly.Object.Size = _button.Object.Size;
        tapOnly.onClickAction += Note("slow click");
        _player.PressAt(default, frames: 60);
        Assert.Equal("slow click", Heard);
    }

    void Do(string move)
    {
        // Both words wait long enough for a long tap to start. After "across" the wait turns what
        // would be a flick into a long tap, which shows that "left" is not told while the finger
        // is still moving.
        if (move is "hold" or "rest")
            _player.Wait(0.35f);
        else if (move == "minimise")
            Screen.ChangePause(true);
        else if (move != "")
            Pointer.MoveTo(
                move switch
                {
                    "leave" => Inside + new Vector2(0, 120),
                    "dash" => Beside,
                    "across" => FarInside,
                    _ => Inside,
                }
            );
        _player.Frames(1);
    }

    [Theory]
    [InlineData(-300, 0, "right")]
    [InlineData(200, 200, "left")]
    [InlineData(0, 160, "join")]
    [InlineData(0, 155, "")]
    [InlineData(0, -300, "")]
    public void AFlickIsToldByItsDirectionAndTheNextTapCountsAgain(float x, float y, string expected)
    {
        // The flick starts above the button, so no button word mixes in. A diagonal of (200, 200)
        // counts as sideways, and upwards 155 is too short where 160 is enough.
        _player.Flick(new(0, 600), new(x, y));
        Assert.Equal(expected, Heard);
        _player.PressAt(Inside);
        Assert.Contains("click", _heard);
    }

    /// <summary>
    /// One frame would be a click and 60 a long tap, and neither may be told.
    /// </summary>
    [Theory, InlineData(1), InlineData(60)]
    public void AButtonThatIsSwitchedOffOnlyTellsTheEnd(int frames)
    {
        _button.SetInteractable(false);
        _player.PressAt(Inside, frames);
        Assert.Equal("end", Heard);
    }

    [Fact]
    public void AButtonThatIsFoldedAwayTakesNoPress()
    {
        _button.Object.Scale = Vector3.Zero;
        _player.PressAt(Beside);
        // The middle of the button is pressed too, the one point that a rectangle shrunk to
        // nothing still covers.
        _player.PressAt(default);
        Assert.Empty(_heard);
    }
}
