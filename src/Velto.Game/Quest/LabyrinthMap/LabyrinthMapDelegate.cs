namespace Velto;

/// <summary>What the labyrinth's map tells its screen.</summary>
public class LabyrinthMapDelegate
{
    public Action<bool>? OnLoad;
    public Action<IUserLabyrinthMapQuestData>? OnShowQuestPopup;
    public Action<IUserLabyrinthMapQuestData>? OnShowFriendListPopup;
    public Action? OnReadNewOpen;
    public Action? OnShowRulePopup;
}
