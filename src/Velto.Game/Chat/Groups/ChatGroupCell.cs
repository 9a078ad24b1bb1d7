namespace Velto;

/// <summary>A group as a row of a list.</summary>
public class ChatGroupCell : TableCell
{
    [Scene]
    ChatGroupInfoPanel _info;

    [Scene]
    VeltoButtonBase _button;

    public string GroupId { get; private set; } = "";
    public string GroupName { get; private set; } = "";
    public VeltoButtonBase Button => _button;
    public SceneObject RootRectTr => Object;

    public void UpdateGroupData(UserChatGroupData data)
    {
        GroupId = data.GroupId;
        GroupName = data.Name;
        _info.Setup(data, CharaThumbData.Size.SIZE_240);
        _button.RegisterDefaultColors();
    }

    public void HideTimeStamp() => _info.HideTimeStamp();
}
