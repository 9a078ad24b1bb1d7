namespace Velto;

/// <summary>All that a mission has brought.</summary>
[Family(Loader = "Trophy", Order = 3)]
public partial class GetTrophyItemPopupViewModel : GenericPopupViewModel
{
    public partial List<IReward>? TrophyReward { get; set; }

    /// <summary>The player carried too much for all of its weapons.</summary>
    public partial bool IsPartlyAmongPresents { get; set; }

    public void Show(TrophyOpenResultData? result)
    {
        TrophyReward = result?.Rewards;
        IsPartlyAmongPresents = result is { IsPartlyAmongPresents: true };
    }
}
