namespace Velto;

/// <summary>The camera's path after a wave.</summary>
public class WaveResultCameraInfo
{
    public bool isChase;
    public ChaseData? chaseData;
    public List<TransformAnimation> animations = [];
    public Vector3 startPos;
    public Vector3 startAngle;

    /// <summary>The places are measured from the user who is chased, z to his front: after a wave he may stand anywhere.</summary>
    public bool isAroundUser;
}
