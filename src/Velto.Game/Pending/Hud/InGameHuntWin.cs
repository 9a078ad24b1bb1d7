namespace Velto;

// The end of a hunt: not built yet, and the battle goes on without.
public class InGameHuntWin : InGameViewModuleBase
{
    public bool IsWaitingQuestResult => false;

    public void Show(int rank) { }

    public void AddTouchAreaEvent() { }

    public void ShowMvpDetail(BattleUserScoreInfo[]? scoreInfos) { }

    public void ShowResultPhrase(string userId, string message) { }
}
