namespace Velto;

/// <summary>Stands for services that the program starts by itself, and can start again. There is none where they are somebody else's.</summary>
public abstract class ServiceKeeper : Singleton<ServiceKeeper>
{
    /// <summary>Waits until they run; otherwise says, in words for the player, why they don't.</summary>
    public static async Routine<string?> Trouble() => Instance.Live is { } keeper ? await keeper.Ensure() : null;

    protected abstract Routine<string?> Ensure();
}
