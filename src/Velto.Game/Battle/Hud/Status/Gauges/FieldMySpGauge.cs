namespace Velto;

/// <summary>The SP at the player's own feet.</summary>
public class FieldMySpGauge : GaugeBase
{
    public override void OnChangeGaugeLength(float ratio) => FillTo(ratio);
}
