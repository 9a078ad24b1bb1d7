namespace Velto;

/// <summary>How the picture of a special skill's cut-in moves.</summary>
public class CutinMotionInfo
{
    public Vector3 ltPos;
    public Vector3 rtPos;
    public Vector3 rbPos;
    public Vector3 lbPos;
    public Vector2 startUpAnchorPos = new(0, 213.7f);
    public Vector2 goalUpAnchorPos = new(0, 409);
    public Vector3 startUpAngle = new(0, 0, 35.4f);
    public Vector3 goalUpAngle = new(0, 0, 31.6f);
    public Vector2 _startDownAnchorPos = new(0, 243.3f);
    public Vector2 _goalDownAnchorPos = new(0, 60.5f);
    public Vector3 _startDownAngle = new(0, 0, 215.3f);
    public Vector3 _goalDownAngle = new(0, 0, 218.4f);
    public Vector2 mainImageOffset;
    public float wait = 0.3f;
    public float mainImageDuration = 1.3f;
    public float cutinDuration = 0.3f;
    public float crossCutinDuration = 0.1f;
    public Ease ease = Ease.OutQuint;
    public float coverDuration = 0.25f;
    public float crossDelay = 0.01f;
    public float thumbScale = 4;
    public Vector2 thumbAnchorPosition;
}
