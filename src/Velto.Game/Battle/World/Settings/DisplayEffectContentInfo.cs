namespace Velto;

/// <summary>A flash over the screen: it blinks with the pauses of its list, or fades.</summary>
public class DisplayEffectContentInfo
{
    public Color color = new(1, 0, 0);
    public bool isBlink = true;
    public Sprite? sprite;
    public float[]? blinkList;
    public float duration;
    public Ease ease = Ease.Linear;
    public float delay;
}
