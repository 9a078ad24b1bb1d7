namespace Velto;

/// <summary>What can be done with a group above its talk.</summary>
public interface IGroupChatAction
{
    void OnChangeGropuName(string name);
    void OnShowMenu();
    void OnBack();
}
