namespace Velto;

/// <summary>What is drawn over the whole field or at a point of it: flashes, covers, numbers and titles.</summary>
public class UIField : InGameViewModuleBase
{
    const float WarningStep = 0.2f;
    static readonly Color WarningDark = Color.Bytes(51, 0, 0);
    static readonly Vector2 DefenseTitleOffset = new(0, 60);

    readonly DisplayEffectInfo _displayInfo = new();

    [Scene]
    Image _image,
        _allCoverImage,
        _skillFlashImage,
        _exBossSpReservedCoverImage;

    [Scene]
    FieldBreak _break;

    [Scene]
    SceneObject _container;
    Tween? _workingTween;
    int _skillFlashId = -1;

    protected override void OnWake() => _skillFlashImage.Enabled = false;

    // Built behind the loading screen, not at the first blow.
    protected override void OnFirstFrame()
    {
        var pool = InGamePoolObjectManager.Instance;
        pool.Prepare<InGameNumberEffectText>(_container, 8);
        pool.Prepare<InGameSpecialNumberEffectText>(_container, 1);
        pool.Prepare<SkillResultEffectTitle>(_container, 3);
        pool.Prepare<InGameBuffDebuffEffectText>(_container, 4);
        pool.Prepare<FieldBuffIcon>(_container, 8);
    }

    // ---- flashes

    public void Flash()
    {
        _workingTween?.Stop();
        _image.Enabled = true;
        _image.Sprite = null;
        _image.Color = Color.White;
        _workingTween = _image.FadeTo(0, 0.2f, Ease.OutSine).OnDone(() => _image.Enabled = false);
    }

    public void Damaged(CameraShakeState state)
    {
        if (state == CameraShakeState.NONE)
            return;
        _workingTween?.Finish();
        _workingTween = _displayInfo.ResolveDamagedEffectSequence(state, _image);
    }

    public void SetDisplayImageEnabled(bool enabled) => _image.Object.Active = enabled;

    public void SkillFlash()
    {
        var word = _skillFlashImage;
        Tween.Stop(word);
        Tween.Stop(word.Object);
        word.Enabled = true;
        word.Color = Color.White;
        word.Object.Scale = new(9);
        word.Object.ScaleTo(4, 0.34f, Ease.OutQuart);
        word.ColorTo(Color.Black, 0.24f, Ease.InQuart);
        DelayedCall.Cancel(_skillFlashId);
        _skillFlashId = DelayedCall.Execute(0.8f, EndSkillFlash, this);
        HudSounds.Play(SEAudioDefine.INGAME_DAMAGED_00);
        HudSounds.Play(SEAudioDefine.INGAME_SHINE_00);
        word.Object.PlayHudEffect(EffectDefine.EF_UI_SKILLFLASH_01, scale: 200);
    }

    void EndSkillFlash()
    {
        _skillFlashId = -1;
        _skillFlashImage.ColorTo(Color.White with { A = 0 }, 0.2f).OnDone(() => _skillFlashImage.Enabled = false);
    }

    // ---- covers

    /// <param name="outTime">Below 0 the cover stays, and the call comes when it has faded in.</param>
    public void CoverDisplay(Color color, float startTime, float stayTime, float outTime, Action? onComplete)
    {
        var clear = color with { A = 0 };
        Tween.Stop(_allCoverImage);
        _allCoverImage.Enabled = true;
        _allCoverImage.Color = startTime > 0 ? clear : color;
        var fadeIn = startTime > 0 ? _allCoverImage.ColorTo(color, startTime, Ease.OutSine) : null;
        if (outTime < 0)
            fadeIn?.OnDone(onComplete.SafeInvoke);
        else
            _allCoverImage.ColorTo(clear, outTime, Ease.OutSine).Delay(startTime + stayTime).OnDone(() => Uncover(onComplete));
    }

    public void BlinkCoverDisplay(
        Color startColor,
        Color endColor,
        float duration,
        int loopTime,
        float stayTime,
        float outTime,
        Action? onComplete
    )
    {
        Tween.Stop(_allCoverImage);
        _allCoverImage.Enabled = true;
        _allCoverImage.Color = startColor with { A = 0 };
        new Sequence()
            .For(_allCoverImage)
            .Then(_allCoverImage.FadeTo(1, duration, Ease.OutSine))
            .Then(_allCoverImage.ColorTo(endColor, duration, Ease.InSine).Repeat(loopTime, back: true))
            .Pause(stayTime)
            .Then(_allCoverImage.FadeTo(0, outTime))
            .OnDone(() => Uncover(onComplete));
    }

