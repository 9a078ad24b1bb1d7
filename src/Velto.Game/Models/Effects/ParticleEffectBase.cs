namespace Velto;

/// <summary>Drives several effects that belong together: those on its object and below it. Each keeps its own colour, speed and length, so they don't fade.</summary>
[Spare]
public class ParticleEffectBase : EffectBase
{
    (Effect Effect, bool Loops)[] _parts = [];
    Vector3 _ownScale,
        _defaultScale;

    public override bool HasLoop => Array.Exists(_parts, static part => part.Effect.Loop);

    protected override void OnWake()
    {
        base.OnWake();
        _ownScale = Object.Scale;
        _parts = [.. Object.AllBelow<Effect>(inactive: true).Select(static effect => (effect, effect.Loop))];
        foreach (var (effect, _) in _parts)
            effect.Keep = true;
    }

    protected override void OnPlay()
    {
        _defaultScale = Object.Scale * _ownScale;
        OnScale(_rootScaleFactor);
        foreach (var (effect, _) in _parts)
            effect.Play();
    }

    protected override void OnStop()
    {
        foreach (var (effect, _) in _parts)
            effect.Stop();
    }

    protected override void OnPause() => SetPaused(true);

    protected override void OnResume() => SetPaused(false);

    void SetPaused(bool isPaused)
    {
        foreach (var (effect, _) in _parts)
            effect.IsPaused = isPaused;
    }

    protected override void OnScale(float val) => Object.Scale = _defaultScale * val;

    protected override void OnLoop(bool val)
    {
        foreach (var (effect, _) in _parts)
            effect.Loop = val;
    }

    protected override bool CheckPlaying() => Array.Exists(_parts, static part => part.Effect.IsAlive);

    protected override void OnEnd()
    {
        foreach (var (effect, loops) in _parts)
            effect.Loop = loops;
    }
}
