namespace Marlo;

/// <summary>A value on loan from a pool.</summary>
[Spare]
public interface IRecycleObject<out T>
{
    T Value { get; }

    /// <summary>Gives it back. A second call does nothing.</summary>
    void Release();
}
