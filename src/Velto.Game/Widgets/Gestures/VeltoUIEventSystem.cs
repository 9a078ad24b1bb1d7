namespace Velto;

/// <summary>Decides for the whole game how far a finger may move while it taps.</summary>
public class VeltoUIEventSystem : Singleton<VeltoUIEventSystem>
{
    const float DragThreshold = 20;

    protected override bool IsDontDestroyOnLoad => true;

    protected override void AfterAwake() => Pointer.DragStart = DragThreshold;
}
