namespace Velto;

/// <summary>The icon of one effect, with its level. It blinks in the effect's last seconds.</summary>
public class FieldBuffIcon : InGamePoolableObject
{
    const float BLINK_ALPHA = 0.3f,
        BLINK_DURATION = 0.25f;
    static readonly Anchor ATTRIBUTE_CORNER = new(new(-0.08f, -0.08f), new(0.5f, 0.5f));

    [Scene]
    SceneObject _iconCanvasGroup;

    [Scene]
    Image _mainImage,
        _effectLevelImage,
        _attributeIcon;

    readonly IconReference _iconReference = IconReference.Default;
    readonly BuffIconSettings _buffIconSettings = BuffIconSettings.Default;
    bool _isEnableBlink = true,
        _isWaitingToBlink;
    long _blinkTime,
        _endTime;

    public IBuffStatus Status { get; private set; } = null!;

    /// <summary>As it is shown. The rules change a status in place, so it can't be asked.</summary>
    public int EffectLevel { get; private set; }
    public SceneObject CachedRectTr => Object;

    protected override void OnWake() => _attributeIcon.Object.Anchor = ATTRIBUTE_CORNER;

    public bool Differs(IBuffStatus status) => status.EffectLevel != EffectLevel || status.EndTime != _endTime;

    public void SetupIcon(IBuffStatus buffStatus, bool isEnableBlink)
    {
        _attributeIcon.Enabled = false;
        _isEnableBlink = isEnableBlink;
        SetMainImage(buffStatus.Effect);
        Show(buffStatus);
    }

    public void UpdateIcon(IBuffStatus buffStatus)
    {
        if (buffStatus.Effect == Status.Effect)
            Show(buffStatus);
        else
            Log.Error("[FieldBuffIcon] Invalid SkillEffectType");
    }

    public void OnDisableBuffIcon()
    {
        _isWaitingToBlink = false;
        Tween.Stop(_iconCanvasGroup);
        _iconCanvasGroup.Alpha = 1;
    }

    public void LetBlink(bool isEnableBlink)
    {
        _isEnableBlink = isEnableBlink;
        StartBlinkWait(Status.BlinkWaitMilliSec);
    }

    /// <param name="waitTime">In milliseconds of the battle's own time, which stands still between waves, as the effect's does.</param>
    public void StartBlinkWait(int waitTime)
    {
        OnDisableBuffIcon();
        _blinkTime = BattleDateTime.AddMilliSeconds(waitTime);
        _isWaitingToBlink = _isEnableBlink;
    }

    protected override void OnFrame()
    {
        if (!_isWaitingToBlink || BattleDateTime.GetNow() < _blinkTime)
            return;
        _isWaitingToBlink = false;
        _iconCanvasGroup.FadeTo(BLINK_ALPHA, BLINK_DURATION).Repeat(back: true);
    }

    public void SetMainImage(SkillEffectType type)
    {
        var (sprite, attribute) = _buffIconSettings.Resolve(type);
        _mainImage.Sprite = sprite;
        _mainImage.Enabled = sprite is not null;
        if (sprite is null)
            Log.Error($"Can not find correct sprite! : {type}");
        if (attribute != Attribute.NONE)
            SetAttribute(attribute);
    }

    public void SetEffectLevelImage(int effectLevel)
    {
        EffectLevel = effectLevel;
        _effectLevelImage.Enabled = effectLevel >= 1;
        var numbers = _buffIconSettings.statusIconNumList;
        _effectLevelImage.Sprite = numbers.GetSafeValue(effectLevel - 1, numbers[^1]);
    }

    public void SetAttribute(Attribute attribute)
    {
        _attributeIcon.Sprite = _iconReference.ResolveAttributeIcon(attribute);
        _attributeIcon.Enabled = true;
    }

    void Show(IBuffStatus status)
    {
        Status = status;
        _endTime = status.EndTime;
        SetEffectLevelImage(status.EffectLevel);
        StartBlinkWait(status.BlinkWaitMilliSec);
    }
}
