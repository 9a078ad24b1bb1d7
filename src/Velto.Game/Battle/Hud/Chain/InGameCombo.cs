namespace Velto;

/// <summary>Counts the party's hits at the left edge, and celebrates every fiftieth from a hundred on.</summary>
public class InGameCombo : InGameViewModuleBase
{
    public const float HIDE_X = -278;
    const float SlideTime = 0.3f,
        PopTime = 0.1f,
        FadeTime = 0.3f,
        BannerTime = 0.26f;
    const int FirstBonus = 100,
        BonusStep = 50;
    static readonly Vector2 SP_BONUS_INIT_POS = new(-366, 367);
    static readonly Color BonusColor = Color.Bytes(255, 0, 170),
        BonusBlink = Color.Bytes(255, 94, 201);

    [Scene]
    Label _comboText;

    [Scene]
    protected Label _spBonusText;

    [Scene]
    SceneObject _comboRoot;

    [Scene]
    protected SceneObject _comboCanvasGroup,
        _spBonusMoveTarget;
    protected Sequence? _spUpSeq;
    Tween? _currentComboTweenId;
    int _currentDelayedCallId = -1;
    bool _isScaleTweenEnd;
    int _shownCount;

    protected SceneObject _cachedTr => Object;

    protected override void OnWake()
    {
        _spBonusMoveTarget.Offset = SP_BONUS_INIT_POS;
        _comboCanvasGroup.Alpha = 0;
    }

    public virtual void Init() => _cachedTr.Offset = new(HIDE_X, 0);

    public virtual void Show() => _cachedTr.MoveTo(Vector2.Zero, SlideTime, Ease.OutQuart);

    public virtual void Hide() => _cachedTr.MoveTo(new Vector2(HIDE_X, 0), SlideTime, Ease.OutQuart);

    public void ComboCountChanged(int count)
    {
        count = Math.Min(count, VeltoConfig.INGAME_MAX_COMBO_COUNT);
        if (count < 1)
            return;
        _comboText.Text = I18nHelper.Get(count == 1 ? "INGAME_COMBO_HIT_ONE" : "INGAME_COMBO_HIT", count.ToString());
        // A skill brings several hits at once, and may pass the fiftieth.
        if (count >= FirstBonus && count / BonusStep > _shownCount / BonusStep)
            SpUpTween();
        _shownCount = count;
        Pop();
    }

    /// <summary>The time that is left isn't shown.</summary>
    [Spare]
    public void ComboTimeLeftRatioChanged(float ratio) { }

    /// <summary>The banner tells no amount.</summary>
    [Spare]
    public void SpBonusChanged(float value) { }

    public virtual void SpUpTween()
    {
        if (_spUpSeq is { IsRunning: true })
            return;
        var shake = _spBonusText.Object.Shake(0.6f, new(3, 3, 0)).Repeat();
        var tint = _spBonusText.ColorTo(BonusBlink, 0.1f).Repeat(back: true);
        _spUpSeq = new Sequence()
            .Then(_spBonusMoveTarget.MoveTo(SP_BONUS_INIT_POS with { X = 0 }, BannerTime, Ease.OutQuart))
            .Pause(0.6f)
            .Then(_spBonusMoveTarget.MoveTo(SP_BONUS_INIT_POS, BannerTime, Ease.InQuart))
            .Then(() =>
            {
                shake.Stop();
                tint.Stop();
                _spBonusText.Object.Offset = default;
                _spBonusText.Color = BonusColor;
            });
    }

    void Pop()
    {
        _currentComboTweenId?.Stop();
        _comboRoot.Offset = default; // a punch that is cut short leaves it beside its place
        var pop = new Sequence();
        if (!_isScaleTweenEnd)
            pop.At(0, _comboRoot.ScaleTo(1.3f, PopTime));
        _isScaleTweenEnd = true;
        pop.At(0, _comboCanvasGroup.FadeTo(1, PopTime));
        _currentComboTweenId = pop.Then(_comboRoot.Punch(new(5, 5, 0), 0.3f, perSecond: 15, spring: 2));
        DelayedCall.Cancel(_currentDelayedCallId);
        _currentDelayedCallId = DelayedCall.Execute(PopTime, FadeOut, this);
    }

    void FadeOut()
    {
        _isScaleTweenEnd = false;
        _currentComboTweenId = new Sequence()
            .At(0, _comboCanvasGroup.FadeTo(0, FadeTime, Ease.InCubic))
            .At(0, _comboRoot.ScaleTo(1, FadeTime, Ease.InCubic));
    }
}
