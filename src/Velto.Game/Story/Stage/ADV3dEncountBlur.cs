namespace Velto;

/// <summary>Draws the picture of the camera beside it out into streaks from its middle.</summary>
public class ADV3dEncountBlur : Component
{
    const float Center = 0.5f;

    readonly Material _material = new() { Shader = Material.STREAKS };

    protected override void OnWake() => _material.Set("_Center", Center);

    protected override void OnEnabled() => Object.Get<Camera>()?.Filter = _material;

    protected override void OnDisabled() => Object.Get<Camera>()?.Filter = null;

    protected override void OnDestroyed() => _material.Destroy();

    public void SetWidth(float v) => _material.Set("_Width", v);

    public void SetStrength(float v) => _material.Set("_Strength", v);

    public void SetAddColor(float v) => _material.Set("_AddColor", v);
}
