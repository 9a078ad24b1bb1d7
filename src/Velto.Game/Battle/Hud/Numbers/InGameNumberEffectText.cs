namespace Velto;

/// <summary>The number that springs from a hit or a healing: over a figure, a card or an enemy's small picture.</summary>
public class InGameNumberEffectText : InGameEffectTextBase
{
    const float DIGIT_KERNING = -3,
        FULL_SIZE = 1,
        PLAIN_SIZE = 0.83f,
        RESISTED_SIZE = 0.62f,
        OTHERS_SIZE = 0.5f,
        MY_STATUS_SIZE = 0.6f,
        SIDE_STATUS_SIZE = 0.4f;

    static readonly Color[] NORMAL_DAMAGED = Pair("FFFFFF", "BBBBBB"),
        ENEMY_DAMAGED_WEAK = Pair("FFEE11", "FF9900"),
        PLAYER_DAMAGED_WEAK = Pair("FF7722", "FF0000"),
        RECOVER = Pair("EEFF22", "00FFAA"),
        RESIST = Pair("CCBBFF", "99BBFF"),
        BURN = Pair("BF0000", "8D3F28");

    [Scene]
    Sprite[] _numberSprites;

    [Scene]
    protected SceneObject _canvasGroup,
        _scaleContainer;

    [Scene]
    Sprite _weakSprite,
        _resistSprite;

    [Scene]
    Image _attributeCompatibility;

    [Scene]
    Template<InGameEffectCharImage> _charImageTemplate;

    static InGameNumberEffectTextInfo _info => InGameNumberEffectTextInfo.Default;

    protected override void OnWake()
    {
        Kerning = DIGIT_KERNING;
        _attributeCompatibility.Enabled = false;
    }

    public override void Reset()
    {
        Object.Active = true;
        Object.Scale = Vector3.One;
        _canvasGroup.Alpha = 1;
        _textContainer.Scale = Vector3.One;
    }

    public override InGameEffectCharImage CreateImage(string str) => Keep(_charImageTemplate.Create(_textContainer, $"num_{str}"));

    public virtual void ShowFieldEnemy(SkillEffectTargetData data, int value)
    {
        if (PlaceOnField(data, value) is { } info)
            Float(info);
    }

    public void ShowMyStatus(int value) => ShowOnPanel(value, MY_STATUS_SIZE);

    public void ShowSideStatus(int value) => ShowOnPanel(value, SIDE_STATUS_SIZE);

    public void OnComplete()
    {
        IsUse = false;
        Object.Active = false;
    }

    /// <summary>How well another player's attribute suits is no news to this one.</summary>
    protected virtual void ResolveCompatibility(SkillEffectTargetData data) =>
        ResolveCompatibility(data.targetData.executor == SkillUserType.HELPER ? DamageState.NONE : data.state);

    // A burn's colours are so dark that only a light edge shows its digits.
    protected virtual Look LookOf(Color[] colors) => colors == BURN ? Look.Duotone(Color.White) : Look.Plain;

    /// <returns>How it moves; none when it has ended already.</returns>
    protected NumberEffectTextInfo? PlaceOnField(SkillEffectTargetData data, int value)
    {
        Setup(value, data.state, ResolveColors(data), ResolveSize(data));
        ResolveCompatibility(data);
        if (_info.ResolveNumberEffectTextInfo(data) is not { } info)
        {
            OnComplete();
            return null;
        }
        Object.Offset = KeepReadable(data.screenPos, info.PlaceOffsetPos);
        return info;
    }

    protected Sequence Float(NumberEffectTextInfo info)
    {
        _scaleContainer.Scale = info.InitScale;
        var floating = new Sequence()
            .For(this)
            .At(0, Object.MoveTo(Object.Offset + info.RelativeMovePos, info.Duration, info.MoveEase))
            .At(0, _canvasGroup.FadeTo(0, info.Duration, info.MoveEase))
            .At(0, _scaleContainer.ScaleTo(1, info.ScaleDuration, info.ScaleEase));
        floating.OnDone(OnComplete);
        return floating;
    }

