namespace Velto;

/// <summary>The banner of victory for one who has nobody to compare himself with.</summary>
public class InGameLabyrinthWin : InGameWin
{
    public override void ShowMvpDetail(BattleUserTotalDamage[]? totalDamages) { }

    public override void ShowResultPhrase(string userId, string message) { }
}
