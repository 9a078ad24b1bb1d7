namespace Velto;

// The win: not built yet, and the battle goes on without.
public class InGameWin : InGameViewModuleBase
{
    public bool IsWaitingQuestResult => false;

    public void Show() { }

    public void Hide() { }

    public void AddTouchAreaEvent() { }

    public void ShowMvpDetail(BattleUserTotalDamage[]? totalDamages) { }

    public void ShowResultPhrase(string userId, string message) { }
}
