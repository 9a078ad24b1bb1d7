namespace Velto;

/// <summary>Keeps a prop in its one motion, also after it was hidden: an animator forgets what it played when it is switched off.</summary>
public class PropMotion : Component
{
    Motion? _clip;

    public void Play(Motion clip)
    {
        _clip = clip;
        OnEnabled();
    }

    protected override void OnEnabled() { if (_clip.Live is { } clip) Object.GetOrAdd<Animator>().Play(0, clip); }
}
