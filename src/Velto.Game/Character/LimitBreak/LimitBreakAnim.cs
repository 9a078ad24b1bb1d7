namespace Velto;

/// <summary>The show of the last limit: light gathers on the character, and after a flash it stands there in its grander looks.</summary>
public class LimitBreakAnim : Component
{
    /// <summary>The step that leaves this count behind is the one with the show.</summary>
    public const int LAST_PLAIN_LOOKS = CharacterDefine.THRESHOLD_LIMIT_BREAK_LOOKS - 1;
    public const string EFFECT_IMPACT = "ef_ga_chrinpact_00";
    const string STATE = "LimitBreakAnimation",
        EFFECT_AURA = "ef_ga_chraura_00";
    const int LOAD_COUNT = 6;
    const float MODEL_SCALE = 450,
        EFFECT_SCALE = 1000,
        SMALL_AURA_SCALE = 700,
        GATHERING = 1.3f,
        WHITE_IN = 3.1f,
        RESULT = 4.8f;
    static readonly Vector3 OUT_OF_VIEW = new(99999, 0, 0),
        AURA_OFFSET = new(0, 0, 0.2f);
    static readonly Dictionary<LimitBreakAnimSEKey, string> _keyToSE = new()
    {
        [LimitBreakAnimSEKey.START] = SEAudioDefine.LIMITBREAK_SE_1,
        [LimitBreakAnimSEKey.ABSORB] = SEAudioDefine.LIMITBREAK_SE_2,
        [LimitBreakAnimSEKey.IMPACT] = SEAudioDefine.LIMITBREAK_SE_3,
        [LimitBreakAnimSEKey.END] = SEAudioDefine.LIMITBREAK_SE_4,
    };

    [Scene]
    Animator _animator;

    [Scene]
    VeltoRawImage _beforeImage,
        _afterImage;

    [Scene]
    SceneObject _stage,
        _before2dAnchor,
        _after2dAnchor,
        _before3dAnchor,
        _after3dAnchor,
        _canvasTr,
        _gathering,
        _radiance,
        _flash,
        _result,
        _tapSign;

    [Scene]
    DiffLimitBreakContainer _limitBreakContainer;

    [Scene]
    VeltoButtonBase _button;

    Action? _onClick,
        _onHideBackground;
    OutGameCharaController? _beforeChara,
        _afterChara;
    Vector3 _after3DAnchorOriginalPos;
    string? _skeltonType;

    protected override void OnWake()
    {
        _animator.Name(STATE, Timeline);
        _stage.Alpha = _before2dAnchor.Alpha = _after2dAnchor.Alpha = _gathering.Alpha = _flash.Alpha = _result.Alpha = 0;
    }

    // ---- loading

