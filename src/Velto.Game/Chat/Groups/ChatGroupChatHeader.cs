namespace Velto;

/// <summary>The heading of a group's talk. Whoever writes a new name there gives it to the group.</summary>
public class ChatGroupChatHeader : Component
{
    [Scene]
    EditTextField _groupName;

    [Scene]
    VeltoButtonBase _backButton,
        _menuButton;

    IGroupChatAction? _action;

    protected override void OnWake()
    {
        _menuButton.OnClickHandler = OnShowMenu;
        _backButton.OnClickHandler = OnBack;
        _groupName.OnEditEnd = OnEditEnd;
    }

    public void Setup(IGroupChatAction action, ChatGroupChatData? data)
    {
        _action = action;
        UpdateGroupName(data);
    }

    public void UpdateData(ChatGroupChatData? data) => UpdateGroupName(data);

    public void UpdateGroupName(ChatGroupChatData? data) => _groupName.Text = data?.Name ?? "";

    public void OnEditEnd(string text)
    {
        if (text != "")
            _action?.OnChangeGropuName(text);
    }

    public void OnShowMenu() => _action?.OnShowMenu();

    public void OnBack() => _action?.OnBack();
}
