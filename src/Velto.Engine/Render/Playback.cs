namespace Velto;

/// <summary>One play of an animator; <c>await</c> it to go on when it has ended.</summary>
public readonly struct Playback
{
    readonly Animator _animator;
    readonly int _play;

    internal Playback(Animator animator, int play)
    {
        _animator = animator;
        _play = play;
    }

    public bool IsPlaying => _animator.Live?.IsPlaying(_play) ?? false;

    public Wait GetAwaiter()
    {
        var me = this;
        return Wait.Until(() => !me.IsPlaying);
    }
}
