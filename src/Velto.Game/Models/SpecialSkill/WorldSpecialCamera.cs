namespace Velto;

/// <summary>Films a special skill, in place of the battle's camera, along a clip; it can shake and keep its eye on the character.</summary>
/// <remarks>The clip moves two nodes: <see cref="ANIMATED_NODE"/> is the eye, and the z of <see cref="LENS_NODE"/> its field of view. Its marks are for <see cref="WorldSpecialCameraAnimationEvent"/>.</remarks>
public class WorldSpecialCamera : Component
{
    public const string ANIMATED_NODE = "Camera",
        LENS_NODE = "Lens";

    // Over the battle's own camera and under everything flat.
    const float Depth = ShellCameras.WORLD_DEPTH + 1,
        UsualFieldOfView = 60,
        NarrowestFieldOfView = 5,
        TurnSpeed = 10,
        InFront = 0.8f;

    // By level, from a tremble to an earthquake.
    // csharpier-ignore
    static readonly SpecialSkillCameraShakeSetting[] CameraShakeSettings =
    [
        new() { shakeInfo = new() { duration = 0.2f, posStrength = 0.03f, rotStrength = 0.4f, posVibrato = 40, rotVibrato = 40 } },
        new() { shakeInfo = new() { duration = 0.3f, posStrength = 0.07f, rotStrength = 0.9f, posVibrato = 36, rotVibrato = 30 } },
        new() { shakeInfo = new() { duration = 0.55f, posStrength = 0.16f, rotStrength = 1.8f, posVibrato = 30, rotVibrato = 24 } },
    ];

    SceneObject[] _partners = [];
    SceneObject _root = null!,
        _lens = null!,
        _shakeTarget = null!;
    SceneObject? _sklWaist;
    WorldSpecialCameraAnimationEvent _event = null!;

    public Camera ActiveCamera { get; private set; } = null!;

    /// <summary>The clip alone decides where the camera looks, and how wide.</summary>
    public bool IsMayaCamera { get; set; }

    protected override void OnWake()
    {
        _root = new("Root", Object) { Active = false };
        _lens = new(LENS_NODE, _root);
        _shakeTarget = new("Shake", new(ANIMATED_NODE, _root));
        ActiveCamera = new SceneObject("Eye", _shakeTarget).Add<Camera>();
        ActiveCamera.FieldOfView = UsualFieldOfView;
        ActiveCamera.Depth = Depth;
        ActiveCamera.Background = Color.Black;
        SetSkillExecuteUsers([]);
        var animator = GetAnimator();
        (_event = _root.Add<WorldSpecialCameraAnimationEvent>()).Init(this, animator);
    }

    public Animator GetAnimator() => _root.GetOrAdd<Animator>();

    public void Execute() => _root.Active = true;

    public void AttachSklWaist(SceneObject? waist)
    {
        _sklWaist = waist;
        _event.EnableChaseSkl();
    }

    /// <summary>Of the players it shows only those, beside the stage and the enemies.</summary>
    public void SetSkillExecuteUsers(IEnumerable<int> partyIndexList)
    {
        ActiveCamera.Layers.Clear();
        ActiveCamera.Layers.UnionWith([
            EffectDefine.STAGE_AND_ENEMY_LAYER_NAME,
            .. partyIndexList.Select(static index => string.Format(EffectDefine.CHARACTER_LAYER_NAME, index)),
        ]);
    }

    /// <summary>It flies around the performer, whoever stands beside him. Who comes between them isn't shown meanwhile.</summary>
    /// <param name="partners">Each with a layer of his own.</param>
    public void KeepClearOf(IEnumerable<SceneObject> partners) => _partners = [.. partners];

    /// <param name="lv">1 to 3; any other shakes nothing.</param>
    public void ShakeSpecialCamera(int lv)
    {
        if (CameraShakeSettings.GetSafeValue(lv - 1) is { } setting)
            ShakeSpecialCamera(setting.shakeInfo);
    }

    public void ShakeSpecialCamera(ShakeInfo info) => DelayedCall.Execute(info.delay, () => info.Shake(_shakeTarget), this);

    internal void Steer()
    {
        var eye = ActiveCamera.Object;
        if (IsMayaCamera)
        {
            ActiveCamera.FieldOfView = _lens.Position.Z > NarrowestFieldOfView ? _lens.Position.Z : UsualFieldOfView;
            eye.Rotation = Turn.Degrees(0, 180, 0);
        }
        else if (_event.IsChaseSkl && _sklWaist != null)
            Chase(eye, _sklWaist.WorldPosition - eye.WorldPosition);
        foreach (var partner in _partners)
            if (IsInTheWay(partner))
                ActiveCamera.Layers.Remove(partner.Layer);
            else
                ActiveCamera.Layers.Add(partner.Layer);
    }

    bool IsInTheWay(SceneObject partner) => AwayFrom(partner) < AwayFrom(Object) * InFront;

    float AwayFrom(SceneObject one) => Vector3.Distance(one.WorldPosition with { Y = 0 }, ActiveCamera.Object.WorldPosition with { Y = 0 });

    // Left and right it follows at once; up and down it may lag, or keep a pitch of its own.
    void Chase(SceneObject eye, Vector3 way)
    {
        var pitch = _event.IsPitchChase ? PitchOf(way) : _event.RotateX;
        if (_event.IsSmoothlyRotate)
            pitch = float.Lerp(PitchOf(Vector3.TransformNormal(Vector3.UnitZ, eye.World)), pitch, MathF.Min(1, TurnSpeed * Clock.Delta));
        // Against the clip's turn but not against the shake, which would be lost otherwise.
        var carried = Quaternion.CreateFromRotationMatrix(_shakeTarget.Parent!.World);
        eye.Rotation = Quaternion.Inverse(carried) * Turn.Degrees(pitch, float.RadiansToDegrees(MathF.Atan2(way.X, way.Z)), 0);
    }

    static float PitchOf(Vector3 way) => float.RadiansToDegrees(MathF.Atan2(-way.Y, new Vector2(way.X, way.Z).Length()));
}
