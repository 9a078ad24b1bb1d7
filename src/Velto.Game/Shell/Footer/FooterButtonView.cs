namespace Velto;

/// <summary>A footer button that opens one of the main screens and shines while that screen is open.</summary>
public class FooterButtonView : VeltoButtonBase
{
    static readonly Color Selected = Color.Parse("#FFEDB5"),
        Other = Color.Parse("#BFD8DB");

    [Scene]
    Image _stoneImg;

    [Scene]
    Label _caption;

    [Scene(Optional = true)]
    Sprite? _on,
        _off;
    OutGameContentsType _contentType;
    bool _isSelected;

    public OutGameContentsType ContentType => _contentType;

    public bool IsSelected
    {
        get => _isSelected;
        set
        {
            _isSelected = value;
            Show();
        }
    }

    protected virtual Color CaptionColor => _isSelected ? Selected : Other;

    protected override void OnWake()
    {
        Show();
        base.OnWake();
    }

    void Show()
    {
        _stoneImg.Sprite = _isSelected ? _on : _off;
        ApplyColor();
    }

    // While it is pressed the caption is darker than it should be, so its colour is never read back.
    protected override Color ColorOf(VeltoButtonBaseAnimationTargetInfo info, Color multiplier) =>
        info.Target == _caption ? CaptionColor * multiplier : base.ColorOf(info, multiplier);
}