    /// <param name="onLoadEnd">Comes once, whatever could not be loaded.</param>
    public void LoadAsset(IUserCharacterData chara, Action? onLoadEnd)
    {
        _skeltonType = chara.SkeletonType;
        _after3DAnchorOriginalPos = _after3dAnchor.WorldPosition;
        _after3dAnchor.WorldPosition = OUT_OF_VIEW;
        var reports = 0;
        _beforeImage.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(chara.AssetId, LAST_PLAIN_LOOKS), (_, _) => Report());
        _afterImage.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(chara.AssetId, LAST_PLAIN_LOOKS + 1), (_, _) => Report());
        Run(LoadBefore());
        Run(LoadAfter());
        OutGameAudioManager.Instance.LoadSE([.. _keyToSE.Values], Report);
        Run(LoadEffects());

        async Routine LoadBefore()
        {
            _beforeChara = await Load3dModel(chara, LAST_PLAIN_LOOKS, _before3dAnchor);
            _beforeChara.SetActive(false);
            Report();
        }

        async Routine LoadAfter()
        {
            _afterChara = await Load3dModel(chara, LAST_PLAIN_LOOKS + 1, _after3dAnchor);
            Report();
        }

        async Routine LoadEffects()
        {
            await EffectLoader.TryLoad([EFFECT_IMPACT, EFFECT_AURA]);
            Report();
        }

        void Report()
        {
            if (++reports == LOAD_COUNT)
                onLoadEnd?.Invoke();
        }
    }

    static async Routine<OutGameCharaController?> Load3dModel(IUserCharacterData chara, int limitbreak, SceneObject anchor)
    {
        var weapon = WeaponUtil.GetSpecialSkillWeaponAssetId(chara.AttackSpecialtyWeapon, chara.Rarity);
        var model = await MenuCharacters.Create(chara, limitbreak, anchor, chara.AttackSpecialtyWeapon, weapon);
        model?.Object.Rotation = Turn.Degrees(0, 180, 0);
        model?.Object.Scale = new(MODEL_SCALE);
        return model;
    }

    // ---- the show

    /// <param name="onClick">The player's tap after the end.</param>
    /// <param name="onHideBackground">The show covers the whole screen.</param>
    public void StartAnimation(
        Action? onClick,
        Action? onHideBackground,
        IUserCharacterData? beforeApiCharacterData,
        IUserCharacterData? afterApiCharacterData
    )
    {
        _onClick = onClick;
        _onHideBackground = onHideBackground;
        if (beforeApiCharacterData is { } before && afterApiCharacterData is { } after)
        {
            _limitBreakContainer.SetLevelInfo(before.Level, before.MaxLevel, after.Level, after.MaxLevel);
            _limitBreakContainer.SetLimitBreakStar(before.LimitBreak, after.LimitBreak);
        }
        else
            Log.Error("characterData is null.");
        _beforeChara.SetActive(true);
        _beforeChara.Live?.PlayCharaAnimation(WeaponAnimType.IDLE_LOOP, 0);
        PlayAnimator();
    }

    void PlayAnimator() => _animator.Play(STATE);

    Tween Timeline() =>
        new Sequence()
            .At(0, () => PlaySE(LimitBreakAnimSEKey.START))
            .With(_stage.FadeTo(1, 0.4f))
            .At(0.4f, OnHideBackground)
            .With(_before2dAnchor.FadeTo(1, 0.6f))
            .With(_before2dAnchor.ScaleTo(1.08f, WHITE_IN - 0.4f, Ease.Linear))
            .At(GATHERING, () => PlaySE(LimitBreakAnimSEKey.ABSORB))
            .With(_gathering.FadeTo(1, 0.5f))
            .With(_gathering.ScaleTo(0.3f, WHITE_IN - GATHERING, Ease.InQuad))
            .At(WHITE_IN - 0.3f, _flash.FadeTo(1, 0.3f, Ease.InQuad))
            .At(WHITE_IN, () => PlaySE(LimitBreakAnimSEKey.IMPACT))
            .At(WHITE_IN, OnWillWhiteIn)
            .At(WHITE_IN + 0.1f, _flash.FadeTo(0, 0.7f))
            .With(_after2dAnchor.FadeTo(1, 0.1f))
            .With(_after2dAnchor.ScaleTo(1.08f, RESULT - WHITE_IN, Ease.OutCubic))
            .At(RESULT, () => PlaySE(LimitBreakAnimSEKey.END))
            .With(_result.FadeTo(1, 0.35f))
            .Then(OnAnimaionEnd)
            .For(this);

    public void PlaySE(LimitBreakAnimSEKey key)
    {
        if (_keyToSE.TryGetValue(key, out var sound))
            VeltoAudioManager.Instance.Live?.PlaySE(sound, false);
    }

    public void OnHideBackground() => _onHideBackground?.Invoke();

    public void OnWillWhiteIn()
    {
        _before2dAnchor.Active = _before3dAnchor.Active = _gathering.Active = false;
        _radiance.Active = true;
        _after3dAnchor.WorldPosition = _after3DAnchorOriginalPos;
        _afterChara.Live?.PlayCharaAnimation(WeaponAnimType.SPECIAL1, 0);
        CreateSparkEffect(_canvasTr);
        if (CreateAuraEffect(_canvasTr) is { } aura && _afterChara.Live?.SklWaist is { } waist)
            aura.Object.GetOrAdd<EffectFollowTarget>().Setup(waist, AURA_OFFSET, isWithoutY: true); // it rises from the ground
    }

    static EffectBase? CreateSparkEffect(SceneObject target) => PlayEffect(target, EFFECT_IMPACT, EFFECT_SCALE);

    EffectBase? CreateAuraEffect(SceneObject target) =>
        PlayEffect(target, EFFECT_AURA, _skeltonType == CharacterDefine.SKELETON_IRVANTHE ? SMALL_AURA_SCALE : EFFECT_SCALE);

    static EffectBase? PlayEffect(SceneObject target, string id, float scale)
    {
        var container = new SceneObject("EffectContainer", target) { Scale = new(scale) };
        return EffectViewManager.Instance.PlayEffect(new(container) { id = id, withTemplateSE = false });
    }

    public void OnAnimaionEnd() => Run(PlayParameterAnim());

    async Routine PlayParameterAnim()
    {
        _limitBreakContainer.ShowLimitBreakStarAnimation();
        _limitBreakContainer.ShowAfterValueFadeIn(null);
        await Wait.Seconds(1);
        _tapSign.Active = true;
        _button.OnClickHandler = _onClick;
    }
}
