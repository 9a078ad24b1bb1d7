namespace Velto;

/// <summary>How the camera of a special skill shakes at one level.</summary>
public sealed class SpecialSkillCameraShakeSetting : DataAsset
{
    public ShakeInfo shakeInfo = new();
}
