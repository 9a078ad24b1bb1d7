/*
 * Listens to the animator of its own object from waking on, adding one if there is none, and
 * translates each mark's text into the matching call on Receiver.
 */
namespace Velto;

/// <summary>Passes the marks in a model's motions on to whoever acts on them.</summary>
public class AnimationEventNotify : Component
{
    public ICharaAnimationReceiver? Receiver { get; set; }

    protected override void OnWake() => Object.GetOrAdd<Animator>().Marked += Notice;

    public void Notice(string? type)
    {
        // Until a receiver is set, marks are dropped without a log entry, even unknown ones.
        if (Receiver is not { } receiver)
            return;
        switch (type)
        {
            case CharacterDefine.ANIM_TIMING_BEGAN:
                receiver.OnBeganAnimEvent();
                break;
            case CharacterDefine.ANIM_TIMING_HIT:
                receiver.OnHitAnimEvent();
                break;
            case CharacterDefine.ANIM_TIMING_DONE:
                receiver.OnDoneAnimEvent();
                break;
            case CharacterDefine.ANIM_TIMING_END:
                receiver.OnEndAnimEvent();
                break;
            // A null mark ends up here too.
            default:
                Log.Error($"Invalid Notice : {type}");
                break;
        }
    }
}
