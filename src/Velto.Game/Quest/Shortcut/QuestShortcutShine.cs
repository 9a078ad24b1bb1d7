namespace Velto;

/// <summary>A streak of light that sweeps over a picture now and then.</summary>
public class QuestShortcutShine : Component
{
    [Scene]
    Image _target;

    float _startPosY,
        _goalPosY,
        speed = 0.24f,
        _interval = 2,
        _startDelay;
    Ease ease = Ease.OutQuart;
    Tween? _seq;
    int _delayedId = -1;

    protected override void OnWake() => _target.Enabled = false;

    protected override void OnEnabled() => StartAnimation();

    protected override void OnDisabled() => StopAnimation();

    public void StartAnimation()
    {
        _target.Object.Offset = new(0, _startPosY);
        if (_seq is null)
            _delayedId = DelayedCall.Execute(_startDelay, Sweep, this);
    }

    void Sweep() =>
        _seq = new Sequence()
            .Then(() => _target.Enabled = true)
            .Then(_target.Object.MoveYTo(_goalPosY, speed, ease))
            .Then(() => _target.Enabled = false)
            .Pause(_interval)
            .Repeat();

    public void StopAnimation()
    {
        _target.Enabled = false;
        DelayedCall.Cancel(_delayedId);
        _seq?.Stop();
        _seq = null;
    }
}
