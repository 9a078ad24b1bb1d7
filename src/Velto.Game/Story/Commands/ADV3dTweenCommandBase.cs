/*
 * Collects the tweens that a subclass adds in __Execute and watches them each frame. The
 * single-underscore hooks are sealed, so subclasses use the double ones.
 */
namespace Velto;

/// <summary>A command that plays until the first of its tweens stops.</summary>
public abstract class ADV3dTweenCommandBase : ADV3dCommandBase
{
    readonly List<Tween> _tweenList = [];

    public void AddTween(Tween? tween)
    {
        if (tween is not null)
            _tweenList.Add(tween);
    }

    protected sealed override void _Execute()
    {
        IsPlayingCommand = true;
        __Execute();
        // With tasks, the base class calls Complete when they end, so the tweens aren't watched.
        if (!HasTasks)
            Run(WatchTweens());
    }

    async Routine WatchTweens()
    {
        while (IsPlayingCommand && _tweenList.Count > 0 && _tweenList.TrueForAll(static tween => tween.IsRunning))
            await Wait.Frame;
        if (IsPlayingCommand)
            OnCompleteTween();
    }

    /// <summary>
    /// IsPlayingCommand isn't cleared here: WatchTweens does that once it sees a tween that no
    /// longer runs.
    /// </summary>
    protected sealed override void _Complete()
    {
        // The end of one may add others.
        for (var i = 0; i < _tweenList.Count; i++)
            JumpToEnd(_tweenList[i]);
        __Complete();
    }

    protected virtual void JumpToEnd(Tween tween) => tween.Finish();

    protected virtual void OnCompleteTween() => EndPlaying();

    protected virtual void __Execute() { }

    protected virtual void __Complete() { }
}
