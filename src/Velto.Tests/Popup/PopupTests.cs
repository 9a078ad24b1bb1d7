/*
 * Opens popups through events, answers them by tapping and checks what is shown, what was reported
 * and what lies stashed. Request publishes a popup and has its closing noted in _closed, Shown
 * reads the text of the current one, and Tap presses a button inside it. Time has to pass between
 * these steps, since popups open and close over several frames. Other tests cover messages above
 * the loading screen, the click block and the watch for lost popups.
 */
namespace Velto.Tests;

/// <summary>A popup for which nobody has made a view.</summary>
public class LostPopupViewModel(EventAggregator events) : SimplePopupViewModel(events);

public class PopupTests : GameTest
{
    /// <summary>
    /// Reports in the order they came, such as "sell? yes"; tests compare this list as a whole or
    /// count it.
    /// </summary>
    readonly List<string> _closed = [];

    public PopupTests() => Engine.TurnSeconds(1);

    Kernel Kernel => Engine.Kernel;
    PopupManagerViewModel Stack => Only<PopupManagerViewModel>();
    /// <summary>
    /// Null when nothing is shown, but also when the current popup has data of another type.
    /// </summary>
    string? Shown => (Stack.CurrentPopup?.Popup?.PopupData as SimplePopupData)?.BodyText;

    /// <summary>
    /// Data and subscription are set before the event is published, so that no early answer is
    /// missed; a popup without a view, for instance, is refused with "no".
    /// </summary>
    PopupViewModel Request(string text, bool stash = false, PopupViewModel? popup = null, bool followsAnswer = false)
    {
        popup ??= Kernel.Create<SimplePopupViewModel>()!;
        popup.FollowsAnswer = followsAnswer;
        popup.PopupData = new SimplePopupData { BodyText = text, ButtonType = PopupFooterButtonType.YES_NO };
        popup.OnPopupClosed.Subscribe(canceled => _closed.Add($"{text} {(canceled ? "no" : "yes")}"));
        Kernel.Events.Publish(new RequestPopupEvent { Popup = popup, StashCurrentPopup = stash });
        return popup;
    }

    /// <summary>
    /// Searches the current popup alone, so a button with the same label in a stashed one can't be
    /// hit. It throws if there is no popup or no such label.
    /// </summary>
    void Tap(string label)
    {
        var button = Stack
            .CurrentPopup!.Object.AllBelow<MainButton>()
            .First(button => button.Object.AllBelow<Label>().Any(text => text.Text == label));
        Pointer.Tap(button.Object);
        Engine.Turn(2);
    }

    [Fact]
    public void AButtonClosesItAndTellsTheAnswerOnce()
    {
        Request("sell?");
        Engine.TurnSeconds(1);
        Assert.Equal("sell?", Shown);
        Tap("Yes");
        Assert.Equal(["sell? yes"], _closed);
        Assert.Null(Stack.CurrentPopup);
        // Closing must also take the view model out of the container, not just off the screen.
        Assert.Empty(Kernel.Container.Manager<SimplePopupViewModel>());
    }

