using static Velto.GachaDefine;

namespace Velto;

/// <summary>Shows one draw: answers the states of the hall's animator, what its timelines ask for, and the player's taps.</summary>
public class GachaFacilityController : Component
{
    const string KIRA = "ef_ga_kira",
        KIRA_1 = "ef_ga_kira_01",
        KIRA_2 = "ef_ga_kira_02",
        GOD_RAY = "ef_ga_godlay_00",
        IMPACT_CHARA = "ef_ga_impact_chara",
        IMPACT_CHARA_0 = "ef_ga_impact_chara0";
    const float FIELD_OF_VIEW = 50,
        WHITE_SECONDS = 0.5f,
        START_FADE = 0.2f;

    [Scene]
    GachaSekibanController _sekibanController;

    [Scene]
    GachaUiController _uiController;

    [Scene]
    GachaAnimationController _animationController;

    [Scene]
    GachaRewardCharacterController _rewardCharacterController;

    [Scene]
    GachaRewardController _rewardItemController;

    [Scene]
    GachaFacilityObjectController _facilityObjectController;

    [Scene]
    GachaHallStage _stage;

    [Scene]
    GachaTimelines _timelines;

    [Scene]
    GachaCamera _camera;

    [Scene]
    GachaCameraController _cameraController;

    [Scene]
    GachaRewardCamera _rewardCamera;

    [Scene]
    SceneObject _world,
        _skyPlace;

    GachaFacilityModel _model = new([]);
    Action? _transitionGachaResultPageDelegate;
    Routine? _rewardEndIdleRoutine,
        _characterResultEndIdleRoutine;

    static GachaEffectManager Effects => GachaEffectManager.Instance;

    protected override void OnWake()
    {
        var eye = ShellCameras.Film(_world, _camera.Camera.Object, FIELD_OF_VIEW);
        _cameraController.Join(eye);
        _skyPlace.Position = GachaTimelines.Sky;
        _rewardCamera.Join(eye, _rewardItemController.Object.Layer);
        _rewardCharacterController.Join(_timelines.Portrait);
        _timelines.Setup(
            _animationController,
            _camera,
            _cameraController,
            _sekibanController,
            _rewardItemController.Object,
            _rewardCharacterController.Object
        );
        Effects.Effects.Fill(
            GachaHallEffects.In(_world, _skyPlace, _sekibanController.Ring, _rewardItemController.Object, _rewardCharacterController.Object)
        );
    }

    public void Setup()
    {
        _stage.Setup(_facilityObjectController.View, _sekibanController.Looks);
        ReleaseRewards();
        Effects.Setup();
        _uiController.Setup(OnScreenTappedDelegate);
        _rewardItemController.Setup();
        _rewardCharacterController.Setup();
        _animationController.Setup(OnChangeGachaAnimationStateDelegate, OnCallCommandFromAnimationClipDelegate);
    }

    /// <summary>Gives back all that was built for a draw, wherever it hangs.</summary>
    public static void ReleaseRewards()
    {
        GachaRewardCharacterManager.Instance.Setup();
        GachaRewardItemManager.Instance.Setup();
        GachaRewardWeaponManager.Instance.Setup();
    }

    public void SetResultPageDelegate(Action? callback) => _transitionGachaResultPageDelegate = callback;

    // ---- loading

    public async Routine DataLoadAndPlayAnimation(IGachaRewardData[] rewardData, GachaLabelType fixedLabel, Action? onLoadFailed)
    {
        var hasFailed = false;
        _rewardItemController.HideReward();
        ReleaseRewards(); // a draw that could not be shown has left what was already loaded
        _model = new(rewardData);
        if (!await _stage.Load() || _model.GachaNum == 0)
        {
            onLoadFailed?.Invoke();
            return;
        }
        await Effects.LoadAnimationEffect();
        await LoadBGM();
        _sekibanController.Setup(_model.DrawResultData, fixedLabel);
        if (_model.IsVisibleCharacter)
            _rewardCharacterController.LoadThumb(_model.CurrentGachaCharacterData!, null);

        await GachaRewardWeaponManager.Instance.Load(rewardData, () => Fail(nameof(GachaRewardWeaponManager)));
        if (hasFailed)
            return;
        await GachaRewardItemManager.Instance.Load(rewardData, () => Fail(nameof(GachaRewardItemManager)));
        if (hasFailed)
            return;
        await GachaRewardCharacterManager.Instance.Load(rewardData, () => Fail(nameof(GachaRewardCharacterManager)));
        if (hasFailed)
            return;
        _animationController.ChangeClip(_model.GachaNum == 1 ? GachaAnimationState.GACHA_INTRO : GachaAnimationState.GACHA_INTRO_MULTI, 0);

        void Fail(string manager)
        {
            onLoadFailed?.Invoke();
            hasFailed = true;
            Log.Error($"{manager}::DataLoad Fail.");
        }
    }

