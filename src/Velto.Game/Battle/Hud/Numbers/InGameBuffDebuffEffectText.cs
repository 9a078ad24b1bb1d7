/*
 * Shows one word over a fighter and then frees itself for the pool. Show asks ResolveText for the
 * word, which takes the translation key from ResolveKey and the ending and colours from
 * ResolveManner, and on the way sets the gradient and _isBuff. Float reads _isBuff and _isMyChara
 * to build the movement, so both must be set before it runs. When the sequence ends, OnComplete
 * clears IsUse and puts back the offset and scale.
 */
using static Velto.SkillEffectType;

namespace Velto;

/// <summary>Names what has just strengthened a fighter, and rises; or what has weakened him, and sinks.</summary>
public class InGameBuffDebuffEffectText : InGamePoolableObject
{
    /// <summary>In seconds, from one word over somebody to the next.</summary>
    public const float INTERVAL = 0.5f;

    const float SEEN = 1.3f,
        BUFF_RISE = 240,
        DEBUFF_FALL = 120,
        MY_DROP = 180,
        OTHER_DROP = 230,
        MY_SCALE = 1.7f,
        LINE_HEIGHT = 31;
    /// <summary>
    /// ResolveText recognises a buff by comparing with the first array itself, not its colours, so
    /// ResolveManner must return these very instances and not copies.
    /// </summary>
    static readonly Color[] BUFF_COLOR_ARRAY = [Color.Parse("FFEE44"), Color.Parse("FF5544")],
        DEBUFF_COLOR_ARRAY = [Color.Parse("4488DD"), Color.Parse("99DDFF")],
        JAMMING_COLOR_ARRAY = [Color.Parse("7766EE"), Color.Parse("EE99FF")];

    [Scene]
    SceneObject _textCanvasGroup;

    [Scene]
    Label _text,
        _outlineText;

    [Scene]
    Gradient _gradient;

    bool _isBuff = true;
    bool _isMyChara;

    public void Show(SkillEffectType effectType, bool isMyChara)
    {
        var text = ResolveText(effectType);
        // Leaves before IsUse is set, so an effect without a word doesn't occupy this object.
        if (text == "")
            return;
        _text.Text = _outlineText.Text = text;
        _isMyChara = isMyChara;
        IsUse = Object.Active = true;
        Float();
    }

