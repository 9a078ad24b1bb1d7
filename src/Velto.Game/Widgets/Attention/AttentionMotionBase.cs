namespace Velto;

/// <summary>Base of marks that move to catch the eye. They play from the moment they wake.</summary>
public abstract class AttentionMotionBase : Component
{
    protected override void OnWake() => Play();

    public virtual void Play() { }

    public virtual void Stop() { }
}