    /// <summary>The timelines change the music, which must be there by then.</summary>
    public async Routine LoadBGM()
    {
        var loaded = 0;
        foreach (var id in GACHA_BGM_SOURCE)
            if (OutGameAudioManager.Instance.Live is { } audio)
                audio.LoadBGM(id, () => loaded++);
            else
                loaded++;
        await Wait.Until(() => loaded == GACHA_BGM_SOURCE.Count);
    }

    // ---- states

    public void OnChangeGachaAnimationStateDelegate(GachaAnimationState state)
    {
        switch (state)
        {
            case GachaAnimationState.GACHA_BACKGROUND:
                _facilityObjectController.ShowArch();
                _uiController.HideTappableImage();
                _facilityObjectController.ShowSunMoon();
                _facilityObjectController.ShowSekibanForBackground();
                break;
            case GachaAnimationState.GACHA_INTRO:
            case GachaAnimationState.GACHA_INTRO_MULTI:
                if (_model.GachaNum != 1)
                    _facilityObjectController.HideArch();
                _facilityObjectController.HideSekibanForBackground();
                _uiController.EnableScreenTap();
                _uiController.ShowTappableImage();
                _sekibanController.ShowPedestal();
                break;
            case GachaAnimationState.GACHA_START:
            case GachaAnimationState.GACHA_START_MULTI:
                _uiController.EnableScreenTap();
                break;
            case GachaAnimationState.GACHA_STANDBY:
            case GachaAnimationState.GACHA_STANDBY_MULTI:
                _uiController.EnableScreenTap();
                _sekibanController.CutOffPedestalFromSekiban();
                _uiController.HideTappableImage();
                _uiController.ShowTapToStart();
                break;
            case GachaAnimationState.GACHA_SKY:
            case GachaAnimationState.GACHA_SKY_MULTI:
                _uiController.EnableScreenTap();
                _sekibanController.HideSekibanMoveEffect();
                _sekibanController.HidePedestal();
                break;
            case GachaAnimationState.GACHA_REWARD_SHORT:
                BeginReward();
                break;
            case GachaAnimationState.GACHA_CHARA_RESULT:
                BeginCharacter();
                break;
        }
    }

    void BeginReward()
    {
        _uiController.EnableScreenTap();
        Remove(KIRA, GOD_RAY);
        StopSE(GACHA_SOUNDS.GACHA_CHARA);
        Remove(IMPACT_CHARA_0);
        RemoveGahcaLight();
        _uiController.WhiteIn(0, null);
        _uiController.HideRarity();
        if (_model.CurrentGachaRewardData is { } reward)
        {
            _uiController.SetText(reward.Name);
            _rewardItemController.HideReward();
            _rewardItemController.ShowReward(reward);
        }
        _facilityObjectController.ShowArch();
        _facilityObjectController.HideSunMoon();
    }

    void BeginCharacter()
    {
        _uiController.EnableScreenTap();
        Remove(KIRA, GOD_RAY);
        StopSE(GACHA_SOUNDS.GACHA_RARE);
        StopSE(GACHA_SOUNDS.GACHA_NORMAL);
        Effects.PlayEffect(KIRA_2);
        _facilityObjectController.ShowSunMoon();
        _uiController.ShowTappableImage();
        _uiController.HideRarity();
        _uiController.ShowCanvas();
    }

    static void Remove(params ReadOnlySpan<string> effects)
    {
        foreach (var effect in effects)
            Effects.RemoveEffect(effect);
    }

    static void StopSE(GACHA_SOUNDS sound, float fadeOutTime = 0) =>
        VeltoAudioManager.Instance.Live?.StopSE(GACHA_SOUNDS_SOURCE[sound], fadeOutTime);

    // ---- taps

