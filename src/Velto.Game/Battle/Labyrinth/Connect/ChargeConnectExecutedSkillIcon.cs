namespace Velto;

/// <summary>One place in the row of charge skills that may connect.</summary>
public class ChargeConnectExecutedSkillIcon : Component
{
    const float FADE_DURATION = 0.15f,
        FLASH_DURATION = 0.5f,
        FLASH_SCALE = 5,
        FLASH_FIRST_ANGLE = -180,
        FLASH_LAST_ANGLE = 720;

    [Scene]
    SceneObject _iconCanvasGroup;

    [Scene]
    Image _categoryImage,
        _frameImg;

    [Scene]
    Gradient _gradient;

    Ease _frameTweenCurve = Ease.OutExpo;
    ChargeConnectSlotData? _currentSkillData;
    Tween? _showOrHideIconAnimSeq;

    public bool IsSet { get; set; }
    public SceneObject RootRectTr => Object;
    public Attribute SkillAttribute => _currentSkillData?.SkillData.Attribute ?? Attribute.NONE;

    public void UpdateIcon(ChargeConnectSlotData? data)
    {
        if (IsSameData(data, _currentSkillData))
            return;
        _currentSkillData = data;
        IsSet = data is not null;
        if (data is null)
        {
            HideIconAnimation();
            return;
        }
        _categoryImage.Sprite = CommonUIFactory.Instance.GetSkillCategoryIcon(data.SkillData.Category);
        _gradient.UpdateGradient(Gradient.DIRECTION.VERTICAL, ResolveAttributeConnectIconColorGradient(SkillAttribute));
        ShowIconAnimation();
    }

    public static bool IsSameData(ChargeConnectSlotData? first, ChargeConnectSlotData? second) => Equals(first, second);

    public static Color[] ResolveAttributeConnectIconColorGradient(Attribute attr) => ChargeSkillButton.ResolveSkillIconColor(attr);

    public void ShowIconAnimation()
    {
        Settle();
        ResetFrame();
        var frame = _frameImg.Object;
        _showOrHideIconAnimSeq = new Sequence()
            .At(0, _iconCanvasGroup.FadeTo(1, FADE_DURATION))
            .At(0, _frameImg.FadeTo(1, 1 / 60f))
            .At(0, frame.ScaleTo(1, FLASH_DURATION, _frameTweenCurve))
            .At(0, Tween.Value(FLASH_FIRST_ANGLE, FLASH_LAST_ANGLE, FLASH_DURATION, angle => frame.Angle = angle, Ease.OutQuint))
            .At(FLASH_DURATION, _frameImg.FadeTo(0, 0.3f))
            .OnDone(ResetFrame);
    }

    public void HideIconAnimation()
    {
        Settle();
        _showOrHideIconAnimSeq = _iconCanvasGroup.FadeTo(0, FADE_DURATION);
    }

    void Settle() => _showOrHideIconAnimSeq?.Finish();

    void ResetFrame()
    {
        _frameImg.Alpha = 0;
        _frameImg.Object.Angle = FLASH_FIRST_ANGLE;
        _frameImg.Object.Scale = new(FLASH_SCALE);
    }
}
