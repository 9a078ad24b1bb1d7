namespace Velto;

/// <summary>A light of the tree: small and dim while it is too dear, large when it can be learnt, bright when it is.</summary>
public class SkillTreeNode : Component
{
    const float FADE_SECONDS = 1,
        STEP_EFFECT_SCALE = 0.05f,
        STEP_SECONDS = 0.1f;

    [Scene]
    Image _glow,
        _icon;

    [Scene]
    Template<SkillTreeSparkle> _completableEffectTemplate;

    [Scene]
    CompletableLineEffect _completableLineEffect;

    readonly float _scaleTo = 1.2f,
        _completedEffectScale = 1,
        _inCompletedScaleFactor = 0.02f,
        _defaultScaleFactor = 0.04f;

    bool _isCompletable;
    SkillTreeSparkle? _completableEffect;
    EffectBase? _completedEffect;

    public ISkillTree? Data { get; set; }
    public SkillTreeLine? Line { get; set; }

    /// <summary>The start of the tree for its root.</summary>
    public SkillTreeNode? Parent { get; set; }
    public Action<ISkillTree>? ShowPopup { get; set; }

    SkillTreeNodeText? Text => Data is null ? null : SkillTreeViewManager.Instance.NodeTextDict.GetValueOrDefault(Data.TreeNodeId).Live;

    public bool IsCompletable
    {
        get => _isCompletable;
        set
        {
            if (_isCompletable == value)
                return;
            _isCompletable = value;
            if (value)
                ShowCompletable();
            else
                ShowNotCompletable();
        }
    }

    protected override void OnFirstFrame()
    {
        if (Data is { IsLearning: true })
            ScaleAnimation();
    }

    // ---- looks

    void ShowCompletable()
    {
        StopCompletedEffect();
        Line?.SetCompletable();
        PlayCompletableEffect();
        SetCompletableColor();
        Text?.SetCompletable();
    }

    void ShowNotCompletable()
    {
        if (Data is { IsLearning: true })
            Line?.SetCompleteColorWithoutAnimation();
        else
        {
            Line?.SetInCompletable();
            SetInCompletable();
            StopCompletedEffect();
            Text?.SetInComplete();
        }
        StopCompletableEffect();
    }

    public void SetGlowColor(Color color) => _glow.Color = color;

    public void SetAlpha(float a) => _icon.Alpha = _glow.Alpha = a;

    public void SetInCompletable() => Dim(_inCompletedScaleFactor);

    public void SetCompletableColor() => Dim(_defaultScaleFactor);

    // One that was forgotten doesn't go on pulsing.
    void Dim(float scale)
    {
        Tween.Stop(_glow.Object);
        _glow.Object.Scale = Vector3.One;
        SetAlpha(0.5f);
        Object.Scale = new(scale, scale, 1);
    }

    public void SetCompleteColorWithoutAnimation() => SetAlpha(1);

    public void SetCompleteColorWithAnimation()
    {
        _icon.FadeTo(1, FADE_SECONDS);
        _glow.FadeTo(1, FADE_SECONDS);
    }

    public void ScaleAnimation() => _glow.Object.ScaleTo(_scaleTo, 1).Repeat(back: true);

    public void SetPosition(Vector3 position) => Object.WorldPosition = position;

    // ---- effects

    public void PlayCompletableEffect()
    {
        if (_completableEffect.Live is not null)
            return;
        _completableEffect = _completableEffectTemplate.Create(Object);
        _completableEffect.Object.Index = 0;
        if (Parent is { } parent)
            _completableLineEffect.Setup(parent.Object, Object.WorldPosition);
    }

    public void StopCompletableEffect()
    {
        if (_completableEffect.Live is not { } effect)
            return;
        effect.Object.Destroy();
        _completableEffect = null;
        _completableLineEffect.Stop();
    }

    public void PlayCompletedEffect() => _completedEffect = Play(EffectDefine.EF_GODLAY_01, _completedEffectScale);

    public void StopCompletedEffect()
    {
        _completedEffect.Live?.Stop();
        _completedEffect = null;
    }

    EffectBase? Play(string id, float scale) => EffectViewManager.Instance.PlayEffectOnUI(Object, id, scale, isMute: true);

    // As large as in the open, however small the node is.
    EffectBase? PlayStep(string id)
    {
        var effect = Play(id, STEP_EFFECT_SCALE);
        Matrix4x4.Decompose(Object.World, out var scale, out _, out _);
        effect?.Object.Scale = Vector3.One / scale;
        return effect;
    }

    // ---- being learnt

    public void HandledTapped()
    {
        VeltoAudioManager.Instance.PlaySE(SkillTreeDefine.SE_SKILLTREE_00, false);
        if (Data is { IsLearning: false } data)
            ShowPopup?.Invoke(data);
    }

    /// <param name="isFirst">Light gathers in the node that was tapped; without, the node is learnt.</param>
    public async Routine CompleteAnimation(bool isFirst)
    {
        if (isFirst)
        {
            var light = PlayStep(EffectDefine.EF_EN_INLIGHT);
            VeltoAudioManager.Instance.PlaySE(SkillTreeDefine.SE_SKILLTREE_01, false);
            if (light is not null)
            {
                await Wait.Seconds(1);
                light.Live?.Stop();
            }
        }
        else
            Complete();
        await Wait.Seconds(STEP_SECONDS);
    }

    void Complete()
    {
        PlayStep(EffectDefine.EF_GODLAY_00);
        VeltoAudioManager.Instance.PlaySE(SkillTreeDefine.SE_SKILLTREE_03, false);
        SetCompleteColorWithAnimation();
        Line?.SetCompleteColorWithAnimation();
        PlayCompletedEffect();
        Text?.SetComplete();
        StopCompletableEffect();
        _isCompletable = false;
        ScaleAnimation();
    }
}