    public void OnScreenTappedDelegate()
    {
        _uiController.DisableScreenTap();
        switch (_animationController.GetCurrentGachaAnimationState())
        {
            case GachaAnimationState.GACHA_INTRO:
            case GachaAnimationState.GACHA_INTRO_MULTI:
            case GachaAnimationState.GACHA_START:
            case GachaAnimationState.GACHA_START_MULTI:
                SkipAnimation();
                break;
            case GachaAnimationState.GACHA_STANDBY:
            case GachaAnimationState.GACHA_STANDBY_MULTI:
                _animationController.ChangeClip(
                    _model.GachaNum == 1 ? GachaAnimationState.GACHA_START : GachaAnimationState.GACHA_START_MULTI,
                    START_FADE
                );
                _sekibanController.MoveToSekibanCirclePosition();
                _uiController.ShowOnTappedAnimation();
                break;
            case GachaAnimationState.GACHA_SKY:
            case GachaAnimationState.GACHA_SKY_MULTI:
                _uiController.WhiteOut(WHITE_SECONDS, SkipAnimation);
                break;
            case GachaAnimationState.GACHA_REWARD_SHORT:
                OnTapScreenGachaRewardEndIdleAnimation();
                break;
            case GachaAnimationState.GACHA_CHARA_RESULT:
                OnTapScreenGachaCharacterResultAnimation();
                break;
        }
    }

    public void SkipAnimation() => _animationController.SkipGachaAnimation();

    /// <summary>The first tap shows the thing at once, the next one goes on.</summary>
    public void OnTapScreenGachaRewardEndIdleAnimation()
    {
        _rewardEndIdleRoutine?.Stop();
        if (_animationController.GetNormalizeTime() >= 1)
        {
            _rewardEndIdleRoutine = Run(LeaveReward());
            return;
        }
        _animationController.SkiptToEndTimeline();
        Remove(KIRA_1, KIRA_2);
        _rewardItemController.HideAllHaloEffect();
        if (_model.CurrentGachaRewardData is { } reward)
        {
            _rewardItemController.ShowHaloEffect(reward.Rarity);
            _uiController.ShowRarity(reward);
        }
        _uiController.EnableScreenTap();
    }

    async Routine LeaveReward()
    {
        _uiController.DisableScreenTap();
        _uiController.HideRarity();
        Remove(KIRA_1, KIRA_2);
        if (_model.IsVisibleCharacter)
        {
            _animationController.ChangeClip(GachaAnimationState.GACHA_CHARA_RESULT, 0);
            return;
        }
        if (!await Advance())
            return;
        _rewardItemController.HideAllHaloEffect();
        _animationController.PlayAnimationByState(GachaAnimationState.GACHA_REWARD_SHORT);
        // The animator has stayed in its state, so nobody will report a new one.
        if (_animationController.GetCurrentGachaAnimationState() == GachaAnimationState.GACHA_REWARD_SHORT)
            OnChangeGachaAnimationStateDelegate(GachaAnimationState.GACHA_REWARD_SHORT);
    }

    /// <summary>The same for somebody who has come with the thing.</summary>
    public void OnTapScreenGachaCharacterResultAnimation()
    {
        _characterResultEndIdleRoutine?.Stop();
        if (_animationController.GetNormalizeTime() >= 1)
        {
            _characterResultEndIdleRoutine = Run(LeaveCharacter());
            return;
        }
        _animationController.SkiptToEndTimeline();
        RemoveGahcaLight();
        _rewardCharacterController.HideRewardCharacter();
        Remove(KIRA_2);
        ShowGetLight();
        _rewardCharacterController.ShowRewardCharacter(_model.CurrentGachaCharacterData, _model.CurrentGachaRewardData);
        _rewardCharacterController.ShowEffect();
        _uiController.SetText(_model.CurrentGachaCharacterData?.Name ?? "");
        if (_model.CurrentGachaRewardData is { } reward)
            _uiController.ShowRarity(reward);
        _uiController.EnableScreenTap();
    }

    async Routine LeaveCharacter()
    {
        _uiController.DisableScreenTap();
        Remove(KIRA_1, KIRA_2, IMPACT_CHARA_0);
        RemoveGahcaLight();
        _rewardItemController.HideAllHaloEffect();
        if (!await Advance())
            return;
        _uiController.HideRarity();
        _rewardCharacterController.HideRewardCharacter();
        _animationController.ChangeClip(GachaAnimationState.GACHA_REWARD_SHORT, 0);
    }

    /// <summary>To the next reward, behind white; false when that was the last.</summary>
    async Routine<bool> Advance()
    {
        _model.CurrentGachaNum++;
        if (!_model.EnableContinueGachaAnimation)
        {
            FinishGachaAnimation();
            return false;
        }
        var isLoaded = !_model.IsVisibleCharacter;
        if (!isLoaded)
            _rewardCharacterController.LoadThumb(_model.CurrentGachaCharacterData!, (_, _) => isLoaded = true);
        await _uiController.WhiteOut(WHITE_SECONDS, null);
        await Wait.Until(() => isLoaded);
        return true;
    }

