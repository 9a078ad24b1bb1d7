namespace Velto;

/// <summary>Who is told of taps on the heading of a group's talk.</summary>
public interface IGroupChatAction
{
    void OnChangeGropuName(string name);
    void OnShowMenu();
    void OnBack();
}
