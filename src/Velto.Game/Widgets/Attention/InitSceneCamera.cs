namespace Velto;

/// <summary>Shows the first picture after the start and goes when another camera is there.</summary>
[Spare]
public class InitSceneCamera : Component
{
    protected override void OnFrame()
    {
        if (Engine.Current.DrawOrder.Cameras.Length > 1)
            Object.Destroy();
    }
}
