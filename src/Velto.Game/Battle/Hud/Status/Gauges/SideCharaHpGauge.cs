namespace Velto;

/// <summary>The hit points of an enemy whom the player doesn't fight just now.</summary>
public class SideCharaHpGauge : GaugeBase
{
    public override void OnChangeGaugeLength(float ratio) => FillTo(ratio);
}
