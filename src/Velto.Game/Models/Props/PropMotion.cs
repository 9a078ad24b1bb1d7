namespace Velto;

/// <summary>Keeps a prop in its one motion, also after it was hidden: an animator forgets what it played when it is switched off.</summary>
public class PropMotion : Component
{
    public Motion? Clip;

    protected override void OnEnabled()
    {
        if (Clip.Live is { } clip)
            Object.Get<Animator>()?.Play(0, clip);
    }
}
