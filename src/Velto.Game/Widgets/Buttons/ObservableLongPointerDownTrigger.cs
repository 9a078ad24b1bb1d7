using R3;

namespace Velto;

/// <summary>Tells when the pointer stays down for a while. It goes by real time, so it works while the game is paused.</summary>
public class ObservableLongPointerDownTrigger : Component, IPress, IHover
{
    public float IntervalSecond = 1;
    readonly Subject<Unit> _onLongPointerDown = new();
    double? _raiseTime;

    public Observable<Unit> OnLongPointerDownAsObservable() => _onLongPointerDown;

    protected override void OnFrame() => RaiseWhenDue();

    public void OnPointerDown(PointerEvent e) => _raiseTime = Clock.RealNow + IntervalSecond;

    public void OnPointerUp(PointerEvent e)
    {
        RaiseWhenDue();
        _raiseTime = null;
    }

    public void OnPointerEnter(PointerEvent e) { }

    public void OnPointerExit(PointerEvent e) => _raiseTime = null;

    protected override void OnDestroyed() => _onLongPointerDown.OnCompleted();

    void RaiseWhenDue()
    {
        if (!(Clock.RealNow >= _raiseTime))
            return;
        _raiseTime = null;
        _onLongPointerDown.OnNext(Unit.Default);
    }
}
