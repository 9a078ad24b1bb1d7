namespace Velto;

/// <summary>Invites those who read here to one of the player's groups.</summary>
public class GroupSelectButton : Component
{
    [Scene]
    Label _text;

    [Scene]
    VeltoButtonBase _button;

    IUserChatGroupData? _data;
    IChatAction? _action;

    protected override void OnWake() => _button.OnClickHandler = OnClick;

    public void Setup(IChatAction? action) => _action = action;

    public void UpdateData(IUserChatGroupData data)
    {
        _data = data;
        _text.Text = data.Name;
    }

    public void OnClick()
    {
        if (_data is not null)
            _action?.OnInviteGroup(_data.GroupId);
    }
}
