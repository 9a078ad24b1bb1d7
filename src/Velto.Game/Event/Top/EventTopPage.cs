namespace Velto;

/// <summary>Base of the top pages: at the first visit they tell how the event works, then they come in piece by piece.</summary>
public abstract class EventTopPage : QuestSubContentBase
{
    protected const float PauseSeconds = 0.25f;

    [Scene]
    protected VeltoButtonBase _skipButton;

    protected EventTopData _eventData = null!;
    IEventTopViewDelegate _target = null!;

    static Kernel Kernel => Engine.Current.Kernel;

    protected void Setup(EventTopData eventData, IEventTopViewDelegate target, Action skip)
    {
        _eventData = eventData;
        _target = target;
        _skipButton.OnClickHandler = skip;
    }

    public override void ShowAfter() => Run(Present());

    public override void Hide() => StopRoutines();

    async Routine Present()
    {
        if (!_eventData.IsFirstOpened)
            await InitialShowHowToPlay();
        await Enter();
    }

    // One popup would take the place of the other, so the explanation waits its turn. Between two that follow each other there is none for a moment.
    async Routine InitialShowHowToPlay()
    {
        var quiet = 0;
        while (quiet < 2)
        {
            await Wait.Seconds(PauseSeconds / 2);
            quiet = IsOccupied() ? 0 : quiet + 1;
        }
        ShowHowToPlay();
        await Wait.Until(() => _eventData.IsFirstOpened);
    }

    static bool IsOccupied() =>
        Kernel.Container.Manager<PopupManagerViewModel>().First is { CurrentPopup: not null }
        || Kernel.Container.Manager<LoadingViewModel>().First is { ConnectingDisplayData: not null };

    protected virtual void ShowHowToPlay() => _target.OnShowHowToPlay(_eventData);

    protected abstract Routine Enter();
}
