using static Velto.GachaDefine;

namespace Velto;

/// <summary>The clock of a draw: plays the hall's timelines, and tells which of them runs and what it asks for.</summary>
public class GachaAnimationController : Component
{
    const string LAYER = "Base Layer";

    [Scene]
    Animator _gachaAnimator;

    GachaAnimationModel _model = new();
    Action<GachaAnimationState>? _onChangeGachaAnimationStateDelegate;
    Action<CallCommandFromAnimationClipType>? _onCallCommandFromAnimationClipDelegate;
    string? _watched;
    double _fadeEnd;

    /// <summary>One timeline for each state, and the state that follows it by itself.</summary>
    public void Name(GachaAnimationState state, Func<Tween> timeline, GachaAnimationState next = GachaAnimationState.NONE) =>
        _gachaAnimator.Name(
            GachaUtil.GetGachaAnimationStateString(state),
            timeline,
            next == GachaAnimationState.NONE ? null : GachaUtil.GetGachaAnimationStateString(next)
        );

    public void Setup(
        Action<GachaAnimationState>? onChangeGachaAnimationStateHandler,
        Action<CallCommandFromAnimationClipType>? onCallCommandFromAnimationClip
    )
    {
        _model = new();
        _onChangeGachaAnimationStateDelegate = onChangeGachaAnimationStateHandler;
        _onCallCommandFromAnimationClipDelegate = onCallCommandFromAnimationClip;
        _watched = null;
        if (_gachaAnimator.State.Length == 0)
            PlayAnimationByState(GachaAnimationState.GACHA_BACKGROUND);
    }

    // While one state fades into the next, it is still the old one that counts.
    protected override void OnLateFrame()
    {
        if (Clock.Now < _fadeEnd || _watched == _gachaAnimator.State)
            return;
        _watched = _gachaAnimator.State;
        var state = GetCurrentGachaAnimationStateTypeFromHash(HashOf(_watched));
        _model.SetCurrentGachaAnimationState(state);
        _onChangeGachaAnimationStateDelegate?.Invoke(state);
    }

    static int HashOf(string state) => string.GetHashCode($"{LAYER}.{state}", StringComparison.Ordinal);

    public GachaAnimationState GetCurrentGachaAnimationStateTypeFromHash(int hash)
    {
        foreach (var state in Enum.GetValues<GachaAnimationState>())
            if (HashOf(GachaUtil.GetGachaAnimationStateString(state)) == hash)
                return state;
        return GachaAnimationState.NONE;
    }

    public GachaAnimationState GetCurrentGachaAnimationState() => _model.CurrentGachaAnimationState;

    public void PlayAnimationByState(GachaAnimationState state) => _gachaAnimator.Play(GachaUtil.GetGachaAnimationStateString(state));

    /// <param name="transitionDuration">A part of the present state's length, which is a second where it waits.</param>
    public void ChangeClip(GachaAnimationState state, float transitionDuration)
    {
        if (transitionDuration != 0)
            _model.SetCurrentGachaAnimationState(GachaAnimationState.TRANSITION_CROSS_FADING);
        _fadeEnd = Clock.Now + transitionDuration;
        PlayAnimationByState(state);
    }

    public void SkipGachaAnimation()
    {
        var next = _model.CurrentGachaAnimationState switch
        {
            GachaAnimationState.GACHA_INTRO => GachaAnimationState.GACHA_STANDBY,
            GachaAnimationState.GACHA_INTRO_MULTI => GachaAnimationState.GACHA_STANDBY_MULTI,
            GachaAnimationState.GACHA_START => GachaAnimationState.GACHA_SKY,
            GachaAnimationState.GACHA_START_MULTI => GachaAnimationState.GACHA_SKY_MULTI,
            GachaAnimationState.GACHA_SKY or GachaAnimationState.GACHA_SKY_MULTI => GachaAnimationState.GACHA_REWARD_SHORT,
            _ => GachaAnimationState.NONE,
        };
        if (next != GachaAnimationState.NONE)
            ChangeClip(next, 0);
    }

    /// <summary>1 or more when the state's timeline has come to its end.</summary>
    public float GetNormalizeTime() => _gachaAnimator.Progress;

    public void SkiptToEndTimeline() => _gachaAnimator.SkipToEnd();

    // ---- called by the timelines

    public void CallCommandFromAnimationClip(CallCommandFromAnimationClipType commandType) =>
        _onCallCommandFromAnimationClipDelegate?.Invoke(commandType);

    public void PlaySE(GACHA_SOUNDS id)
    {
        var sound = GACHA_SOUNDS_SOURCE[id];
        if (VeltoAudioManager.Instance.Live is { } audio && audio.IsLoaded(VeltoAudioManager.GROUP_SE, sound))
            audio.PlaySE(sound, false);
    }
}
