namespace Velto;

/// <summary>A character in the menus: it walks, appears, flashes and talks.</summary>
public class OutGameCharaController : BaseCharaController
{
    string _voiceAssetId = "";
    int _talkCount;

    /// <summary>How it was turned at the end of its last walk.</summary>
    public Quaternion Angles { get; set; } = Quaternion.Identity;
    public float Speed
    {
        get => CharaAnim.GetAnimator().Speed;
        set => CharaAnim.SetAnimationSpeed(value);
    }
    public bool IsTalking => _voiceAssetId.Length > 0;

    public void Setup() => BlinkEye();

    public void SetActiveWeapon(bool flag)
    {
        if (SklWaist is { } waist)
            waist.Active = flag;
    }

    public void PlayCharaAnimation(Enum animType, float transitionDuration)
    {
        if (CanMove)
            CharaAnim.PlayCharaAnimation(animType, transitionDuration);
    }

    public void PlayCharaAnimation(string animTypeName, float transitionDuration)
    {
        if (CanMove)
            CharaAnim.PlayCharaAnimation(animTypeName, transitionDuration);
    }

    public void StopCharaAnimation()
    {
        if (CanMove)
            CharaAnim.StopAnimation();
    }

    bool CanMove => IsInit && Object.ActiveInTree;

    /// <param name="speed">Units in a second.</param>
    public Tween Move(CommonAnimType animType, Vector3 pos, float speed, bool isRelative, bool isLookAt, Action? onComplete = null)
    {
        PlayCharaAnimation(animType, 0);
        var from = Object.Position;
        var target = isRelative ? from + pos : pos;
        var seconds = Vector3.Distance(from, target) / speed;
        if (isLookAt)
            Object.Rotation = Turn.Towards(target - from);
        target.Y = 0; // characters stay on the ground
        return Object
            .MoveTo(target, seconds, Ease.Linear)
            .OnDone(() =>
            {
                PlayCharaAnimation(CommonAnimType.IDLE2_LOOP, 0);
                Object.Position = target;
                onComplete?.Invoke();
                Angles = Object.Rotation;
            });
    }

    public Tween Walk(Vector3 pos, float speed, Action? onComplete = null) =>
        Move(CommonAnimType.WALK2_LOOP, pos, speed, false, true, onComplete);

    public Tween Run(Vector3 pos, float speed, Action? onComplete = null) =>
        Move(CommonAnimType.RUN2_LOOP, pos, speed, false, true, onComplete);

    public Tween Appear()
    {
        Object.Scale = new(0.5f);
        PlayCharaAnimation(CommonAnimType.JUMP, 0);
        return Object.ScaleTo(1, 0.35f);
    }

    public Tween WhiteIn()
    {
        ModelBright = 5;
        return Tween.Property(this, static c => c.ModelBright, static (c, v) => c.ModelBright = v, 0, 1, Ease.OutQuad, float.Lerp);
    }

    // ---- talking

    public void Talk(string voiceId, int index, Action? callback = null) =>
        Talk(VoiceManager.ResolveAudioClipName(voiceId, index), callback);

    public void Talk(string assetId, Action? callback = null)
    {
        StopTalk();
        _voiceAssetId = assetId;
        if (VoiceManager.Instance.Live is { } voices)
            voices.Run(Speak(assetId, ++_talkCount, callback)); // not his own: callers wait for it even when he is switched off
        else
            EndTalk(callback);
    }

    // The voice may have to be loaded first, and he may have been silenced by then.
    async Routine Speak(string assetId, int talk, Action? callback)
    {
        var isLoaded = false;
        await VoiceManager.Load(assetId, success => isLoaded = success, VeltoAudioManager.AudioTag.OUTGAME);
        if (isLoaded && IsWanted())
        {
            SyncLip(-1, SyncLipType.NORMAL, CharacterDefine.Mouth.NORMAL);
            var audio = VeltoAudioManager.Instance;
            var voice = audio.PlayVoice(assetId, null);
            await Wait.Until(() => !audio.IsPlayingVoice(voice));
        }
        if (IsWanted())
            EndTalk(callback);

        bool IsWanted() => !IsDestroyed && IsTalking && talk == _talkCount;
    }

    void EndTalk(Action? callback)
    {
        StopTalk();
        callback?.Invoke();
    }

    public void StopTalk()
    {
        if (IsTalking)
            StopTalk(_voiceAssetId);
    }

    public void StopTalk(string assetId)
    {
        if (IsDestroyed)
            return;
        if (assetId == _voiceAssetId)
            _voiceAssetId = "";
        StopSyncLip(CharacterDefine.Mouth.NORMAL);
        VoiceManager.Stop(assetId);
    }

    public void StopTalk(string voiceId, int index) => StopTalk(VoiceManager.ResolveAudioClipName(voiceId, index));
}
