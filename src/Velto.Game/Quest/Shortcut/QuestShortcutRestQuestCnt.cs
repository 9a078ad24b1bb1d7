namespace Velto;

/// <summary>How many quests wait behind a button.</summary>
public class QuestShortcutRestQuestCnt : Component
{
    [Scene]
    Label _txt;

    public void Setup(int cnt)
    {
        Object.Active = cnt > 0;
        _txt.Write(cnt);
    }
}
