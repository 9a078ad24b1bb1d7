namespace Velto;

/// <summary>What one deed has brought or cost: it blinks, drifts a little and is gone after a second.</summary>
public class InGameHuntDiffScoreText : InGamePoolableObject
{
    const float DRIFT = 20,
        FADE_DURATION = 0.1f,
        NEXT_BEFORE_END = 0.2f;
    static readonly Color GAIN_LABEL = Color.Bytes(0, 255, 156),
        GAIN_NUMBER = Color.Bytes(217, 55, 252),
        LOSS = Color.Bytes(119, 204, 238);
    static readonly Vector2 LOSS_PLACE = new(0, 20),
        TOTAL_PLACE = new(-65.6f, 12.8f);

    [Scene]
    Label _diffHuntScoreLabel,
        _diffHuntScore;

    [Scene]
    SceneObject _rootRect;
    bool _isDown,
        _isTotal;

    public void Init(BattleHuntDiffScore data)
    {
        IsUse = true;
        _isTotal = data is { isAllScore: true, isBreak: false, isDead: false, isAllCharaDead: false };
        _isDown = !data.isBreak && (data.isDead || data.isAllCharaDead);
        _diffHuntScoreLabel.Text = data switch
        {
            { isBreak: true } => "BREAK",
            { isDead: true } => "DEAD",
            { isAllCharaDead: true } => "CONTINUE",
            { isAllScore: true } => "TOTAL",
            _ => GetSkillEffectCategoryLabel(data.effectType) ?? "",
        };
        _diffHuntScore.Text = data.diffScore < 1 ? $"ー{Math.Abs((long)data.diffScore)}" : $"＋{data.diffScore}";
        Object.Offset =
            _isDown ? LOSS_PLACE
            : _isTotal ? TOTAL_PLACE
            : default;
        Object.Scale = new(_isTotal ? 1.4f : 1);
        _diffHuntScoreLabel.Color = (_isDown ? LOSS : GAIN_LABEL) with { A = 0 };
        _diffHuntScore.Color = (_isDown ? LOSS : GAIN_NUMBER) with { A = 0 };
        _rootRect.Offset = default;
    }

    public void Show(Action? next)
    {
        var length = _isTotal ? 1.5f : 1;
        var show = new Sequence().For(this).At(0, _rootRect.MoveYTo(_isDown ? -DRIFT : DRIFT, length, Ease.OutExpo));
        foreach (var text in (Label[])[_diffHuntScoreLabel, _diffHuntScore])
            show.At(0, text.FadeTo(1, FADE_DURATION))
                .At(0.3f, text.ColorTo(Color.White, 0.1f, Ease.Linear).Repeat(4, back: true))
                .At(length - FADE_DURATION, text.FadeTo(0, FADE_DURATION));
        show.At(length - NEXT_BEFORE_END, () => next?.Invoke()).OnDone(Free);
    }

    void Free()
    {
        _rootRect.Offset = default;
        Object.Active = false;
        IsUse = false;
    }

    /// <summary>None for what belongs to no kind.</summary>
    public static string? GetSkillEffectCategoryLabel(SkillEffectType effectType)
    {
        if (effectType == SkillEffectType.REVIVE)
            return $"{effectType}";
        if (effectType is SkillEffectType.CLEANSE or SkillEffectType.DEBUFF_CLEANSE)
            return "STATUS";
        var category = BattleUtility.GetSkillEffectCategory(effectType);
        if (category == SkillEffectCategory.NONE)
        {
            Log.Error($"[InGameHuntDiffScoreText] Invalid SkillEffectType : EffectType = {effectType}");
            return null;
        }
        return category is SkillEffectCategory.JAMMING or SkillEffectCategory.NEGATIVE ? "STATUS" : $"{category}";
    }
}
