namespace Velto;

/// <summary>A flight of the labyrinth's camera: one path for its place and one for its look, which end together.</summary>
public class LabyrinthCameraTweenInfo
{
    public Vector3 positionTargetStartPosition;
    public Vector3[] positionTargetWayPoints = [];
    public float positionTweenDelay;
    public bool usePositionAnimationCurve;
    public Ease positionEase = Ease.InOutSine;
    public Func<float, float>? positionEaseCurve;
    public Vector3 lookatTargetStartPosition;
    public Vector3[] lookatTargetWayPoints = [];
    public float lookatTweenDelay;
    public bool useLookatAnimationCurve;
    public Ease lookatEase = Ease.InOutSine;
    public Func<float, float>? lookatEaseCurve;
    public float duration;
}
