namespace Velto;

/// <summary>A page of groups.</summary>
public class GroupSelectPanel : SelectPanel<GroupSelectButton, UserChatGroupData>
{
    public const int BUTTON_MAX_LENGTH = 6;

    public void UpdateList(List<UserChatGroupData> list) => UpdateData(list);

    protected override void Fill(GroupSelectButton button, UserChatGroupData item)
    {
        button.Setup(_action);
        button.UpdateData(item);
    }
}
