namespace Velto;

/// <summary>A push of the camera towards somebody, and its way back.</summary>
public class CameraTracInfo
{
    /// <summary>How much of the way to him it goes.</summary>
    public float distanceRate;
    public float duration;
    public float stopTime;
    public float resetDuration;
    public Ease ease;
}
