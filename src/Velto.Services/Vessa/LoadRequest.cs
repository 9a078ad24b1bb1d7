namespace Vessa;

/// <summary>An asset on its way out of a bundle. A bundle decodes everything when it is opened, so the asset is always there at once.</summary>
[Spare]
public sealed class LoadRequest<T>(T?[] assets)
    where T : Asset
{
    public T? asset => assets is [var first, ..] ? first : null;
    public T?[] allAssets => assets;
    public bool isDone => true;
    public bool keepWaiting => false;
    public float progress => 1;

    // There is nothing left to hurry or to hold back.
    public int priority
    {
        get => 0;
        set { }
    }
    public bool allowSceneActivation
    {
        get => true;
        set { }
    }
}
