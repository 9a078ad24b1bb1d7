namespace Velto;

/// <summary>Says that the player has never had it before.</summary>
public class GachaNewMark : Component
{
    protected override void OnWake() => Object.ScaleTo(1.08f, 0.6f, Ease.InOutSine).Repeat(back: true);
}
