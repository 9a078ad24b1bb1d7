namespace Velto;

/// <summary>Base of marks whose opacity follows the clock, so that all of them pulse together.</summary>
public abstract class PulsingAttention : AttentionMotionBase
{
    AlphaFacade? _alphaFacade;
    bool _isPlaying;

    public override void Play()
    {
        _alphaFacade ??= new(Object);
        _isPlaying = true;
    }

    public override void Stop()
    {
        _isPlaying = false;
        _alphaFacade?.Alpha = 1;
    }

    protected override void OnFrame()
    {
        if (_isPlaying)
            _alphaFacade!.Alpha = Math.Clamp(AlphaAt(Clock.Now), 0, 1);
    }

    protected abstract float AlphaAt(double time);
}
