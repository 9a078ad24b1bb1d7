namespace Velto;

/// <summary>A strategy's picture that spins up in the field for a moment, facing the camera.</summary>
[Spare]
public class InGameStrategyFieldIcon : Component
{
    [Scene]
    Image _bgImage,
        _typeImage;

    SceneObject? _cameraTr;
    bool _isInitialized,
        _isDisabled;
    Tween? _sequence;

    protected override void OnWake() => Hide();

    protected override void OnFrame()
    {
        if (_cameraTr.Live is { } camera && _bgImage.Enabled && !_isDisabled)
            Object.LookAt(Object.WorldPosition * 2 - camera.WorldPosition);
    }

    public void Initialize(Vector3 position)
    {
        _isInitialized = true;
        Object.Position = position;
        _cameraTr = _cameraTr.Live ?? InGameView.World.GetActiveCamera()?.Object;
    }

    public void Show(Vector3 position, BattleAiType aiType)
    {
        if (_isDisabled)
            return;
        if (!_isInitialized)
            Initialize(position);
        var back = _bgImage.Object;
        back.Scale = Vector3.Zero;
        back.Angle = -90;
        SetSprite(aiType);
        _bgImage.Enabled = _typeImage.Enabled = true;
        _sequence?.Stop();
        _sequence = new Sequence()
            .Then(back.ScaleTo(1, 0.3f, Ease.OutBack))
            .With(back.TurnTo(0, 0.2f))
            .Pause(0.5f)
            .Then(back.ScaleTo(0, 0.1f))
            .OnDone(Hide);
    }

    public void SetSprite(BattleAiType type) => _typeImage.Sprite = StrategyLook.Of(type)?.Sprite ?? _typeImage.Sprite;

    public void Hide() => _bgImage.Enabled = _typeImage.Enabled = false;

    public void Disable() => _isDisabled = true;
}
