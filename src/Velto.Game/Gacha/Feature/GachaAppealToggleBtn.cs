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
        (Object.Active, Object.Alpha) = (true, 0);
        Object.FadeTo(1, 0.2f, Ease.OutSine).Delay(0.2f);
    }

    public void Hide()
    {
        Tween.Stop(Object);
        (Object.Active, Object.Alpha) = (false, 0);
    }

    public void Setup() => ShowCharacterView();

    /// <summary>The picture is shown, so the button offers the people.</summary>
    public void ShowCharacterView() => (Image.Sprite, Mode) = (_gachaCharacterSp, GachaAppealMode.CHARACTER);

    public void ShowDetailView() => (Image.Sprite, Mode) = (_gachaDetailSp, GachaAppealMode.IMAGE);
}
