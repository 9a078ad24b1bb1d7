namespace Velto;

/// <summary>Drives the engine's particles, and sets off the effects that follow them.</summary>
public class MiddlewareEffectBase : EffectBase
{
    const float FRAME_RATE = 60;

    List<SubEmitterData>? _stopSubEmitters,
        _playSubEmitters;
    Effect _root = null!;
    bool _loops,
        _isLaunching;
    float _played,
        _defaultScale;
    Action? _onFaded;

    public override bool HasLoop => _root.Loop;

    protected override void OnWake()
    {
        base.OnWake();
        _root = Object.GetOrAdd<Effect>();
        _loops = _root.Loop;
        _defaultScale = _root.Size;
    }

    protected override void OnPlay()
    {
        _played = 0;
        _root.Size = _defaultScale * _rootScaleFactor;
        _root.Tint = GetColor();
        _root.Speed = _frameRate > 0 ? _frameRate / FRAME_RATE : 1;
        if (_playSubEmitters is [_, ..])
            Run(Launch(_playSubEmitters, thenPlay: true));
        else
            _root.Play();
    }

    protected override void OnStop()
    {
        _root.Stop();
        if (IsRunning && _stopSubEmitters is [_, ..])
            Run(Launch(_stopSubEmitters, thenPlay: false));
    }

    async Routine Launch(List<SubEmitterData> subEmitters, bool thenPlay)
    {
        _isLaunching = true;
        foreach (var sub in subEmitters)
        {
            if (sub.delay > 0)
                await Wait.Seconds(sub.delay);
            EffectViewManager.Instance.PlayEffect(
                new(Object.Parent)
                {
                    id = sub.id,
                    duration = sub.duration,
                    position = Object.Position + sub.offset,
                    withTemplateSE = sub.withTemplateSE,
                }
            );
        }
        _isLaunching = false;
        if (!thenPlay || IsStopped)
            return;
        _root.Play();
        _root.IsPaused = IsPaused;
    }

    protected override void OnPause() => _root.IsPaused = true;

    protected override void OnResume() => _root.IsPaused = false;

    protected override void OnScale(float val) => _root.Size = _defaultScale * val;

    protected override void OnLoop(bool val) => _root.Loop = val;

    protected override void OnSetColor(Color colorScale) => _root.Tint = colorScale;

    protected override void OnDoFadeOut(float duration, Action? complete)
    {
        if (duration <= 0 || IsIdle || !IsRunning)
            complete?.Invoke();
        else
        {
            _onFaded += complete;
            Run(Fade(_root.Tint, duration));
        }
    }

    async Routine Fade(Color start, float duration)
    {
        for (var time = 0f; time < duration; time += Clock.Delta)
        {
            _root.Tint = start with { A = start.A * (1 - time / duration) };
            await Wait.Frame;
        }
        _root.Tint = start with { A = 0 };
        Faded();
    }

    void Faded()
    {
        var faded = _onFaded;
        _onFaded = null;
        faded?.Invoke();
    }

    protected override void OnFrame()
    {
        if (IsPlaying && !_isLaunching)
        {
            _played += Clock.Delta;
            if (_duration > 0 && _played >= _duration)
                Stop();
        }
        base.OnFrame();
    }

    protected override bool CheckPlaying() => _root.IsAlive || _isLaunching || !IsStopped && _duration > 0;

    protected override void OnDisabled()
    {
        _isLaunching = false;
        if (_onFaded is not null || !IsPaused && _duration > 0)
            EndUnseen();
        else
            base.OnDisabled();
    }

    protected override void OnEnd()
    {
        _root.Loop = _loops;
        Faded();
    }
}
