namespace Velto;

/// <summary>Spins where another player's fighter will stand when its model has come.</summary>
public class ModelLoading : Component
{
    const float DEGREES_A_SECOND = -150;

    [Scene]
    SceneObject _loadingImageTr;

    SceneObject? _cameraTr;

    protected override void OnFirstFrame() => _cameraTr = InGameView.HasInstance ? InGameView.World.GetActiveCamera()?.Object : null;

    protected override void OnFrame()
    {
        _loadingImageTr.Angle += DEGREES_A_SECOND * Clock.Delta;
        if (_cameraTr.Live is { } camera)
            Object.LookAt(camera.WorldPosition);
    }
}
