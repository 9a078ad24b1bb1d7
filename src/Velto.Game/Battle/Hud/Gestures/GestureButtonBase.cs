namespace Velto;

/// <summary>A button of the battle: tells taps, long taps and their cancelling apart.</summary>
public class GestureButtonBase : InGameViewModuleBase, IPress, IHover
{
    Button? _button;
    bool _isPointerUp;
    protected float _longTapThreshold = 0.3f;
    bool _isLongTapStarted;
    int _longTapStartWaitCallId = -1;

    public event Action? onClickAction;
    public event Action? onCancelClickAction;
    public event Action? onLongTapAction;
    public event Action? onLongTapStartAction;
    public event Action? onCancelLongTapAction;
    public event Action? onStartTapAction;
    public event Action? onEndTapAction;
    public event Action? onEnterAction;
    public event Action? onExitAction;
    public event Action? onPointerUpAction;

    /// <summary>The pointer has left the button during this press.</summary>
    public bool IsExit { get; set; }

    /// <summary>From the press to its release, wherever the pointer is.</summary>
    public bool IsHeld { get; private set; }

    bool KnowsLongTaps => onLongTapStartAction is not null || onLongTapAction is not null || onCancelLongTapAction is not null;

    protected virtual bool TakesLongTaps => IsInteractable();

    public Button Button => _button = _button.Live ?? Object.GetOrAdd<Button>();

    protected override void OnWake() => OnAwake();

    protected virtual void OnAwake() { }

    public bool IsInteractable() => Button.Interactable;

    public void SetInteractable(bool interactable) => Button.Interactable = interactable;

    public virtual void OnPointerDown(PointerEvent e)
    {
        IsHeld = true;
        OnPointerDownGesture(e);
        _isPointerUp = false;
        _OnPointerDown();
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        IsHeld = false;
        OnPointerUpGesture(e);
        onPointerUpAction?.Invoke();
        _isPointerUp = true;
        _OnPointerUp();
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        if (!_isPointerUp)
            IsExit = true;
        onExitAction?.Invoke();
        _OnPointerExit();
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        onEnterAction?.Invoke();
        IsExit = false;
        _OnPointerEnter();
    }

    public void OnPointerDownGesture(PointerEvent e)
    {
        if (!InGameGestureManager.Instance.IsGestureEnabled)
            return;
        ExecuteStartTap();
        _longTapStartWaitCallId = DelayedCall.Execute(_longTapThreshold, StartLongTap, this);
    }

    // A long tap that has begun gets its end even in a flick, or the character would gather or wait for ever.
    public void OnPointerUpGesture(PointerEvent e)
    {
        if (_isLongTapStarted)
            EndLongTap(e);
        else if (!InGameGestureManager.Instance.IsFlicked)
            EndShortTap();
        ExecuteEndTap();
        DelayedCall.Cancel(_longTapStartWaitCallId);
        _isLongTapStarted = false;
    }

    public void ExecuteTap()
    {
        if (!IsInteractable())
            return;
        onClickAction?.Invoke();
        _OnClick();
    }

    public void ExecuteCancelTap()
    {
        onCancelClickAction?.Invoke();
        _OnClickCancel();
    }

    public virtual void ExecuteLongTapStart()
    {
        if (!IsInteractable())
            return;
        onLongTapStartAction?.Invoke();
        _OnLongTapStart();
    }

    public void ExecuteLongTap()
    {
        onLongTapAction?.Invoke();
        _OnLongTap();
    }

    public void ExecuteCancelLongTap()
    {
        onCancelLongTapAction?.Invoke();
        _OnCancelLongTap();
    }

    public void ExecuteStartTap()
    {
        if (IsInteractable())
            onStartTapAction?.Invoke();
    }

    public void ExecuteEndTap() => onEndTapAction?.Invoke();

    protected virtual void _OnClick() { }

    protected virtual void _OnClickCancel() { }

    protected virtual void _OnLongTap() { }

    protected virtual void _OnLongTapStart() { }

    protected virtual void _OnCancelLongTap() { }

    protected virtual void _OnPointerDown() { }

    protected virtual void _OnPointerEnter() { }

    protected virtual void _OnPointerExit() { }

    protected virtual void _OnPointerUp() { }

    // Where nobody waits for a long tap, a slow one is a tap like any other. What never began must not end either:
    // the end of a long tap strikes the special skill, also one for which auto play is still waiting.
    void StartLongTap()
    {
        if (!KnowsLongTaps || !TakesLongTaps || !InGameGestureManager.Instance.IsGestureEnabled)
            return;
        ExecuteLongTapStart();
        _isLongTapStarted = true;
    }

    void EndLongTap(PointerEvent e)
    {
        if (e.Hits.Any(hit => Sight.IsBelow(hit, Object)))
            ExecuteLongTap();
        else
            ExecuteCancelLongTap();
    }

    void EndShortTap()
    {
        if (IsExit)
            ExecuteCancelTap();
        else
            ExecuteTap();
    }
}
