namespace Velto;

/// <summary>Base of the calendars of daily gifts: the days, a stamp on today's, and those who present it. The first tap skips the entrance, later ones the lines.</summary>
public abstract class CalendarBoard : Component
{
    [Scene]
    protected Label _title,
        _term;

    [Scene]
    protected SceneObject _calenderContainer,
        _stage;

    [Scene]
    SceneObject _tapView;

    [Scene]
    VeltoButtonBase _closeButton,
        _skipButton;

    Routine? _showRoutine;
    bool _skipped;

    protected abstract PresentingHost Presenters { get; }

    protected virtual float SecondsBeforeLines => 0;

    protected abstract Routine Enter();
    protected abstract Routine ShowRewards();
    protected abstract void Close();

    protected override void OnWake() => _skipButton.OnClickHandler = Skip;

    public void Show() => _showRoutine = Run(ShowAll());

    async Routine ShowAll()
    {
        await Enter();
        await Wait.Seconds(0.1f);
        // Whoever skips the entrance doesn't stop these.
        await Run(ShowRewards());
        await Run(Presenters.Show());
        await Wait.Seconds(SecondsBeforeLines);
        _skipped = true;
        await Speak();
    }

    async Routine Speak()
    {
        _tapView.Active = true;
        await Presenters.ShowMessage();
        ShowResultReady();
    }

    public void Skip()
    {
        if (_showRoutine is null)
            return; // it is still being loaded
        if (_skipped)
            Presenters.SkipMessage();
        else
            Run(SkipFirst());
        _skipped = true;
    }

    async Routine SkipFirst()
    {
        _showRoutine?.Stop();
        OnEntranceSkipped();
        Run(Presenters.Show());
        Run(ShowRewards());
        await Speak();
    }

    protected virtual void OnEntranceSkipped()
    {
        Tween.Stop(_calenderContainer);
        _calenderContainer.Scale = Vector3.One;
        _calenderContainer.Alpha = 1;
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
