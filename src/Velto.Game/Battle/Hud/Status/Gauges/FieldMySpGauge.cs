namespace Velto;

/// <summary>The SP over the player's own head.</summary>
[Spare]
public class FieldMySpGauge : GaugeBase
{
    public override void OnChangeGaugeLength(float ratio) => FillTo(ratio);
}
