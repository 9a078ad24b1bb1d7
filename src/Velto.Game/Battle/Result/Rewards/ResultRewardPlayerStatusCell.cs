namespace Velto;

/// <summary>The row of the reward page that holds the player's rank.</summary>
public class ResultRewardPlayerStatusCell : ResultCellBase
{
    protected override void OnWake() => IsShow = true;
}
