namespace Velto;

/// <summary>The word that lies on a boss's gauge while it is broken, and its echo.</summary>
public class BossBreakUIEffect : Component
{
    const float Away = 80;

    [Scene]
    Image _breakMainText,
        _breakBehindText;

    [Scene]
    SceneObject _rootRectTr;
    Tween? _breakEffectSequence;
    float _textDelay = 0.5f;

    /// <summary>What trembles at the break, when that is more than the word.</summary>
    public SceneObject Root
    {
        set => _rootRectTr = value;
    }

    public void StartShowEffect()
    {
        _breakEffectSequence?.Finish();
        var main = _breakMainText;
        var behind = _breakBehindText;
        Place(x: Away, isEnabled: true);
        main.Alpha = behind.Alpha = 0;
        _breakEffectSequence = new Sequence()
            .At(0, _rootRectTr.Shake(0.3f, new(100, 100, 0), perSecond: 100))
            .At(_textDelay + 0.2f, main.FadeTo(1, 0.08f, Ease.OutCirc))
            .At(_textDelay + 0.2f, main.Object.MoveXTo(0, 0.1f, Ease.OutCirc))
            .At(_textDelay + 0.22f, behind.FadeTo(0.5f, 0.09f))
            .At(_textDelay + 0.24f, behind.Object.MoveXTo(0, 0.4f, Ease.OutCirc))
            .At(_textDelay + 0.32f, behind.FadeTo(0, 0.3f, Ease.OutCirc));
    }

    public void StartHideEffect()
    {
        _breakEffectSequence?.Finish();
        var main = _breakMainText;
        var behind = _breakBehindText;
        _breakEffectSequence = new Sequence()
            .At(0, main.FadeTo(0, 0.25f, Ease.OutCirc))
            .At(0, main.Object.MoveXTo(-Away, 0.32f, Ease.OutCirc))
            .At(0, behind.FadeTo(0.5f, 0.01f))
            .At(0, behind.Object.MoveXTo(-Away, 0.4f, Ease.InOutCubic))
            .At(0.05f, behind.FadeTo(0, 0.2f, Ease.InOutCubic))
            .OnDone(() => Place(x: 0, isEnabled: false));
    }

    void Place(float x, bool isEnabled)
    {
        _breakMainText.Object.Offset = _breakBehindText.Object.Offset = new(x, 0);
        _breakMainText.Enabled = _breakBehindText.Enabled = isEnabled;
    }
}
