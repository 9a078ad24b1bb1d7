namespace Velto.Tools;

/// <summary>The world of the check scene, with the rig of its camera.</summary>
public class InGameCheckWorldRoot : Component
{
    public enum CameraMode
    {
        NONE,

        /// <summary>The camera faces whoever is shown.</summary>
        LOOKAT,

        /// <summary>Drags and pinches move the camera.</summary>
        MOVABLE,
    }

    const float FIELD_OF_VIEW = 45,
        RIG_X = 0.5f;
    static readonly Vector3 CameraStart = new(0, 1, -5),
        CameraAbove = new(0, 3, -5);

    /// <summary>The camera circles by itself.</summary>
    public bool isAutoMode;

    [Scene]
    SceneObject _moveCamera,
        _lookatTarget;

    [Scene]
    InGameDebugUser _user;

    [Scene]
    InGameCharacter _chara;

    [Scene]
    SceneObject _advChara,
        _weaponContainer,
        _stageContainer;

    readonly float _radius = 5,
        _angleSpeed = 1;
    float _angle;
    Camera _cam = null!;
    InGameCheckGesture _gesture = null!;
    Vector3 _cameraPosition = CameraStart;

    /// <summary>Holds whoever is shown.</summary>
    public SceneObject? ActiveContainer { get; set; }
    public CameraMode Mode { get; set; }

    internal InGameDebugUser User => _user;
    internal InGameCharacter Chara => _chara;
    internal SceneObject AdvChara => _advChara;
    internal SceneObject WeaponContainer => _weaponContainer;
    internal SceneObject StageContainer => _stageContainer;
    internal Camera Camera => _cam;

    internal void Connect(InGameCheckGesture gesture) => _gesture = gesture;

    protected override void OnWake()
    {
        _cam = ShellCameras.Film(Object, _moveCamera, FIELD_OF_VIEW);
        _cam.Background = Color.Named("abyss");
        _moveCamera.Position = CameraStart;
        _moveCamera.Parent!.Position = new(RIG_X, 0, 0); // whoever is shown stands beside the lists
        _lookatTarget.Position = Vector3.UnitY;
        _user.Object.Rotation = FacingTheCamera;
    }

    static Quaternion FacingTheCamera => Turn.Degrees(0, 180, 0);

    protected override void OnFrame()
    {
        if (isAutoMode)
        {
            ResetActiveCharaTransformInfo();
            ResetCameraTransformInfo();
            UpdateAuto();
            return;
        }
        if (Mode == CameraMode.MOVABLE)
        {
            UpdateCameraTransformInfo();
            return;
        }
        if (ActiveContainer.Live is not { } shown)
            return;
        if (Mode == CameraMode.LOOKAT)
            _moveCamera.LookAt(shown.WorldPosition);
        UpdateCharaTransformInfo();
    }

    protected override void OnLateFrame()
    {
        if (isAutoMode)
            _cam.Object.LookAt(_lookatTarget.WorldPosition);
    }

    public void UpdateCharaTransformInfo()
    {
        _gesture.EnableHorizontalRotate = true;
        _gesture.EnableVerticalRotate = false;
        _gesture.ZoomAxis = true;
        _gesture.VerticalAxis = true;
        _gesture.Target = ActiveContainer;
    }

    public void UpdateCameraTransformInfo()
    {
        _gesture.EnableHorizontalRotate = true;
        _gesture.EnableVerticalRotate = false;
        _gesture.ZoomAxis = false;
        _gesture.VerticalAxis = false;
        _gesture.Target = _moveCamera;
    }

    public void UpdateAuto()
    {
        var angle = _angle + _angleSpeed * Clock.Delta;
        _angle = angle < 360 ? angle : 0;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(_angle));
        _moveCamera.Position = new(cos * _radius, CameraStart.Y, sin * _radius);
    }

    // ---- the camera menu

    public void ResetActiveCharaTransformInfo()
    {
        _gesture.Reset();
        if (ActiveContainer.Live is not { } shown)
            return;
        shown.Rotation = FacingTheCamera;
        shown.WorldPosition = default;
    }

    public void ResetCameraTransformInfo()
    {
        Mode = CameraMode.NONE;
        _gesture.Reset();
        _moveCamera.Position = CameraStart;
        _moveCamera.Rotation = Quaternion.Identity;
    }

    public void MovableCamera()
    {
        ResetCameraTransformInfo();
        Mode = CameraMode.MOVABLE;
    }

    public void LookAtCamera()
    {
        _cameraPosition = CameraAbove;
        _moveCamera.Position = _cameraPosition;
        Mode = CameraMode.LOOKAT;
    }

    /// <param name="value">1 is the usual speed.</param>
    public void ChangeAnimatorSpeed(float value)
    {
        if (ActiveContainer.Live?.AllBelow<Animator>().FirstOrDefault() is { } animator)
            animator.Speed = value;
    }
}
