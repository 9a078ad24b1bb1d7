namespace Velto;

/// <summary>A light that runs over the new level.</summary>
public class WeaponLiberateResultPopupAnimation : Component
{
    const string PLAY = "Play";

    [Scene]
    Animator _animator;

    [Scene]
    Image _shine;

    Action? _callback;

    protected override void OnWake() => _animator.Name(PLAY, Timeline);

    Tween Timeline()
    {
        var shine = _shine.Object;
        shine.Alpha = 0;
        shine.Scale = new(0.3f, 1, 1);
        return new Sequence()
            .At(0.1f, PlaySE)
            .With(shine.FadeTo(1, 0.15f))
            .With(shine.ScaleTo(1, 0.45f, Ease.OutCubic))
            .At(0.45f, shine.FadeTo(0, 0.35f))
            .Then(OnCompeteLiberateAnimation)
            .For(this);
    }

    public void Play(Action? callback)
    {
        _callback = callback;
        _animator.Play(PLAY);
    }

    public void OnCompeteLiberateAnimation() => _callback?.Invoke();

    public void PlaySE() => VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.LEVEL_UP, false);
}
