namespace Velto;

/// <summary>The placings of all rows together. Each row keeps its own, so that there is nothing to change here.</summary>
[Spare]
public class InGamePlayerPartyHuntOverviewRanks : Component
{
    [Scene(VeltoConfig.INGAME_USER_COUNT - 1)]
    InGamePlayerPartyHuntOverviewScore[] _score;

    public void ChangeRank(string userId, int rank) { }
}
