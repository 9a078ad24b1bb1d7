using Velto.OutGame.QuestShortcut;

namespace Velto;

/// <summary>A small button of the shortcut, with a sign and a count.</summary>
public class QuestShortcutSubButton : QuestShortcutButtonBase
{
    [Scene]
    Image _img,
        _icon;

    [Scene]
    Label _caption;

    [Scene]
    NotiCircle _noti;

    public override void Setup(IQuestTopButtonData? data)
    {
        base.Setup(data);
        _noti.SetNotiNumber(data is { IsEnable: true } ? data.Count : 0, NotiCircle.NotiSize.SIZE_60);
    }

    protected override void OnWake()
    {
        base.OnWake();
        var (icon, key) = _type switch
        {
            QuestShortcutType.MULTI => ("icon_party", "QUESTSHORTCUT_MULTI"),
            QuestShortcutType.CHARACTER => ("icon_person", "QUESTSHORTCUT_CHARACTER"),
            _ => ("icon_clock", "QUESTSHORTCUT_DAY_OF_WEEK"),
        };
        _icon.Sprite = Sprite.Named(icon);
        _caption.Text = I18nHelper.Get(key);
    }

    protected override void OnEnabled()
    {
        foreach (var part in (Graphic[])[_img, _icon, _caption])
            SetDefaultColor(part, _isEnable ? Color.White : QuestShortcutDefine.DISABLE_COLOR);
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        KillTween();
    }
}
