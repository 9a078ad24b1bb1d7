namespace Velto;

/// <summary>A group's name, which its members can change, between the way back and the menu.</summary>
public class ChatGroupChatHeader : Component
{
    [Scene]
    EditTextField _groupName;

    [Scene]
    VeltoButtonBase _backButton,
        _menuButton;

    IGroupChatAction? _action;
    ChatGroupChatData? _data;

    protected override void OnWake()
    {
        _groupName.SetLimit(ChatPayload.MAX_GROUP_NAME_LENGTH);
        _groupName.OnEditEnd = OnEditEnd;
        _menuButton.OnClickHandler = OnShowMenu;
        _backButton.OnClickHandler = OnBack;
    }

    public void Setup(IGroupChatAction action, ChatGroupChatData? data)
    {
        _action = action;
        UpdateGroupName(data);
    }

    public void UpdateData(ChatGroupChatData? data) => UpdateGroupName(data);

    public void UpdateGroupName(ChatGroupChatData? data)
    {
        _data = data;
        _groupName.Text = data?.Name ?? "";
    }

    public void OnEditEnd(string name)
    {
        if (!Letters.AreSeen(name))
            UpdateGroupName(_data); // it has to have one
        else if (name != _data?.Name)
            _action?.OnChangeGropuName(name);
    }

    public void OnShowMenu() => _action?.OnShowMenu();

    public void OnBack() => _action?.OnBack();
}
