namespace Velto;

/// <summary>Counts the seconds until a hunt begins.</summary>
public class InGameHuntLoadingHeader : Component
{
    const int MOST_DOTS = 3,
        LAST_SECONDS = 3,
        ROUND_SECONDS = 10;
    const float DOTS_WIDTH = 40; // of the blanks behind the title, where they stand
    static readonly Vector3 FLAT = new(5, 0.2f, 1);

    [Scene]
    Label _titleText,
        _remaingTimeTitleText,
        _remaingTimeText,
        _remaingTimeAnimText,
        _dotText;

    [Scene]
    float _dotIntervalSec = 2;
    Tween? _remaingTimeAnimation;
    Routine? _dotAnimation;

    protected override void OnEnabled()
    {
        _dotText.Text = "";
        UpdateTitle(I18nHelper.Get("INGAME_HUNT_LOADING_TITLE_READY") + "   ");
        StartDotAnimation();
        _remaingTimeAnimText.Alpha = 0;
        _remaingTimeAnimText.Object.Scale = Vector3.One;
    }

    protected override void OnDisabled() => StopDotAnimation();

    public void UpdateTitle(string text)
    {
        _titleText.Text = text;
        _dotText.Object.SetAnchoredPosX(_titleText.TextSize.X / 2 - DOTS_WIDTH);
    }

    public void UpdateRemainingTime(int sec)
    {
        _remaingTimeText.Text = _remaingTimeAnimText.Text = $"{sec}";
        _remaingTimeAnimation?.Finish();
        _remaingTimeAnimText.Alpha = 1;
        _remaingTimeAnimation = (sec <= LAST_SECONDS || sec % ROUND_SECONDS == 0 ? Slam() : Tick()).OnDone(Rest);
        if (sec >= 1)
            return;
        UpdateTitle(I18nHelper.Get("INGAME_HUNT_LOADING_TITLE_START"));
        StopDotAnimation();
    }

    Sequence Tick()
    {
        var copy = _remaingTimeAnimText;
        copy.Object.Scale = new(1.1f);
        return new Sequence().For(copy).At(0, copy.Object.ScaleTo(1, 0.5f)).At(0, copy.FadeTo(0, 0.5f));
    }

    Sequence Slam()
    {
        var copy = _remaingTimeAnimText;
        copy.Object.Scale = FLAT;
        _remaingTimeText.Object.Scale = new(1.2f);
        return new Sequence()
            .For(copy)
            .At(0, copy.FadeTo(0, 0.4f, Ease.InQuad))
            .At(0, _remaingTimeText.Object.ScaleTo(1, 0.5f, Ease.Linear))
            .At(0, copy.Object.ScaleTo(1.3f, 0.15f))
            .At(0.15f, copy.Object.ScaleTo(1, 0.25f, Ease.InQuad));
    }

    void Rest()
    {
        _remaingTimeAnimText.Alpha = 0;
        _remaingTimeAnimText.Object.Scale = _remaingTimeText.Object.Scale = Vector3.One;
    }

    public void StartDotAnimation() => _dotAnimation ??= Run(DotAnimation());

    public void StopDotAnimation()
    {
        if (_dotAnimation is null)
            return;
        _dotAnimation.Stop();
        _dotAnimation = null;
        _dotText.Object.Active = false;
    }

    async Routine DotAnimation()
    {
        while (true)
        {
            await Wait.Seconds(_dotIntervalSec);
            _dotText.Text = _dotText.Text.Length >= MOST_DOTS ? "" : _dotText.Text + ".";
        }
    }

    public void Hide(Action? onComplete)
    {
        if (!IsRunning)
        {
            onComplete?.Invoke();
            return;
        }
        _remaingTimeAnimation?.Finish();
        StopDotAnimation();
        var exit = new Sequence().For(this);
        FlyAway(exit, _titleText, at: 0, scale: 1.5f, seconds: 0.2f);
        FlyAway(exit, _remaingTimeTitleText, at: 0.1f, scale: 1.5f, seconds: 0.2f);
        FlyAway(exit, _remaingTimeText, at: 0.2f, scale: 3, seconds: 0.3f);
        exit.OnDone(() => onComplete?.Invoke());
    }

    static void FlyAway(Sequence exit, Label text, float at, float scale, float seconds) =>
        exit.At(at, text.Object.ScaleTo(scale, seconds)).At(at, text.FadeTo(0, seconds));
}
