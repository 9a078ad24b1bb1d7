namespace Marlo;

/// <summary>A value on loan from a <see cref="RecycleObjectManager{T}"/>.</summary>
[Spare]
public class RecycleObject<T>(T value, Action<T>? releaseDeleage) : IRecycleObject<T>
{
    internal Action<T>? releaseDeleage = releaseDeleage;

    /// <summary>Raised after the caller's own release routine.</summary>
    public event Action<RecycleObject<T>>? OnRelease;

    public virtual T Value => value;

    public virtual void Release()
    {
        if (OnRelease is null)
            return;
        releaseDeleage?.Invoke(value);
        OnRelease?.Invoke(this);
    }
}
