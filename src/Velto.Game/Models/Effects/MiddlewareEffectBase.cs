namespace Velto;

/// <summary>Drives the engine's particles, and sets off the effects that follow them.</summary>
public class MiddlewareEffectBase : EffectBase
{
    const float FRAME_RATE = 60;

    List<SubEmitterData>? _stopSubEmitters,
        _playSubEmitters;
    Effect _root = null!;
    bool _loops,
        _isLaunching,
        _isOver = true;
    float _played,
        _defaultScale;
    Action? _onFaded;

    public override bool HasLoop => _root.Loop;

    protected override void OnWake()
    {
        _root = Object.GetOrAdd<Effect>();
        _loops = _root.Loop;
        _defaultScale = _root.Size;
    }

    protected override void OnPlay()
    {
        _played = 0;
        _isOver = false;
        Object.Active = true;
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
        if (!IsRunning)
            EndUnseen();
        else if (_stopSubEmitters is [_, ..])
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
        if (duration <= 0 || _isOver || !IsRunning)
            complete.SafeInvoke();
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
        faded.SafeInvoke();
    }

    protected override void OnFrame()
    {
        if (_isOver || _isLaunching || IsPaused)
            return;
        _played += Clock.Delta;
        if (_duration > 0 && _played >= _duration)
            Stop();
        if (!_root.IsAlive && !_isLaunching && (IsStopped || _duration <= 0))
            Finish();
    }

    // A hidden effect gets no frames. One that lasts goes on when it is shown again; all others are over, or somebody would wait for them for ever.
    protected override void OnDisabled()
    {
        _isLaunching = false;
        if (IsStopped || _onFaded is not null || !IsPaused && (!HasLoop || _duration > 0))
            EndUnseen();
    }

    // Not at once: the tree may be in the middle of being switched or destroyed.
    void EndUnseen()
    {
        if (!_isOver)
            Engine.Current.Post(() =>
            {
                if (!IsDestroyed && !_isOver)
                    Finish();
            });
    }

    void Finish()
    {
        _isOver = true;
        _root.Loop = _loops;
        Faded();
        EndRun();
    }
}
