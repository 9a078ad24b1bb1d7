namespace Velto;

/// <summary>Invites the player to join a cross with an upward flick.</summary>
public class ZorvSign : Component
{
    const string State = "ZorvText";
    const float RiseTime = 0.6f;

    [Scene]
    SceneObject _root,
        _zorvGroup;

    [Scene]
    Image _arrow;

    [Scene]
    Animator _textAnimator;

    protected override void OnWake()
    {
        _textAnimator.Name(State, Spring);
        Hide();
    }

    public void Show()
    {
        StopTweens();
        _root.Active = _arrow.Object.Active = true;
        _textAnimator.Play(State);
        _root.Offset = _arrow.Object.Offset = default;
        _zorvGroup.Alpha = 1;
        _arrow.Color = Color.White;
        _arrow.Object.MoveYTo(98, RiseTime, Ease.OutSine).Repeat();
        _arrow.FadeTo(0, RiseTime, Ease.OutSine).Repeat();
        _zorvGroup.FadeTo(0.6f, 0.2f, Ease.OutSine).Repeat();
        _root.Shake(RiseTime, new(5, 5, 0)).Repeat();
        Object.PlayHudEffect(EffectDefine.EF_UI_SKILLFLASH_01, scale: 250);
    }

    public void Hide()
    {
        StopTweens();
        _root.Active = _arrow.Object.Active = false;
    }

    Tween Spring()
    {
        _zorvGroup.Scale = new(0.3f);
        return _zorvGroup.ScaleTo(1, 0.25f, Ease.OutBack);
    }

    void StopTweens()
    {
        foreach (var target in (object[])[_root, _zorvGroup, _arrow, _arrow.Object])
            Tween.Stop(target);
    }
}