    /// <summary>Also chooses the colours and the direction. Empty for effects that aren't announced.</summary>
    public string ResolveText(SkillEffectType effectType)
    {
        if (ResolveKey(effectType) is not { } key)
            return "";
        var (suffix, colors) = ResolveManner(effectType);
        // Anything not in the buff colours sinks, jamming included.
        _isBuff = colors == BUFF_COLOR_ARRAY;
        _gradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, colors);
        return I18nHelper.Get(key) is { Length: > 0 } main ? main + suffix : "";
    }

    void Float()
    {
        var scale = _isMyChara ? MY_SCALE : 1;
        // On the figure, or it would seem to be its enemy's; the own one higher, as it is wide enough to reach the neighbours'.
        var y = -(_isMyChara ? MY_DROP : OTHER_DROP);
        // Only the inner group is shifted here; Object keeps the place it was given, from which
        // goalY and WayOffTheEdge are reckoned.
        _textCanvasGroup.Offset = new(WayOffTheEdge(scale), y);
        var word = _outlineText.Object;
        // Two movements add up. The inner group covers 31 * 1.3 / 0.5 = 80.6 at scale 1 within 1.3
        // seconds, on average one line per interval; from 0.5 seconds on the whole object also
        // moves by 240 up or 120 down. That second move ends at 1.8 seconds, half a second after
        // the word has faded out, and only then is the object free again.
        var goalY = Object.Offset.Y + (_isBuff ? BUFF_RISE : -DEBUFF_FALL);
        new Sequence()
            .For(this)
            .At(0, _textCanvasGroup.FadeTo(1, 0.05f))
            .At(0.05f, word.ScaleTo(_isMyChara ? 2.3f : 1.4f, 0.1f, Ease.OutSine))
            .At(0.1f, word.ScaleTo(scale, 0.4f, Ease.InSine))
            // The next one comes in the same place and at the same pace, so this one must always be a line ahead of it.
            .At(0, _textCanvasGroup.MoveYTo(y + (_isBuff ? 1 : -1) * scale * LINE_HEIGHT * SEEN / INTERVAL, SEEN))
            .At(0.5f, Object.MoveYTo(goalY, 1.3f, _isBuff ? Ease.InSine : Ease.OutSine))
            .At(SEEN - 0.3f, _textCanvasGroup.FadeTo(0, 0.3f, Ease.InSine))
            .OnDone(OnComplete);
    }

    // It is seen whole where its figure is on the screen, and else not at all.
    float WayOffTheEdge(float scale)
    {
        // Gives the shift of the word against its figure, with 0 as the middle of the screen. With
        // an edge at 960 and a half width of 100, a figure at 900 gives -40, so the word ends
        // exactly at the edge; one at 1000 gives +100, which puts the word wholly outside. The
        // text must be set before, as its width is measured, and must not be wider than the
        // screen, since Math.Clamp throws when its bounds cross.
        var x = Object.Offset.X;
        var half = _outlineText.TextSize.X * scale / 2;
        var edge = Screen.Size.X / 2;
        return Math.Abs(x) > edge ? MathF.CopySign(half, x) : Math.Clamp(x, half - edge, edge - half) - x;
    }

    void OnComplete()
    {
        IsUse = false;
        Object.Offset = default;
        // The next use starts its swelling from scale 1 again. The inner group's offset needs no
        // reset, as Float sets it anew each time.
        _outlineText.Object.Scale = Vector3.One;
    }

    /// <summary>
    /// The order of the arms matters. The named ones come before the tests for UP and DOWN, which
    /// would otherwise catch SCORE_BONUS_UP and DAMAGE_RESIST_UP and give them another colour or
    /// ending. Those tests read the enum member's name, so renaming a member can change how it is
    /// shown.
    /// </summary>
    static (string Suffix, Color[] Colors) ResolveManner(SkillEffectType type) =>
        type switch
        {
            SPECIAL_REGENERATION => (I18nHelper.Get("UP"), BUFF_COLOR_ARRAY),
            SPECIAL_DELAY => (I18nHelper.Get("DOWN"), DEBUFF_COLOR_ARRAY),
            SCORE_BONUS_UP => (I18nHelper.Get("UP"), DEBUFF_COLOR_ARRAY),
            BREAK_INCREASE => ("", DEBUFF_COLOR_ARRAY),
            (>= DAMAGE_RESIST_UP and <= WIND_ABSORPTION_DAMAGE) or REVIVE or REGENERATION => ("", BUFF_COLOR_ARRAY),
            _ when type.ToString().Contains("UP") => (I18nHelper.Get("UP"), BUFF_COLOR_ARRAY),
            _ when type.ToString().Contains("DOWN") => (I18nHelper.Get("DOWN"), DEBUFF_COLOR_ARRAY),
            _ => ("", JAMMING_COLOR_ARRAY),
        };

    /// <summary>
    /// Strengthening and weakening share a key, and the ending tells them apart:
    /// PHYSICAL_ATTACK_DOWN takes PHYSICAL_ATTACK_AB and the word for DOWN. The ranges rest on the
    /// order of the enum, so a member inserted between two bounds is announced with them. Null
    /// means that the effect isn't announced.
    /// </summary>
    static string? ResolveKey(SkillEffectType type) =>
        type switch
        {
            PHYSICAL_ATTACK_UP
            or PHYSICAL_ATTACK_SKILL_UP
            or ADVERSITY_PHYSICAL_ATTACK_UP
            or PROSPERITY_PHYSICAL_ATTACK_UP
            or PHYSICAL_ATTACK_DOWN => "PHYSICAL_ATTACK_AB",
            MAGIC_ATTACK_UP or MAGIC_ATTACK_SKILL_UP or ADVERSITY_MAGIC_ATTACK_UP or PROSPERITY_MAGIC_ATTACK_UP or MAGIC_ATTACK_DOWN =>
                "MAGIC_ATTACK_AB",
            PHYSICAL_DEFENSE_UP or ADVERSITY_PHYSICAL_DEFENSE_UP or PROSPERITY_PHYSICAL_DEFENSE_UP or PHYSICAL_DEFENSE_DOWN =>
                "PHYSICAL_DEFENSE_AB",
            MAGIC_DEFENSE_UP or ADVERSITY_MAGIC_DEFENSE_UP or PROSPERITY_MAGIC_DEFENSE_UP or MAGIC_DEFENSE_DOWN => "MAGIC_DEFENSE_AB",
            SPEED_UP or SPEED_DOWN => "KP_SPEED",
            PARAMETER_UP or PARAMETER_DOWN => "ATTACK_DEFENSE_SPEED",
            CRITICAL_UP or CRITICAL_DOWN => "CRITICAL",
            JAMMING_RESIST_UP or JAMMING_RESIST_DOWN => "JAMMING_RESIST",
            DEBUFF_RESIST_UP
            or DEBUFF_RESIST_DOWN
            or (>= BLIND_RESIST_UP and <= CURSE_RESIST_UP)
            or CHARGE_SKILL_SEAL_RESIST_UP
            or FAINT_RESIST_UP
            or FROZEN_RESIST_UP
            or BURN_RESIST_UP
            or CHARM_RESIST_UP => "DEBUFF_RESIST",
            (>= DARK_SKILL_UP and <= WIND_SKILL_UP) or (>= DARK_SKILL_DOWN and <= WIND_SKILL_DOWN) => "SKILL_EFFECT",
            (>= DARK_ATTRIBUTE_UP and <= WIND_ATTRIBUTE_UP) or (>= DARK_ATTRIBUTE_DOWN and <= WIND_ATTRIBUTE_DOWN) => "ATTRIBUTE",
            (>= DARK_RESIST_UP and <= WIND_RESIST_UP) or (>= DARK_RESIST_DOWN and <= WIND_RESIST_DOWN) => "RESIST",
            SPECIAL_REGENERATION or SPECIAL_DELAY => "SPECIAL_REGENERATION",
            SCORE_BONUS_UP => "SCORE_BONUS",
            >= REFLECT_DAMAGE and <= WIND_REFLECT_DAMAGE => "REFLECT_DAMAGE",
            >= DARK_ABSORPTION_DAMAGE and <= WIND_ABSORPTION_DAMAGE => "ABSORPTION_DAMAGE",
            DAMAGE_RESIST_UP or REVIVE or REGENERATION or BREAK_INCREASE => type.ToString(),
            (>= BLIND and <= CHARGE_SKILL_SEAL) or FAINT or FROZEN or BURN or CHARM => type.ToString(),
            _ => null,
        };
}
