namespace Velto;

/// <summary>How a number of damage or recovery appears and drifts.</summary>
public class DamageStateMovementInfo
{
    public float initScale = 1.2f;
    public float scaleDuration = 0.12f;
    public Ease scaleEase = Ease.OutQuart;
    public Vector2 relativeMovePos = new(0, 10);
    public Ease moveEase = Ease.Linear;
    public float duration = 0.8f;
}
