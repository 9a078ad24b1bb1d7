namespace Velto;

/// <summary>The time and easing of one movement.</summary>
public class TweenInfo
{
    public float duration;
    public Ease ease;
    public float delay;
}
