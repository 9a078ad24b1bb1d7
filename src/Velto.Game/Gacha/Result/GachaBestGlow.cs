namespace Velto;

/// <summary>The light behind the rarest of what was drawn.</summary>
public class GachaBestGlow : Component
{
    protected override void OnWake() => Object.FadeTo(0.55f, 1.2f, Ease.InOutSine).Repeat(back: true);
}