    [Fact]
    public void ADoubleTapOnItPressesNothingBehindIt()
    {
        var behind = new SceneObject("behind") { Size = Screen.Size };
        behind.Add<HitArea>();
        var clicks = 0;
        behind.Add<Button>().Clicked += () => clicks++;
        Request("sell?");
        var player = new ScriptedPlayer(Engine);
        player.Wait(1);
        // The place is kept because the button is gone after the first tap, and the later presses
        // must land on the same spot.
        var at = Sight.MiddleOf(player.Sight.Find("Yes")!);
        player.PressAt(at);
        player.Wait(0.1f);
        player.PressAt(at);
        Assert.Equal((1, 0), (_closed.Count, clicks));
        // The second press, 0.1 seconds after the first, is swallowed. The third comes 0.3 seconds
        // later and reaches the button behind.
        player.Wait(0.3f);
        player.PressAt(at);
        Assert.Equal(1, clicks);

        // One that the back key has closed was never tapped.
        Request("sell?");
        player.Wait(1);
        Pointer.PressBack();
        player.Wait(0.1f);
        // Here too only 0.1 seconds have passed, but no tap closed the popup, so this press must
        // get through and makes the second click.
        player.PressAt(at);
        Assert.Equal((2, 2), (_closed.Count, clicks));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATapBesideClosesOnlyWhatHasACross(bool isWithoutCross)
    {
        var popup = Request("news");
        // Replaces the data before the engine has turned since the request. The press at (0, 800)
        // then lands beside the popup and counts as "no" if there is a cross.
        popup.PopupData = new SimplePopupData { BodyText = "news", DisableCloseButton = isWithoutCross };
        Engine.TurnSeconds(1);
        new ScriptedPlayer(Engine).PressAt(new(0, 800));
        Engine.TurnSeconds(1);
        Assert.Equal(isWithoutCross ? [] : ["news no"], _closed);
    }

    [Fact]
    public void AMessageGrowsWithItsText()
    {
        Request("short");
        Engine.TurnSeconds(1);
        var popup = Stack.CurrentPopup!.Object;
        var frame = popup.Find("_bg")!;
        var text = popup.AllBelow<Label>().First(static text => text.Text == "short");
        var height = frame.Size.Y;
        text.Text = string.Concat(Enumerable.Repeat("quite a long story ", 20));
        Engine.Turn();
        Assert.True(text.TextSize.Y > 100);
        // The frame is the text's height plus a fixed 440, so a text 120 high would need a frame
        // of 560. One turn after the change has to be enough.
        Assert.Equal(text.TextSize.Y + 440, frame.Size.Y);
        Assert.True(frame.Size.Y > height);
    }

    [Fact]
    public void MessagesAreAnsweredAboveTheLoadingScreenInTurnAndTheSameOneOnlyOnce()
    {
        var controller = Kernel.Container.Controller<OutGameController>()!;
        var player = new ScriptedPlayer(Engine);
        // Both API errors share one message: a single OK runs both retries, the second before
        // "read" although it was asked for last. The popup below and the loading screen must
        // survive this.
        Request("below");
        controller.PublishLoadingStartEvent();
        controller.ShowApiError(new() { Retry = () => _closed.Add("first again") });
        controller.ShowAlreadyMaxStaminaPopup(() => _closed.Add("read"));
        controller.ShowApiError(new() { Retry = () => _closed.Add("second again") });

        player.Wait(1);
        player.PressAt(new(0, 800));
        // A tap beside a message doesn't answer it.
        Assert.Empty(_closed);
        player.Tap("OK");
        player.See("ALREADY_MAX_STAMINA_POPUP");
        player.Tap("OK");
        player.SeeNo("AlertView");
        Assert.Equal(["first again", "second again", "read"], _closed);
        Assert.Equal("below", Shown);
        Assert.True(Only<LoadingViewModel>() is { LoadingDisplayData: not null, ConnectingDisplayData: null });
    }

    [Fact]
    public void AMessageThatIsClosedBeforeItCanBeSeenIsAnsweredOnce()
    {
        var controller = Kernel.Container.Controller<OutGameController>()!;
        controller.PublishLoadingStartEvent();
        controller.ShowAlreadyMaxStaminaPopup(() => _closed.Add("read"));
        // No turn lies between the request and the back key, so the message is closed before a
        // frame could show it.
        Pointer.PressBack();
        var player = new ScriptedPlayer(Engine);
        player.SeeNo("AlertView");
        Assert.Equal(["read"], _closed);
    }

    /// <summary>
    /// "A" opens a popup, "+A" does so over the one that is shown, to lead back to it. "yes" and "no" answer what is shown;
    /// "yes?A" asks further in the moment of that answer, "yes+A" tells something then, "yes..A" after a call.
    /// "=A" is what the player sees.
    /// </summary>
    [Theory]
    [InlineData("A +B =B no =A no =")]
    [InlineData("A +B yes =A yes =")]
    [InlineData("A B =B no =")]
    [InlineData("A +B C =C yes =A no =")]
    // An answer leads to a further question. Who cancels that may answer anew; who agrees has done with both.
    [InlineData("A yes?B =B no =A yes?C =C yes =")]
    [InlineData("A yes?B yes?C =C no =B no =A no =")]
    [InlineData("A yes?B yes?C yes =")]
    [InlineData("A no?B no =A no =")]
    // News that an answer brings leads back to no question.
    [InlineData("A yes+B =B no =")]
    [InlineData("A no+B no+C no =")]
    [InlineData("A yesB =B no =")]
    // The same above a list that stays open.
    [InlineData("List +A yes?B no =A no =List")]
    [InlineData("List +A yes?B yes =List no =")]
    [InlineData("List +A yes+B no =List")]
    [InlineData("List +A yesB no =List")]
    // The list doesn't come between a question and what its call has brought.
    [InlineData("List +A yes..B =B no =List")]
    [InlineData("List +A yes.. =List")]
    // The opener wants the question back though the player has agreed to the next one.
    [InlineData("A yes?B yes^ =A no =")]
    // Its own controller has done with it while another one is above it.
    [InlineData("List +A close:List =A no =")]
    [InlineData("A +B clear =")]
    public void EachLeadsBackToWhereItWasOpened(string steps)
    {
        // Holds each popup by its bare name, so that "close:List" can reach one that isn't on top.
        var opened = new Dictionary<string, PopupViewModel>();
        var answers = 0;
        foreach (var step in steps.Split(' '))
        {
            // The order of these checks matters: whatever matches none of them is opened as a
            // popup, so a popup's name must not begin with "yes" or "no".
            if (step.StartsWith('='))
                Assert.Equal(step, $"={Shown}");
            else if (step == "clear")
                Kernel.Events.Publish(new ClearPopupEvent());
            else if (step.StartsWith("close:"))
                opened[step[6..]].ExecuteClosePopup();
            else if (step.StartsWith("yes") || step.StartsWith("no"))
            {
                answers++;
                var answer = step.StartsWith("yes") ? "Yes" : "No";
                // Keeps what follows the answer: "yes?B" leaves "?B", "yes..B" leaves "..B" and a
                // plain "no" leaves nothing.
                var next = step[answer.Length..];
                // Lives for this one answer. A popup that comes back later can be answered again
                // without repeating the old follow-up.
                using var _ = Stack.CurrentPopup!.Popup!.OnPopupClosed.Subscribe(_ => GoOn(next));
                Tap(answer);
            }
            else
                Open(step);
            // One second covers the animations and also the half second that Call waits.
            Engine.TurnSeconds(1);
            // Whatever is on top of the stack after a step must be active, or the player would be
            // left with nothing to press.
            Assert.True(Stack.StashedPopups!.Count == 0 || Stack.StashedPopups.Peek().Object.Active);
        }
        // Each "close:" step adds one report to those of the answers, while "clear" adds none.
        // "List +A close:List =A no =" therefore expects 1 + 1 = 2.
        Assert.Equal(answers + steps.Split("close:").Length - 1, _closed.Count); // each opener hears once of each answer
        // A popup that is done with must not stay registered, so the container holds as many as
        // the stack.
        Assert.Equal(Stack.StashedPopups!.Count, Kernel.Container.Manager<SimplePopupViewModel>().Count);

        // The leading sign picks the way of opening: "+" stashes the current popup, "?" marks a
        // question that follows an answer. It is cut from the text so that "=A" matches either.
        void Open(string name) =>
            opened[name] = Request(name.TrimStart('+', '?'), name.StartsWith('+'), followsAnswer: name.StartsWith('?'));

        void GoOn(string next)
        {
            if (next == "^")
                Kernel.Events.Publish(new PopStashedPopupEvent { IsPopupStash = true });
            else if (next.StartsWith(".."))
                ServiceContainer.Instance.Run(Call(next[2..]));
            else if (next != "")
                Open(next);
        }

        // Plays a server call of half a second. Nothing may be shown meanwhile, neither the
        // answered popup nor the list below it.
        async Routine Call(string next)
        {
            Kernel.Events.Publish(new ConnectingEvent());
            await Wait.Seconds(0.5f);
            Assert.Null(Shown);
            Kernel.Events.Publish(new ConnectingEvent { actionType = LoadingActionType.END });
            if (next != "")
                Open(next);
        }
    }

    [Fact]
    public void JourneysNoticeAPopupThatThePlayerHasLost()
    {
        var watch = new PopupWatch();
        var below = Request("below");
        Engine.TurnSeconds(1);
        Request("above", stash: true);
        Engine.TurnSeconds(1);
        watch.Look();

        // Marks the lower popup as closing without removing it, which the next look must report.
        // The flag is reset so that the second fault is seen by itself.
        below.WillClose = true; // nobody has taken it away
        watch.Look();
        Assert.Contains("was closed", TakeError());
        below.WillClose = false;
        Stack.CurrentPopup!.Object.Active = false;
        watch.Look();
        // The hidden popup is looked at twice with three seconds between, so that the state has
        // lasted by the second look.
        Engine.TurnSeconds(3);
        watch.Look();
        Assert.Contains("nothing is above it", TakeError());
    }

    [Fact]
    public void OfTwoInOneFrameTheLaterIsShownAndUsable()
    {
        Request("first");
        Request("second");
        Engine.TurnSeconds(1);
        Assert.Equal("second", Shown);
        // Full scale and a lifted block show that the opening has run to its end. The first popup
        // is dropped without a report.
        Near(1, Stack.CurrentPopup!.Object.AllBelow<Image>().First().Object.Scale.X);
        Assert.False(Only<ContentBlockViewModel>().IsBlocking);
        Tap("Yes");
        Assert.Equal(["second yes"], _closed);
    }

    [Fact]
    public void OneWithoutAViewIsRefusedAndTheOldOneStays()
    {
        Request("old");
        Engine.TurnSeconds(1);
        Request("lost", popup: new LostPopupViewModel(Kernel.Events));
        Engine.TurnSeconds(1);
        Assert.Contains("LostPopup", TakeError());
        Assert.Equal("old", Shown);
        // The refused popup reports "no", so its opener isn't left waiting; the old one reports
        // nothing.
        Assert.Equal(["lost no"], _closed);
    }

    [Fact]
    public void OpeningOneDoesNotLiftTheBlockOfALoadingScreen()
    {
        var block = Only<ContentBlockViewModel>();
        Kernel.Events.Publish(new BlockContentClickEvent { block = true });
        Request("news");
        Engine.TurnSeconds(1);
        Assert.True(block.IsBlocking);
        // Blocks aren't counted: after two requests to block, a single release lifts it.
        Kernel.Events.Publish(new BlockContentClickEvent { block = true });
        Kernel.Events.Publish(new BlockContentClickEvent { block = false });
        Assert.False(block.IsBlocking);
    }

    [Fact]
    public void ClearingRemovesAllAtOnceAndLeavesNothingBlocked()
    {
        Request("one");
        Engine.TurnSeconds(0.1f); // in the middle of its opening
        Assert.True(Only<ContentBlockViewModel>().IsBlocking);
        Kernel.Events.Publish(new ClearPopupEvent());
        Engine.TurnSeconds(1);
        Assert.Null(Stack.CurrentPopup);
        Assert.False(Only<ContentBlockViewModel>().IsBlocking);
        // Clearing is no answer, so no opener is told.
        Assert.Empty(_closed);
    }
}