    public void FinishGachaAnimation()
    {
        _timelines.Flash();
        StopSE(GACHA_SOUNDS.GACHA_CHARA, WHITE_SECONDS * 2); // or it would sound into the results' music
        Remove(KIRA_1, KIRA_2, IMPACT_CHARA_0);
        RemoveGahcaLight();
        _uiController.Hide();
        _rewardCharacterController.HideRewardCharacter();
        _rewardItemController.HideAllHaloEffect();
        _uiController.DisableScreenTap();
        _uiController.HideRarity();
        _uiController.WhiteOutAndIn(
            WHITE_SECONDS * 2,
            () =>
            {
                _animationController.ChangeClip(GachaAnimationState.GACHA_BACKGROUND, 0);
                _transitionGachaResultPageDelegate?.Invoke();
            }
        );
        ReleaseRewards();
    }

    // ---- what the timelines ask for

    public void OnCallCommandFromAnimationClipDelegate(CallCommandFromAnimationClipType commandType)
    {
        if (!_model.EnableContinueGachaAnimation || _model.CurrentGachaContentData is not { } shown)
            return;
        switch (commandType)
        {
            case CallCommandFromAnimationClipType.SHOW_RARITY_UI:
                _uiController.ShowRarity(shown.Reward);
                break;
            case CallCommandFromAnimationClipType.SHOW_REWARD_ITEM_EFFECT:
                _rewardItemController.ShowHaloEffect(shown.Reward.Rarity);
                break;
            case CallCommandFromAnimationClipType.SEKIBAN_RARITY_CHANGE:
                _sekibanController.ChangeRarity();
                break;
            case CallCommandFromAnimationClipType.SEKIBAN_LIGHT_UP:
                _sekibanController.ShowLightUpEffect();
                break;
            case CallCommandFromAnimationClipType.SHOW_SEKIBAN_CIRCLE_IMPACT:
                Effects.PlayEffect("ef_ga_impact");
                _sekibanController.TwirlSekibanAnimation(5, 1);
                break;
            case CallCommandFromAnimationClipType.SHOW_GACHA_SKY_GOD_RAY:
                Effects.PlayEffect(GOD_RAY);
                break;
            case CallCommandFromAnimationClipType.HIDE_GACHA_SKY_GOD_RAY:
                Remove(GOD_RAY, KIRA);
                break;
            case CallCommandFromAnimationClipType.SHOW_GACHA_SKY_KIRA_EFFECT:
                Effects.PlayEffect(KIRA);
                break;
            case CallCommandFromAnimationClipType.SHOW_SEKIBAN_MOVE_EFFECT:
                _sekibanController.ShowSekibanMoveEffect();
                break;
            case CallCommandFromAnimationClipType.SET_CHARACTER_TEXT:
                if (shown.Character is { } named)
                    _uiController.SetText(named.Name);
                break;
            case CallCommandFromAnimationClipType.SHOW_CHARA_EFFECT_AURA:
                _rewardCharacterController.ShowEffect();
                break;
            case CallCommandFromAnimationClipType.SHOW_CHARA:
                _rewardCharacterController.ShowRewardCharacter(shown.Character, shown.Reward);
                break;
            case CallCommandFromAnimationClipType.SHOW_CHARA_EFFECT_IMAPCT:
                Effects.PlayEffect(IMPACT_CHARA);
                ShowGetLight();
                break;
            case CallCommandFromAnimationClipType.WHITE_OUT_END:
                Remove(KIRA_2);
                break;
            case CallCommandFromAnimationClipType.PLAY_REWARD_SE:
                var sound = shown.Reward.Rarity is Rarity.SR or Rarity.SSR ? GACHA_SOUNDS.GACHA_RARE : GACHA_SOUNDS.GACHA_NORMAL;
                StopSE(sound);
                VeltoAudioManager.Instance.Live?.PlaySE(GACHA_SOUNDS_SOURCE[sound], false);
                break;
        }
    }

    public void ShowGetLight()
    {
        var light = _model.CurrentGachaRewardData?.Rarity switch
        {
            Rarity.R => "ef_ga_getlight_r",
            Rarity.SR => "ef_ga_getlight_sr",
            Rarity.SSR => "ef_ga_getlight_ssr",
            _ => null,
        };
        if (light is not null)
            Effects.PlayEffect(light);
    }

    public void RemoveGahcaLight() => Remove("ef_ga_getlight_r", "ef_ga_getlight_sr", "ef_ga_getlight_ssr");
}
