using static Velto.CommonAnimType;

namespace Velto;

public partial class GuildCharacterModelView
{
    const int RANDOM_PERCENT = 20;

    static readonly CommonAnimType[] MOVE_ANIM_LIST = [IDLE2_LOOP, RUN_LOOP, RUN2_LOOP, WALK2_LOOP, JUMP, DAMAGE, DEAD];

    // csharpier-ignore
    static readonly CommonAnimType[] RANDOM_ANIM_LIST =
    [
        ARMSCROSSED_READY, ANGRY, BOSSY_READY, BREAK_LOOP, DENIAL, DISAPPOINT_READY, EAT, FALLDOWN_READY, FLASH,
        GLAD, HEY, LOOKUP_READY, QUESTION_READY, SIT_READY, TALK_READY, SLIP_READY, LOOK_AROUND,
    ];
    static readonly CommonAnimType[] WAIT_ANIM_LIST = [IDLE2_LOOP, LOOK_AROUND, LOOKUP_READY, QUESTION_READY];
    static readonly CommonAnimType[] _loadAnimationList = [.. RANDOM_ANIM_LIST, .. MOVE_ANIM_LIST];

    /// <summary>Motions that need a face and their own time.</summary>
    static readonly Dictionary<CommonAnimType, MotionDefineData> _motionDefineMap = new()
    {
        [ANGRY] = new(CharacterDefine.Face.ANGRY, 3),
        [DEAD] = new(CharacterDefine.Face.SAD, 3),
        [BREAK_LOOP] = new(CharacterDefine.Face.SAD, 3),
        [SLIP_READY] = new(CharacterDefine.Face.SPL, 3),
        [FALLDOWN_READY] = new(CharacterDefine.Face.SPL, 3),
        [GLAD] = new(CharacterDefine.Face.SMILE),
        [FLASH] = new(CharacterDefine.Face.SMILE),
        [EAT] = new(CharacterDefine.Face.SMILE),
        [HEY] = new(CharacterDefine.Face.SMILE),
    };

    Tween? _currentAnimation;
    Routine? _currentRoutine;

    public override CommonAnimType[] GetAnimationList() => _loadAnimationList;

    /// <summary>Ends all that it says and does.</summary>
    /// <param name="complete">A walk ends at its goal and is reported.</param>
    public void StopAnimation(bool complete)
    {
        HideMessage();
        HideRescue();
        HideStamp();
        HideMamp();
        _currentAnimation.SafeKill(complete);
        _currentRoutine?.Stop();
        ChangeFace(CharacterDefine.Face.NORMAL);
    }

    public void PlayAnimation(Enum animType, float transitionDuration, float duration, Action? onComplete) =>
        _currentRoutine = Run(PlayAnimationEnumerator(animType, transitionDuration, duration, onComplete));

    /// <summary>Mostly it just waits in one way or another.</summary>
    /// <param name="duration">For motions without a time of their own.</param>
    public void PlayRandomAnimation(float transitionDuration, float duration, Action? onComplete)
    {
        var motion = Chance.Below(100) < RANDOM_PERCENT ? GetRandomAnimType() : GetWaitAnimType();
        _currentRoutine = Run(
            _motionDefineMap.ContainsKey(motion)
                ? PlayDefineAnimationEnumerator(motion, transitionDuration, duration, onComplete)
                : PlayAnimationEnumerator(motion, transitionDuration, duration, onComplete)
        );
    }

    public async Routine PlayDefineAnimationEnumerator(
        CommonAnimType animType,
        float transitionDuration,
        float duration,
        Action? onComplete
    )
    {
        StopAnimation(complete: false);
        if (!_motionDefineMap.TryGetValue(animType, out var motion))
        {
            onComplete?.Invoke();
            return;
        }
        PlayCharaAnimation(animType, transitionDuration);
        ChangeFace(motion.Face);
        await Wait.Seconds(motion.Duration);
        CharaController?.CharaAnim.ChangeIdleState();
        await Wait.Seconds(motion.EndDuration);
        ChangeFace(CharacterDefine.Face.NORMAL);
        onComplete?.Invoke();
    }

    public async Routine PlayAnimationEnumerator(Enum animType, float transitionDuration, float duration, Action? onComplete)
    {
        StopAnimation(complete: false);
        PlayCharaAnimation(animType, transitionDuration);
        await Wait.Seconds(duration);
        onComplete?.Invoke();
    }

    public static CommonAnimType GetWaitAnimType() => Chance.Of(WAIT_ANIM_LIST);

    public static CommonAnimType GetRandomAnimType() => Chance.Of(RANDOM_ANIM_LIST);

    public override Tween? Walk(Vector3 pos, float speed, Action? onComplete)
    {
        StopAnimation(complete: false);
        return _currentAnimation = base.Walk(pos, speed, onComplete);
    }

    public override Tween? Run(Vector3 pos, float speed, Action? onComplete)
    {
        StopAnimation(complete: false);
        return _currentAnimation = base.Run(pos, speed, onComplete);
    }

    /// <param name="Duration">Seconds of the motion itself.</param>
    /// <param name="EndDuration">Seconds in which it comes to rest.</param>
    sealed record MotionDefineData(CharacterDefine.Face Face, float Duration = 2, float EndDuration = 2);
}
