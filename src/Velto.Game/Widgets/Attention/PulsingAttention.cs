namespace Velto;

/// <summary>Base of marks whose opacity follows the clock, so that all of them pulse together.</summary>
public abstract class PulsingAttention : AttentionMotionBase
{
    AlphaFacade? _alphaFacade;
    bool? _isPlaying;

    // What has been stopped on a page that was still hidden doesn't begin when the page opens.
    protected override void OnWake()
    {
        if (_isPlaying is null)
            Play();
    }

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
        if (_isPlaying == true)
            _alphaFacade!.Alpha = Math.Clamp(AlphaAt(Clock.Now), 0, 1);
    }

    protected abstract float AlphaAt(double time);
}
