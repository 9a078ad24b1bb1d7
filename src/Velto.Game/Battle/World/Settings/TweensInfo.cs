namespace Velto;

/// <summary>The time and easing of a group of movements that start one after the other.</summary>
public class TweensInfo
{
    public float duration = 0.3f;
    public Ease ease = Ease.OutQuart;
    public float baseDelay;
    public float intervalDelay;
}
