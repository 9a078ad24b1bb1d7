namespace Velto;

/// <summary>Keeps a prop in its one motion, also after it was hidden: an animator forgets what it played when it is switched off.</summary>
public class PropMotion : Component
{
    Motion? _clip;

    public static void Play(SceneObject prop, Motion clip)
    {
        // The animator first: they are switched on in this order.
        prop.GetOrAdd<Animator>().Play(0, clip);
        prop.Add<PropMotion>()._clip = clip;
    }

    protected override void OnEnabled()
    {
        if (_clip.Live is { } clip)
            Object.Get<Animator>()?.Play(0, clip);
    }
}
