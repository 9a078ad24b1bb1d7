namespace Velto;

/// <summary>Base of the game's behaviours that can be told to show their state afresh.</summary>
public abstract class BehaviourBase : Component
{
    public SceneObject transform => Object;
    public SceneObject Transform => Object;

    /// <summary>Runs on while the game is paused or slowed down.</summary>
    public static async Routine WaitForRealTimeSeconds(float seconds)
    {
        if (seconds > 0)
            await Wait.RealSeconds(seconds);
    }

    public virtual void ForceUpdate() { }
}
