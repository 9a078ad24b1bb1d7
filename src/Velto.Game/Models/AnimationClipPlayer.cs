namespace Velto;

/// <summary>Plays any motion on a character: once, as a loop, or as a beginning, a loop and an end. A single motion returns to the loop that ran, or to standing.</summary>
public class AnimationClipPlayer : Component
{
    public enum LoopType
    {
        NONE,
        LOOP,
        READY_LOOP,
    }

    const float SoftEnd = 0.15f;
    Animator? _animator;
    Motion? _idle,
        _loop,
        _end;
    LoopType _loopType;
    float _speed = 1;
    bool _isPaused;

    bool CanPlay => _animator.Live is { Object.ActiveInTree: true };

    public void Init(Animator animator, Motion? defaultIdleClip)
    {
        _animator = animator;
        if (defaultIdleClip is null)
            Log.Error($"IdleClipがありません。{Object.Name}");
        SetIdleClip(defaultIdleClip);
    }

    // An animator forgets what it played when it is switched off.
    protected override void OnEnabled()
    {
        _loopType = LoopType.NONE;
        Stand(0);
    }

    public void SetIdleClip(Motion? clip)
    {
        _idle = clip;
        if (_loopType == LoopType.NONE)
            Stand(0);
    }

    void Stand(float fade)
    {
        if (CanPlay && _idle != null)
            _animator!.Play(fade, _idle);
    }

    /// <summary>Leaves a loop through its end.</summary>
    public void ChangeIdleState()
    {
        if (!CanPlay)
            return;
        if (_loopType == LoopType.READY_LOOP && _end.Live is { } end)
            _animator!.Play(SoftEnd, Then(end));
        else if (!IsComingToRest)
            Stand(SoftEnd);
        _loopType = LoopType.NONE;
    }

    // It may be asked again while somebody still gets up.
    bool IsComingToRest => _animator!.Line is [var motion, ..] && (motion == _idle || motion == _end);

    public void Play(Motion? clip, float normalizedTime = 0) => CrossFade(clip, 0, normalizedTime);

    public void Play(IReadOnlyList<Motion> clips, float normalizedTime = 0) => CrossFade(clips, 0, normalizedTime);

    /// <param name="transitionDuration">Seconds.</param>
    /// <param name="normalizedTime">Where in the first motion it begins, from 0 to 1.</param>
    public void CrossFade(Motion? clip, float transitionDuration, float normalizedTime = 0) =>
        CrossFade(clip is null ? [] : [clip], transitionDuration, normalizedTime);

    public void CrossFade(IReadOnlyList<Motion> clips, float transitionDuration, float normalizedTime = 0)
    {
        if (!CanPlay)
            return;
        switch (clips)
        {
            case []:
                Log.Warn("clip is null.");
                return;
            case [var ready, var loop, var end, ..]:
                _loopType = LoopType.READY_LOOP;
                _loop = loop;
                _end = end;
                _animator!.Play(transitionDuration, ready, loop);
                break;
            case [var clip, ..] when IsLooping(clip) || clip.Name.Contains("_dead", StringComparison.Ordinal):
                _loopType = LoopType.LOOP;
                _loop = clip;
                _animator!.Play(transitionDuration, clip);
                break;
            case [var clip, ..]:
                // A guard that is hit goes on guarding, and the dead lie down again.
                _animator!.Play(transitionDuration, _loopType != LoopType.NONE && _loop.Live is { } running ? [clip, running] : Then(clip));
                break;
        }
        if (normalizedTime > 0)
            _animator!.Progress = normalizedTime;
    }

    Motion[] Then(Motion clip) => _idle.Live is { } idle ? [clip, idle] : [clip];

    public static bool IsLooping(Motion clip) => clip.Name.EndsWith(CharacterAnimDefine.CLIP_LOOP_SUFFIX, StringComparison.Ordinal);

    public void Pause()
    {
        if (!CanPlay || _isPaused)
            return;
        _speed = _animator!.Speed;
        _animator.Speed = 0;
        _isPaused = true;
    }

    public void Resume()
    {
        if (!CanPlay || !_isPaused)
            return;
        _animator!.Speed = _speed;
        _isPaused = false;
    }

    public bool IsPause() => _isPaused;

    public void Stop()
    {
        if (!CanPlay)
            return;
        Resume();
        _loopType = LoopType.NONE;
        _animator!.Stop();
    }

    public void SetAnimationSpeed(float speed)
    {
        if (CanPlay)
            _animator!.Speed = speed;
    }
}
