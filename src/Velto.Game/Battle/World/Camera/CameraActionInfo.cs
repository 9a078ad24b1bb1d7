namespace Velto;

/// <summary>One camera action and its way back; it starts from the player's character, or else from where the camera is.</summary>
public class CameraActionInfo
{
    public float duration;
    public float endDuration = 0.24f;
    public Ease ease = Ease.OutSine;
    public Ease endEease = Ease.OutSine;
    public Vector3 pos;
    public Vector3 rotate;
    public float delay;
    public float endDelay;
    public bool isInitCharaPosition;
}
