namespace Velto;

/// <summary>Shakes the hall's camera when something heavy happens.</summary>
public class GachaCameraController : Component
{
    Camera? _gachaMainCamera;

    [Spare]
    public void Setup() { }

    public void Join(Camera camera) => _gachaMainCamera = camera;

    public void ExcuteCameraShake(float duration) => _gachaMainCamera.Live?.Object.Shake(duration, new(0.1f));
}
