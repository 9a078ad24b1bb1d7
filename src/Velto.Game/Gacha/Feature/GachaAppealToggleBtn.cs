namespace Velto;

/// <summary>Changes between a page's picture and its people.</summary>
public class GachaAppealToggleBtn : VeltoButtonBase
{
    [Scene]
    Sprite _gachaDetailSp,
        _gachaCharacterSp;

    Image? _image;

    public Image Image => _image.Live ?? (_image = Object.Get<Image>()!);

    public GachaAppealMode Mode { get; set; }

    public void Show()
    {
        Tween.Stop(Object);
        Object.Active = true;
        Object.Alpha = 0;
        Object.FadeTo(1, 0.2f, Ease.OutSine).Delay(0.2f);
    }

    public void Hide()
    {
        Tween.Stop(Object);
        Object.Active = false;
        Object.Alpha = 0;
    }

    public void Setup() => ShowCharacterView();

    /// <summary>The picture is shown, so the button offers the people.</summary>
    public void ShowCharacterView()
    {
        Image.Sprite = _gachaCharacterSp;
        Mode = GachaAppealMode.CHARACTER;
    }

    public void ShowDetailView()
    {
        Image.Sprite = _gachaDetailSp;
        Mode = GachaAppealMode.IMAGE;
    }
}
