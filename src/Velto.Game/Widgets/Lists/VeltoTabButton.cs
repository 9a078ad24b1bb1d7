namespace Velto;

/// <summary>One tab with its badge. Only a press shows its own plate; the bar marks the selected one.</summary>
public class VeltoTabButton : VeltoButtonBase
{
    const float MARGIN = 16;

    [Scene]
    Label _text;

    [Scene]
    NotiCircle _notiCircle;

    [Scene]
    Image _touch;

    protected override void OnWake()
    {
        _animationTargetList = [_touch];
        base.OnWake();
    }

    public void Setup(string name, Action? OnClickHandler, float width, float fontSize)
    {
        this.OnClickHandler = OnClickHandler;
        Object.Size = new(width, Object.Size.Y);
        UpdateNoti(0);
        PointerDownColor = new(1, 1, 1, 0.5f);
        EnableColor = new(0, 0, 0, 0);
        DisableColor = new(0, 0, 0, 0);
        _text.Text = name;
        SetFontSize(fontSize);
        SetSelected(false);
    }

    /// <summary>The largest size at which the caption keeps clear of its neighbours.</summary>
    public float FittingFontSize => _text.Style.Size * Math.Min(1, (Object.Size.X - 2 * MARGIN) / _text.TextSize.X);

    public void SetFontSize(float fontSize) => _text.Style = _text.Style with { Size = (int)fontSize };

    public void SetSelected(bool isSelected) => _text.Color = isSelected ? Color.White : Color.Named("inactive");

    public void UpdateNoti(int notiNumber) => _notiCircle.SetNotiNumber(notiNumber, NotiCircle.NotiSize.SIZE_60);

    public void UpdateNoti(string notiText) => _notiCircle.SetNotiText(notiText, NotiCircle.NotiSize.SIZE_60);

    // Only the plate of a touch is coloured, never the caption.
    protected override Color ColorOf(VeltoButtonBaseAnimationTargetInfo info, Color multiplier) =>
        info is VeltoButtonBaseAnimationTargetTextInfo ? info.Target.Color : base.ColorOf(info, multiplier);
}
