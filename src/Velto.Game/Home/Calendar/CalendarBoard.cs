namespace Velto;

/// <summary>Base of the boards of daily gifts: the days, a stamp on today's, and those who present it. The first tap skips the entrance, later ones the lines.</summary>
public abstract class CalendarBoard : Component
{
    [Scene]
    protected Label _title,
        _term;

    [Scene]
    protected CalendarDays _rewards;

    [Scene]
    protected SceneObject _calenderContainer,
        _stage;

    [Scene]
    SceneObject _tapView;

    [Scene]
    VeltoButtonBase _closeButton,
        _skipButton;

    PresentingCharacter _character = null!;
    Sequence? _entrance;
    bool _skipped;

    protected override void OnWake() => (Object.Alpha, _skipButton.OnClickHandler) = (0, Skip);

    /// <summary>Without its presenters or effects the board still shows what the player has got.</summary>
    protected async Routine Load(PresentingCharacter character, Routine loading, Action<bool>? onLoaded)
    {
        _character = character;
        await HomeEffects.LoadEffects(HomeEffects.BOARD_EFFECTS);
        await loading;
        onLoaded.SafeInvoke(true);
    }

    protected abstract Sequence Entrance();
    protected abstract void Close();

    public void Show() => Run(ShowAll());

    async Routine ShowAll()
    {
        Object.Alpha = 1;
        _entrance = Entrance().Pause(0.1f);
        await Wait.Until(() => !_entrance.IsRunning);
        if (_rewards.StampToday())
        {
            var until = Clock.Now + 1;
            await Wait.Until(() => _skipped || Clock.Now >= until);
        }
        _skipped = true;
        OnStamped();
        await _character.Show();
        _tapView.Active = true;
        await _character.ShowMessage();
        ShowResultReady();
    }

    protected virtual void OnStamped() { }

    void Skip()
    {
        if (_skipped)
            _character.SkipMessage();
        else if (_entrance is { IsRunning: true })
            _entrance.Finish();
        _skipped = _entrance is not null;
    }

    void ShowResultReady()
    {
        _skipButton.Object.Active = _tapView.Active = false;
        _closeButton.Object.Active = true;
        _closeButton.OnClickHandler = () =>
        {
            _closeButton.Object.Active = false;
            Close();
        };
    }
}
