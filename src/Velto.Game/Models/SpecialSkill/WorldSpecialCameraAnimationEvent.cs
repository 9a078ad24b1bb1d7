using System.Globalization;

namespace Velto;

/// <summary>Does what the marks of a camera's clip say: "EnableChaseSkl", "ShakeCamera 2", "RotateX 15".</summary>
public class WorldSpecialCameraAnimationEvent : Component
{
    WorldSpecialCamera _worldSpecialCamera = null!;

    public bool IsChaseSkl { get; private set; }
    public bool IsPitchChase { get; private set; } = true;
    public bool IsSmoothlyRotate { get; private set; }

    /// <summary>Degrees by which the camera looks down while it doesn't chase the pitch.</summary>
    public float RotateX { get; set; }

    public void Init(WorldSpecialCamera camera, Animator animator)
    {
        _worldSpecialCamera = camera;
        animator.Marked += OnMarked;
    }

    public void EnableChaseSkl() => IsChaseSkl = true;

    public void DisableChaseSkl() => IsChaseSkl = false;

    public void EnablePitchChase() => IsPitchChase = true;

    public void DisablePitchChase() => IsPitchChase = false;

    public void EnableSmoothlyRotate() => IsSmoothlyRotate = true;

    public void DisableSmoothlyRotate() => IsSmoothlyRotate = false;

    public void ShakeCamera(int lv) => _worldSpecialCamera.ShakeSpecialCamera(lv);

    void OnMarked(string mark)
    {
        switch (mark.Split(' '))
        {
            case [nameof(EnableChaseSkl)]:
                EnableChaseSkl();
                break;
            case [nameof(DisableChaseSkl)]:
                DisableChaseSkl();
                break;
            case [nameof(EnablePitchChase)]:
                EnablePitchChase();
                break;
            case [nameof(DisablePitchChase)]:
                DisablePitchChase();
                break;
            case [nameof(EnableSmoothlyRotate)]:
                EnableSmoothlyRotate();
                break;
            case [nameof(DisableSmoothlyRotate)]:
                DisableSmoothlyRotate();
                break;
            case [nameof(ShakeCamera), var level] when int.TryParse(level, out var lv):
                ShakeCamera(lv);
                break;
            case [nameof(RotateX), var degrees] when float.TryParse(degrees, CultureInfo.InvariantCulture, out var pitch):
                RotateX = pitch;
                break;
            default:
                Log.Error(LogUtils.Camera($"The clip of a special skill has the unknown mark '{mark}'."));
                break;
        }
    }

    // Here, because this wakes after the animator: a cut must change place and lens in the same frame.
    protected override void OnEnabled() => _worldSpecialCamera.Steer();

    protected override void OnLateFrame() => _worldSpecialCamera.Steer();
}
