namespace Velto;

/// <summary>Base of the short shows of menus, which load what they need, play, and go on at the player's tap.</summary>
public abstract class AnimationPlayer : Component
{
    /// <summary>Gets false when it can't be played.</summary>
    public virtual Action<bool>? OnReady { get; set; }
    public virtual Action? OnComplete { get; set; }

    public abstract void Setup<T>(T data);
    public abstract void Play();
    public abstract void Next();
    public abstract void Complete();
}
