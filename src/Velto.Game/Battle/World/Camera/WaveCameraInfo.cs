namespace Velto;

/// <summary>Where the camera is when a wave starts.</summary>
public class WaveCameraInfo
{
    public Vector3 startPos;
    public Vector3 goalPos;
    public Ease ease = Ease.Linear;
}
