namespace Velto;

/// <summary>Knows a character's motions by short names and plays them.</summary>
public class CharaAnimationController : Component
{
    static readonly Dictionary<Enum, string> Names = [];

    readonly Dictionary<string, Motion> _animClipDic = [];
    Animator _animator = null!;
    AnimationClipPlayer _animClipPlayer = null!;

    public event Action<Animator>? onChangeAnimator;

    public void Init(Animator anim, IReadOnlyList<Motion> animClips, IdleType defaultIdleType)
    {
        _animator = anim;
        onChangeAnimator?.Invoke(anim);
        _animClipPlayer = Object.GetOrAdd<AnimationClipPlayer>();
        _RegisterAnimClipDic(animClips);
        _animClipPlayer.Init(anim, IdleClip(defaultIdleType));
    }

    /// <summary>In place of those with the same short names.</summary>
    public void RegisterAnimClipDic(IReadOnlyList<Motion> clips, IdleType idleType)
    {
        _RegisterAnimClipDic(clips);
        ChangeCurrentIdleClip(idleType);
    }

    public void _RegisterAnimClipDic(IReadOnlyList<Motion> clips)
    {
        foreach (var clip in clips)
            RegisterAnimaClip(CharacterAssetUtility.ResolveAnimKeyName(clip.Name), clip);
    }

    public void RegisterAnimaClip(string key, Motion clip) => _animClipDic[key] = clip;

    public void RegisterSSRSPAttackAnimClip(Motion clip) => RegisterAnimaClip(NameOf(WeaponAnimType.SPECIAL1), clip);

    public void ChangeCurrentIdleClip(IdleType idleType) => _animClipPlayer.SetIdleClip(IdleClip(idleType));

    Motion? IdleClip(IdleType idleType) => LoadAnimClipFromCache(NameOf(idleType) + CharacterAnimDefine.CLIP_LOOP_SUFFIX);

    public Motion? LoadAnimClipFromCache(string? animKey) => animKey is null ? null : _animClipDic.GetValueOrDefault(animKey);

    public Animator GetAnimator() => _animator;

    public void FindAnimatorInChildren()
    {
        if (Object.AllBelow<Animator>().FirstOrDefault() is not { } found)
            return;
        _animator = found;
        onChangeAnimator?.Invoke(found);
    }

    public void PlayCharaAnimation(Enum animType, float transitionDuration) => PlayCharaAnimation(NameOf(animType), transitionDuration);

    public void PlayCharaAnimation(string animTypeName, float transitionDuration)
    {
        if (animTypeName == CharacterAnimDefine.END)
            ChangeIdleState();
        else
            PlayAnimation(animTypeName, transitionDuration);
    }

    /// <summary>A motion that isn't loaded changes nothing.</summary>
    public void PlayAnimation(string animTypeName, float transitionDuration)
    {
        if (LoadAnimClipFromCache(animTypeName) is not { } clip)
            return;
        if (!animTypeName.EndsWith(CharacterAnimDefine.CLIP_READY_SUFFIX, StringComparison.Ordinal))
            _animClipPlayer.CrossFade(clip, transitionDuration);
        else if (Part(CharacterAnimDefine.CLIP_LOOP_SUFFIX) is { } loop && Part(CharacterAnimDefine.CLIP_END_SUFFIX) is { } end)
            _animClipPlayer.CrossFade([clip, loop, end], transitionDuration);

        Motion? Part(string suffix) => LoadAnimClipFromCache(animTypeName.Replace(CharacterAnimDefine.CLIP_READY_SUFFIX, suffix));
    }

    public void ChangeIdleState() => _animClipPlayer.ChangeIdleState();

    public void StopAnimation() => _animClipPlayer.Stop();

    public void PauseAnimation() => _animClipPlayer.Pause();

    public void ResumeAnimation() => _animClipPlayer.Resume();

    public void SetAnimationSpeed(float speed) => _animClipPlayer.SetAnimationSpeed(speed);

    public float GetAnimationClipLength(Enum animType) => LoadAnimClipFromCache(NameOf(animType))?.Length ?? 0;

    static string NameOf(Enum animType)
    {
        lock (Names)
            return Names.TryGetValue(animType, out var name) ? name : Names[animType] = animType.ToString().ToLowerInvariant();
    }
}
