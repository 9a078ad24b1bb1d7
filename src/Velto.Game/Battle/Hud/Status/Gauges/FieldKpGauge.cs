namespace Velto;

/// <summary>The KP that go with a fighter.</summary>
public class FieldKpGauge : GaugeBase
{
    [Scene(Optional = true)]
    Graphic? _successQuick;

    protected override void OnWake() => _successQuick.Live?.Enabled = false;

    public override void OnChangeGaugeLength(float ratio) => FillTo(ratio);

    public void SuccessQuick()
    {
        if (_successQuick.Live is { } mark)
            QuickMark.Rise(mark);
    }
}
