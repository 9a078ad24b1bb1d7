namespace Velto;

/// <summary>Base of the ways in which an event's picture and name come in. Afterwards the picture breathes.</summary>
public abstract class EventTopHeaderMotionBase : Component
{
    const float BreathSeconds = 15,
        BreathScale = 1.1f;

    protected EventTopUIMotion _termText = null!,
        _questButton = null!;
    protected SceneObject _titleImage = null!,
        _headerImage = null!,
        _headerEffectImage = null!,
        _titleEffectImage = null!;
    bool _skipped;

    public virtual void Setup(
        EventTopUIMotion termText,
        EventTopUIMotion questButton,
        SceneObject titleImage,
        SceneObject headerImage,
        SceneObject headerEffectImage,
        SceneObject titleEffectImage
    )
    {
        (_termText, _questButton, _titleImage, _headerImage, _headerEffectImage, _titleEffectImage) = (
            termText,
            questButton,
            titleImage,
            headerImage,
            headerEffectImage,
            titleEffectImage
        );
        titleImage.Alpha = headerImage.Alpha = headerEffectImage.Alpha = titleEffectImage.Alpha = 0;
        termText.Setup();
        questButton.Setup();
    }

    public async Routine Show()
    {
        if (_skipped)
            return;
        var entrance = Run(ShowRoutine());
        await Wait.Until(() => _skipped || entrance.IsEnded);
        _termText.Show();
        _questButton.Show();
    }

    protected abstract Routine ShowRoutine();

    public void Skip()
    {
        if (_skipped)
            return;
        _skipped = true;
        StopRoutines();
        foreach (var picture in (SceneObject[])[_titleImage, _headerImage])
        {
            Tween.Stop(picture);
            (picture.Scale, picture.Alpha) = (Vector3.One, 1);
        }
        _headerEffectImage.Active = _titleEffectImage.Active = false;
        _termText.Show();
        _questButton.Show();
        Breathe();
    }

    protected void Breathe() => _headerImage.ScaleTo(BreathScale, BreathSeconds, Ease.InOutSine).Repeat(back: true);
}
