using static Velto.SkillTreeDefine;

namespace Velto;

/// <summary>The eye above the tree: dragged, zoomed and swiped by the player, flown when the tree opens and while nodes are learnt.</summary>
public class SkillTreeCameraController : Component
{
    const float FIELD_OF_VIEW = 60,
        NEAR_PITCH = 40,
        FAR_PITCH = 90,
        FLIGHT_SECONDS = 1,
        STEP_SECONDS = 0.3f,
        HALF_HEIGHT = 0.5f;

    public static readonly float MAX_Y = 1.15f,
        MIN_Y = 0.4f;
    static readonly float MAX_X = 0.2f,
        MIN_X = -0.2f;
    static readonly Vector3 START_POSITION = new(0, MAX_Y, 0);

    Camera? _worldCamera;
    Vector3 _beforeAnimationPosition,
        _tapNodePosition;
    Quaternion _beforeAnimationRotate;
    bool _looksAtTarget;

    static SkillTreeViewManager Manager => SkillTreeViewManager.Instance;

    // Not while the guide leads him, nor while he chooses another weapon: the overlay would leave with the tree that he no longer sees.
    bool IsFree => IsRunning && TutorialView.Instance?.IsForceTutorial() != true;

    public Camera WorldCamera => _worldCamera.Live ?? (_worldCamera = CreateCamera());
    public float MaxY => MAX_Y;
    public float MinY => MIN_Y;

    public float GetMaxX() => MAX_X;

    public float GetMinX() => MIN_X;

    public float GetMaxZ() => Math.Clamp(Depth + 0.3f, 0, 0.3f);

    public float GetMinZ() => Math.Clamp(Depth - 0.3f, -0.9f, -0.3f);

    float Depth => (Object.Position.Y - MAX_Y) / MAX_Y;

    Camera CreateCamera()
    {
        var camera = ShellCameras.Film(Object.Parent!, Object, FIELD_OF_VIEW);
        camera.Near = 0.3f; // a zoom aims at what is this far under the cursor
        camera.Far = 20;
        camera.Background = Color.Black;
        camera.PicturesInOrder = true;
        return camera;
    }

    protected override void OnWake()
    {
        _ = WorldCamera;
        Manager.CameraController = this;
    }

    // After the tweens, and before the labels that follow the nodes.
    protected override void OnLateFrame()
    {
        if (_looksAtTarget)
            LookAtTarget();
        var at = Object.Position;
        Object.Position = new(Math.Clamp(at.X, GetMinX(), GetMaxX()), at.Y, Math.Clamp(at.Z, GetMinZ(), GetMaxZ()));
    }

    public void Reset()
    {
        Tween.Stop(Object);
        _looksAtTarget = false;
        Manager.CameraMode = CameraMode.FAR;
        Object.Position = START_POSITION;
        Object.Rotation = Pitched(FAR_PITCH);
    }

    static Quaternion Pitched(float degrees) => Turn.Degrees(degrees, 0, 0);

    // ---- by the player

    /// <summary>The place of the tree's plane that is seen at a point of the screen; what lies beyond the horizon is very far ahead.</summary>
    public Vector2 ToGround(Vector2 point)
    {
        var eye = Object.WorldPosition;
        var ray = WorldCamera.ToWorld(point, 1) - eye;
        var reach = eye.Y / Math.Max(-ray.Y, 0.01f);
        return new Vector2(eye.X, eye.Z) + new Vector2(ray.X, ray.Z) * reach;
    }

    /// <param name="diff">To the right and ahead.</param>
    /// <param name="speed">The longest way at once.</param>
    public void Drag(Vector2 diff, float speed)
    {
        if (!IsFree || diff == default)
            return;
        var way = diff.Length() > speed ? Vector2.Normalize(diff) * speed : diff;
        Object.Position += new Vector3(way.X, 0, way.Y);
    }

    public void ZoomIn(float rate, Vector3 center)
    {
        if (!IsFree)
            return;
        Zoom(rate, center.X, center.Z - 0.3f);
        if (Object.Position.Y <= MAX_Y * HALF_HEIGHT)
            Manager.CameraMode = CameraMode.NEAR;
    }

    public void ZoomOut(float rate, Vector3 center)
    {
        if (!IsFree)
            return;
        Zoom(rate, center.X, center.Z);
        if (Object.Position.Y > MAX_Y * HALF_HEIGHT)
            Manager.CameraMode = CameraMode.FAR;
    }

    void Zoom(float rate, float x, float z)
    {
        rate = Math.Clamp(rate, 0, 1);
        Object.Position = new(float.Lerp(START_POSITION.X, x, rate), float.Lerp(MAX_Y, MIN_Y, rate), float.Lerp(START_POSITION.Z, z, rate));
        Object.Rotation = Pitched(float.Lerp(FAR_PITCH, NEAR_PITCH, rate));
    }

    public void Swipe(Vector3 end, float duration)
    {
        if (IsFree)
            Object.MoveTo(Object.Position + end, duration);
    }

    // ---- flights

    public void FirstAnimation(Action? onComplete) => Fly(new(0, MIN_Y, -0.7f), NEAR_PITCH, CameraMode.NEAR, onComplete);

    public void LookDownAnimation(Action? onComplete) => Fly(START_POSITION, FAR_PITCH, CameraMode.FAR, onComplete);

    public void SkillNodeTargetingAnimation(Action? onComplete) => Fly(new(-0.2f, MIN_Y, -0.1f), NEAR_PITCH, CameraMode.NEAR, onComplete);

    void Fly(Vector3 to, float pitch, CameraMode mode, Action? onComplete) =>
        new Sequence()
            .Then(Object.MoveTo(to, FLIGHT_SECONDS).OnDone(() => Manager.CameraMode = mode))
            .With(Object.TurnTo(Pitched(pitch), FLIGHT_SECONDS))
            .For(Object)
            .OnDone(() => onComplete?.Invoke());

    // ---- while nodes are learnt

    public void CompleteAnimationFirstStep(Vector3 tapNodePosition)
    {
        Tween.Stop(Object);
        _beforeAnimationPosition = Object.Position;
        _beforeAnimationRotate = Object.Rotation;
        _tapNodePosition = tapNodePosition;
        Object.MoveTo(new Vector3(tapNodePosition.X, MIN_Y, tapNodePosition.Z - 0.26f), STEP_SECONDS);
        _looksAtTarget = true;
    }

    public void CompleteAnimationSecondStep(Vector3 start, bool isBirdView)
    {
        if (isBirdView)
        {
            _looksAtTarget = false;
            Object.MoveTo(START_POSITION, STEP_SECONDS);
            Object.TurnTo(Pitched(FAR_PITCH), STEP_SECONDS);
        }
        else if (start != _tapNodePosition)
        {
            var beyond = Vector3.Normalize(start - _tapNodePosition) * 0.2f;
            Object.MoveTo(new Vector3(start.X + beyond.X, 0.45f, start.Z + beyond.Z), STEP_SECONDS);
        }
    }

    public void CompleteAnimationEnd()
    {
        _looksAtTarget = false;
        Object.MoveTo(_beforeAnimationPosition, STEP_SECONDS);
        Object.TurnTo(_beforeAnimationRotate, STEP_SECONDS);
    }

    public void LookAtTarget() => Object.LookAt(_tapNodePosition);

    /// <summary>Forgetting the tree needs no flight.</summary>
    [Spare]
    public void ResetAnimation() { }
}
