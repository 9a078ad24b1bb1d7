namespace Velto;

/// <summary>All that a mission has brought.</summary>
[Family(Loader = "Trophy", Order = 3)]
public partial class GetTrophyItemPopupViewModel : GenericPopupViewModel
{
    public partial List<IReward>? TrophyReward { get; set; }
    public bool IsPartlyAmongPresents { get; private set; }

    public void Show(TrophyOpenResultData? opened)
    {
        TrophyReward = opened?.Rewards;
        IsPartlyAmongPresents = opened?.IsPartlyAmongPresents ?? false;
    }
}
