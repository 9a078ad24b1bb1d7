using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>The camera of a story and the point that it looks at. What takes no time gives no tween.</summary>
public class ADV3dCameraManager : ADV3dManager<ADV3dCameraManager>
{
    public const float FIELD_OF_VIEW = 45;
    const float ShakeStrength = 0.5f,
        ShakesPerSecond = 20,
        Glare = 1.5f;

    // The stand is moved and the camera trembles on it, so that a shake doesn't undo a move.
    [Scene]
    SceneObject _cameraTarget,
        _stand;

    [Scene]
    Camera _camera;

    public Vector3 CameraPosition => _stand.Position;

    protected override void AfterAwake() => _camera.Object.Add<ADV3dLookAt>().SetTarget(_cameraTarget);

    public void Setup(ADVMode mode)
    {
        ShellCameras.Film(Object.Parent!, _camera.Object, FIELD_OF_VIEW);
        _camera.Enabled = true;
        if (mode != ADVMode.ADV2D)
            return;
        _stand.Position = CAMERA_2D_POS;
        _cameraTarget.Position = new(0, CAMERA_2D_TARGET_Y, 0);
        _cameraTarget.Rotation = Quaternion.Identity;
    }

    public Camera GetCamera() => _camera;

    public SceneObject GetCameraTargetTF() => _cameraTarget;

    public Vector3 GetLookAtTargetPosition() => _cameraTarget.Position;

    public void MoveCameraAbsolutePosition(Vector3 pos) => _stand.Position = pos;

    public Tween? MoveCamera(Vector3 pos, float duration, Action? onComplete, Ease ease, bool isRelative) =>
        Move(_stand, isRelative ? _stand.Position + pos : pos, duration, onComplete, ease);

    public Tween? MoveCamera2d(float xPos, float duration, Action? onComplete, Ease ease) =>
        Move(_cameraTarget, _cameraTarget.Position with { X = xPos }, duration, SyncCamera2d + onComplete, ease)?.OnStep(SyncCamera2d);

    public void SyncCamera2d() => _stand.Position = _stand.Position with { X = _cameraTarget.Position.X };

    public Tween? LookAtPosition(Vector3 pos, float duration, Ease ease) => MoveCameraTarget(duration, pos, null, ease);

    /// <param name="offsetY">Above the ground, whatever the character's height.</param>
    public Tween? LookAtChara(string charaId, float duration, Ease ease, float offsetY) =>
        LookAtPosition(ADV3dCharaManager.Instance.GetCharaPosition(charaId) with { Y = offsetY }, duration, ease);

    public Tween? MoveCameraTarget(float duration, Vector3 lookAtGoal, Action? onComplete, Ease ease) =>
        Move(_cameraTarget, lookAtGoal, duration, onComplete, ease);

    static Tween? Move(SceneObject moved, Vector3 goal, float duration, Action? onComplete, Ease ease)
    {
        if (duration > 0)
            return moved.MoveTo(goal, duration, ease).OnDone(() => onComplete?.Invoke());
        moved.Position = goal;
        onComplete?.Invoke();
        return null;
    }

    public Tween Shake(float duration, Action? onComplete) =>
        _camera.Object.Shake(duration, new(ShakeStrength), (int)(duration * ShakesPerSecond)).OnDone(() => onComplete?.Invoke());

    /// <summary>The picture rushes at the player and brightens. The screen stays white until a fade clears it.</summary>
    public void Encount(float duration, float width, float strength, float colorDelay, float colorDuration, Action? onComplete)
    {
        var blur = _camera.Object.GetOrAdd<ADV3dEncountBlur>();
        blur.Enabled = true;
        blur.SetStrength(strength);
        blur.SetAddColor(0);
        new Sequence().For(blur).Then(Tween.Value(0, width, duration, blur.SetWidth, Ease.InCirc));
        new Sequence().For(blur).At(colorDelay, Tween.Value(0, Glare, colorDuration, blur.SetAddColor, Ease.InQuad)).OnDone(EndInWhite);

        void EndInWhite()
        {
            ADV3dUIManager.Instance.Fade(Color.White, 0, 0, () => blur.Enabled = false);
            onComplete?.Invoke();
        }
    }

    public void Encount(
        float duration,
        float width,
        float strength,
        float colorDelay,
        float colorDuration,
        bool enableSe,
        Action? onComplete
    )
    {
        Encount(duration, width, strength, colorDelay, colorDuration, onComplete);
        if (enableSe)
            ADV3dAudioManager.Instance.PlaySE(ADV3dUtil.ResolveDisplayEffectSEId(DisplayEffect.ENCOUNT)!, false);
    }
}
