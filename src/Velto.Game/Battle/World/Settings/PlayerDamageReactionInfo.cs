namespace Velto;

/// <summary>How a player's character is thrown back by a hit and returns.</summary>
public class PlayerDamageReactionInfo
{
    public float damageMoveDuration = 0.3f;
    public Ease damageMoveEase = Ease.OutQuart;
    public Vector3 damageMoveDistance = new(0, 0, -2);
    public float comebackDuration = 0.3f;
    public Ease comebackEase = Ease.Linear;
    public float stayTime = 0.2f;
    public float outTime = 0.3f;
    public Color coverColor = new(1, 0, 0);
}
