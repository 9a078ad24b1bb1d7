namespace Velto;

/// <summary>Opens the chat; shows unread messages, or that somebody asks for help.</summary>
public class ChatFooterIcon : VeltoButtonBase
{
    [Scene]
    Sprite normal,
        help;

    [Scene]
    Image _image;

    [Scene]
    NotiCircle _noti;

    public void SetNormalMode() => _image.Sprite = normal;

    public void SetHelpMode() => _image.Sprite = help;

    public void SetNoti(int count) => _noti.SetNotiNumber(count, NotiCircle.NotiSize.SIZE_60);
}