    // A long number beside a figure at the edge would lose its first or last digits.
    Vector2 KeepReadable(Vector2 figure, Vector2 offset)
    {
        var place = figure + offset;
        if (Math.Abs(figure.X) > Screen.Size.X / 2)
            return place;
        var room = Math.Max(0, Screen.Size.X - _textContainer.Size.X * _textContainer.Scale.X * _canvasGroup.Scale.X) / 2;
        return place with { X = Math.Clamp(place.X, -room, room) };
    }

    void ShowOnPanel(int value, float size)
    {
        var state = value < 1 ? DamageState.NORMAL_DAMAGE : DamageState.RECOVER;
        Setup(value, state, state == DamageState.RECOVER ? RECOVER : NORMAL_DAMAGED, size);
        ResolveCompatibility(state);
        _scaleContainer.Scale = new(1.2f);
        _scaleContainer.ScaleTo(1, 0.12f, Ease.OutQuart);
        _canvasGroup.Alpha = 1;
        _canvasGroup.FadeTo(0, 0.3f, Ease.InQuart).Delay(0.2f).OnDone(OnComplete);
    }

    void Setup(int value, DamageState state, Color[] colors, float size)
    {
        IsUse = true;
        SetNumber(state is DamageState.NONE or DamageState.MISS ? "" : Math.Abs((long)value).ToString(), colors);
        _textContainer.SetWidth(Align());
        _textContainer.Scale = new(size);
        ResolveAlign(Alignment.Centre, size);
    }

    void SetNumber(string digits, Color[] colors)
    {
        SetupDigit(digits.Length);
        for (var i = 0; i < digits.Length; i++)
        {
            var image = _charImages[i];
            image.Img.Sprite = _numberSprites[digits[i] - '0'];
            image.Img.UseNativeSize();
            image.Img.Look = LookOf(colors);
            image.UpdateGradient(colors);
        }
    }

    void SetupDigit(int count)
    {
        while (_charImages.Count < count)
            CreateImage($"{_charImages.Count}");
        for (var i = 0; i < _charImages.Count; i++)
            _charImages[i].Img.Enabled = i < count;
    }

    void ResolveCompatibility(DamageState state)
    {
        var mark = _attributeCompatibility;
        mark.Enabled = state is DamageState.WEAK or DamageState.RESIST_DAMAGE;
        if (!mark.Enabled)
            return;
        mark.Sprite = state == DamageState.WEAK ? _weakSprite : _resistSprite;
        mark.UseNativeSize();
        mark.Object.SetAnchoredPosX(_charImages[0].Object.Offset.X);
    }

    static Color[] ResolveColors(SkillEffectTargetData data) =>
        (data.state, data.targetData.executor, data.targetData.target) switch
        {
            (DamageState.BURN, _, _) => BURN,
            (DamageState.RECOVER, _, _) => RECOVER,
            (DamageState.RESIST_DAMAGE, SkillUserType.MY_USER, _)
            or (DamageState.RESIST_DAMAGE, SkillUserType.ENEMY, SkillUserType.MY_USER) => RESIST,
            (DamageState.WEAK, SkillUserType.MY_USER, _) => ENEMY_DAMAGED_WEAK,
            (DamageState.WEAK, SkillUserType.ENEMY, SkillUserType.MY_USER) => PLAYER_DAMAGED_WEAK,
            _ => NORMAL_DAMAGED,
        };

    static float ResolveSize(SkillEffectTargetData data) =>
        (data.targetData.executor, data.targetData.target) switch
        {
            (SkillUserType.MY_USER, SkillUserType.ENEMY) or (SkillUserType.ENEMY, SkillUserType.MY_USER) => data.state switch
            {
                DamageState.NORMAL_DAMAGE => PLAIN_SIZE,
                DamageState.RESIST_DAMAGE => RESISTED_SIZE,
                _ => FULL_SIZE,
            },
            (_, SkillUserType.MY_USER) or (SkillUserType.ENEMY, SkillUserType.ENEMY) when data.state == DamageState.RECOVER => FULL_SIZE,
            _ => OTHERS_SIZE,
        };

    static Color[] Pair(string top, string bottom) => [Color.Parse(top), Color.Parse(bottom)];
}
