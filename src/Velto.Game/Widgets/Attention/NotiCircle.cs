namespace Velto;

/// <summary>The red badge with a count or a short word.</summary>
public class NotiCircle : CommonUIBase
{
    public enum NotiSize
    {
        SIZE_60 = 60,
        SIZE_46 = 46,
        SIZE_38 = 38,
    }

    const int DISPLAY_MAX_NUM = 99,
        DISPLAY_MAX_NOTI_LENGTH = 3;

    [Scene]
    Label _notiText;

    [Scene]
    Image _notiBg;

    [Scene(Optional = true)]
    Image? _plusImage;
    readonly float _originalNotiHeight = 60;

    public int NotiNumber { get; private set; }

    public void SetNotiNumber(int notiNumber, NotiSize size)
    {
        NotiNumber = notiNumber;
        SetNotiText(notiNumber > 0 ? $"{Math.Min(notiNumber, DISPLAY_MAX_NUM)}" : null, size);
        _plusImage.Live?.Enabled = notiNumber > DISPLAY_MAX_NUM;
    }

    public void SetNotiText(string? notiText, NotiSize size)
    {
        var isShown = notiText is { Length: > 0 and <= DISPLAY_MAX_NOTI_LENGTH };
        var appears = isShown && !Object.Active;
        Object.Active = isShown;
        _plusImage.Live?.Enabled = false;
        if (!isShown)
            return;
        SetSize(notiText!.Length, size);
        _notiText.Text = notiText;
        if (!appears || !Object.ActiveInTree)
            return;
        var rest = Object.Scale;
        Object.Scale = default;
        Object.ScaleTo(rest, 0.25f, Ease.OutBack);
    }

    public void SetSize(int notiTextLength, NotiSize size)
    {
        _notiBg.Object.Size = new(
            notiTextLength switch
            {
                <= 1 => 60,
                2 => 72,
                _ => 92,
            },
            _originalNotiHeight
        );
        Tween.Stop(Object);
        Object.Scale = new((int)size / 60f, (int)size / 60f, 1);
    }
}
