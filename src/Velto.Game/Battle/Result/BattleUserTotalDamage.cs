namespace Velto;

/// <summary>All damage that a player has dealt.</summary>
public class BattleUserTotalDamage
{
    public string BattleUserId { get; set; } = "";
    public string BattleUserName { get; set; } = "";
    public long TotalDamage { get; set; }
}
