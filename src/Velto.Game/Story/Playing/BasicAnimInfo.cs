namespace Velto;

/// <summary>The timing of a simple animation.</summary>
public class BasicAnimInfo
{
    public float duration = 0.5f;
    public Ease ease = Ease.OutBack;
    public float delay;
}