    void Uncover(Action? onComplete)
    {
        _allCoverImage.Enabled = false;
        onComplete?.Invoke();
    }

    /// <summary>Red grows across the sky until the blow falls.</summary>
    public void ExBossSpReservedStart(float duration)
    {
        var cover = _exBossSpReservedCoverImage;
        Tween.Stop(cover);
        cover.Enabled = true;
        cover.Color = Color.Bytes(102, 0, 0, 0);
        cover.Object.Scale = new(0, 1, 1);
        new Sequence()
            .For(cover)
            .Then(cover.FadeTo(1, WarningStep, Ease.OutSine))
            .With(cover.Object.ScaleTo(1, duration, Ease.Linear))
            .Then(() => cover.ColorTo(WarningDark, WarningStep, Ease.InSine).Repeat(back: true));
    }

    public void ExBossSpReservedEnd()
    {
        var cover = _exBossSpReservedCoverImage;
        Tween.Stop(cover);
        if (!cover.IsRunning)
            return;
        new Sequence()
            .For(cover)
            .Then(cover.ColorTo(WarningDark, WarningStep, Ease.InSine).Repeat(2, back: true))
            .Then(cover.FadeTo(0, WarningStep, Ease.InSine))
            .OnDone(ClearWarning);
    }

    /// <summary>It goes on unseen while there is no sky for it.</summary>
    public void ShowExBossSpReserved(bool isVisible) => _exBossSpReservedCoverImage.Object.Alpha = isVisible ? 1 : 0;

    /// <summary>At once: there is nobody left to warn.</summary>
    public void ExBossSpReservedCancel()
    {
        Tween.Stop(_exBossSpReservedCoverImage);
        ClearWarning();
    }

    void ClearWarning()
    {
        _exBossSpReservedCoverImage.Object.Scale = Vector3.One;
        _exBossSpReservedCoverImage.Enabled = false;
    }

    // ---- at a point

    public void Break(InGameCharacter? chara)
    {
        _break.Show();
        if (chara == null)
            return;
        var camera = InGameView.World.GetActiveCamera();
        if (CoordinateUtils.TryGetWorldToUIPosition(_container, camera, chara.GetHeightWorldPosition(0.5f), out var at))
            ShowSkillResultEffect(at, SkillResultEffectType.BREAK);
    }

    public void ShowFieldEffectText(SkillEffectTargetData data, int conversionHp) =>
        Take<InGameNumberEffectText>().ShowFieldEnemy(data, Math.Abs(conversionHp));

    public void ShowFieldEffectTextSpecial(SkillEffectTargetData data, int conversionHp)
    {
        if (conversionHp > 0)
            ShowFieldEffectText(data, conversionHp);
        else
            Take<InGameSpecialNumberEffectText>().ShowFieldEnemy(data, -conversionHp);
    }

    public void ShowSkillResultEffect(Vector2 screenPos, SkillResultEffectType type)
    {
        var isDefense = type is SkillResultEffectType.SUCCESS_DEFENSE or SkillResultEffectType.FAIL_DEFENSE;
        var title = Take<SkillResultEffectTitle>();
        title.Object.Offset = isDefense ? screenPos + DefenseTitleOffset : screenPos;
        title.Show(type);
    }

    public void ShowBuffDebuffEffectText(Vector2 screenPos, SkillEffectType effectType, bool isMyChara)
    {
        var text = Take<InGameBuffDebuffEffectText>();
        text.Object.Offset = screenPos;
        text.Show(effectType, isMyChara);
    }

    public void EndBuffTexts()
    {
        foreach (var text in _container.AllBelow<InGameBuffDebuffEffectText>())
            Tween.Finish(text);
    }

    /// <summary>Mending is shown by the gauges alone.</summary>
    [Spare]
    public void ShowRegenerationEffect(InGameCharacter? targetChara, int healHp) { }

    public void DropReward(Vector2 screenPos)
    {
        if (Object.PlayHudEffect(EffectDefine.EF_DROP_REWARD_TRAIL, scale: 3000, duration: 1.2f) is not { } trail)
            return;
        trail.Object.Position = new(screenPos, 0);
        trail.Object.GetOrAdd<DropRewardEffect>().Execute();
    }

    T Take<T>()
        where T : InGamePoolableObject => InGamePoolObjectManager.Instance.GetPoolObject<T>(_container)!;
}
