namespace Velto;

/// <summary>The pin over a character that is aimed at; it drops in with a spin.</summary>
public class TargetedMarker : Component
{
    const float SPIN = 0.4f,
        DROP = 0.3f,
        FADE = 0.2f;

    [Scene]
    Image _markerImage;

    public float _markerInitPosY = 60;
    public float _markerShowPosY;

    public bool IsEnabled { get; private set; }

    SceneObject _markerRectTr => _markerImage.Object;

    protected override void OnWake() => _markerImage.Enabled = false;

    public void Show()
    {
        if (IsEnabled)
            return;
        IsEnabled = true;
        Tween.Finish(this);
        Spin(180);
        _markerRectTr.Offset = _markerRectTr.Offset with { Y = _markerInitPosY };
        _markerImage.Color = _markerImage.Color with { A = 0 };
        _markerImage.Enabled = true;
        new Sequence()
            .For(this)
            .Then(Tween.Value(180, 540, SPIN, Spin, Ease.OutCubic))
            .With(_markerImage.FadeTo(1, DROP))
            .With(_markerRectTr.MoveYTo(_markerShowPosY, DROP))
            .OnDone(() => Spin(0));
    }

    public void Hide()
    {
        if (!IsEnabled)
            return;
        IsEnabled = false;
        Tween.Finish(this);
        _markerImage.FadeTo(0, FADE).Tag(this).OnDone(() => _markerImage.Enabled = false);
    }

    void Spin(float degrees) => _markerRectTr.Rotation = Turn.Degrees(0, degrees, 0);
}
