namespace Velto;

/// <summary>Base of the ways in which an event's picture and name come in. Afterwards the picture breathes.</summary>
public abstract class EventTopHeaderMotionBase : Component
{
    const float BreathSeconds = 15,
        BreathScale = 1.1f,
        SettleSeconds = 1.25f;

    protected Label _termText = null!;
    protected MainButton _questButton = null!;
    protected VeltoRawImage _titleImage = null!,
        _headerImage = null!,
        _headerEffectImage = null!,
        _titleEffectImage = null!;
    bool _skipped;
    Action? _showComplete;
    Routine? _showCorotine;

    /// <summary>The frames in which the term and the button come in.</summary>
    protected EventTopUIMotion TermMotion => _termText.Object.GetAbove<EventTopUIMotion>()!;
    protected EventTopUIMotion QuestMotion => _questButton.Object.GetAbove<EventTopUIMotion>()!;

    /// <param name="titlePositionType">The layout has the name on the left.</param>
    public void Setup(
        Label termText,
        MainButton questButton,
        VeltoRawImage titleImage,
        VeltoRawImage headerImage,
        VeltoRawImage headerEffectImage,
        VeltoRawImage titleEffectImage,
        EventTopTitlePositionType titlePositionType
    )
    {
        _termText = termText;
        _questButton = questButton;
        _titleImage = titleImage;
        _headerImage = headerImage;
        _headerEffectImage = headerEffectImage;
        _titleEffectImage = titleEffectImage;
        var place = titleImage.Object.Offset;
        place.X = titlePositionType switch
        {
            EventTopTitlePositionType.RIGHT => -place.X,
            EventTopTitlePositionType.CENTER => 0,
            _ => place.X,
        };
        titleImage.Object.Offset = titleEffectImage.Object.Offset = place;
        Prepare();
    }

    /// <summary>Puts everything where the motion begins.</summary>
    protected abstract void Prepare();

    public void Show(Action? callback)
    {
        _showComplete = callback;
        if (_skipped)
            Skip();
        else
            _showCorotine = Run(ShowRoutine());
    }

    public abstract Routine ShowRoutine();

    protected void Complete()
    {
        var callback = _showComplete;
        _showComplete = null;
        callback?.Invoke();
    }

    public virtual void Skip()
    {
        _skipped = true;
        _showCorotine?.Stop();
        _showCorotine = null;
        Complete();
        foreach (var picture in (VeltoRawImage[])[_titleImage, _headerImage])
        {
            Tween.Stop(picture.Object);
            picture.Object.Scale = Vector3.One;
            picture.Object.Alpha = 1;
        }
        foreach (var block in (EventTopUIMotion[])[TermMotion, QuestMotion])
        {
            block.duration = 0;
            block.Show();
        }
        _headerEffectImage.Object.Active = _titleEffectImage.Object.Active = false;
        _headerImage.Object.ScaleTo(1, SettleSeconds).OnDone(Breathe);
    }

    protected void Breathe() => _headerImage.Object.ScaleTo(BreathScale, BreathSeconds, Ease.InOutSine).Repeat(back: true);
}
