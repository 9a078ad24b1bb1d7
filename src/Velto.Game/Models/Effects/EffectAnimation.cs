namespace Velto;

/// <summary>Moves an effect along a recorded motion.</summary>
public class EffectAnimation : Component
{
    public void PlayAnimation(Motion? clip)
    {
        if (clip != null)
            Object.GetOrAdd<Animator>().Play(0, clip);
    }
}
