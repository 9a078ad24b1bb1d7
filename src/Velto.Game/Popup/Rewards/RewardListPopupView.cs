namespace Velto;

/// <summary>Lists rewards; a tap on one shows what it is.</summary>
public class RewardListPopupView : RewardListPopupViewBase
{
    [Scene]
    RewardList _presentHistoryList;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _presentHistoryList.Setup(RewardListPopup?.Rewards ?? [], ExecuteShowRewardDetailPopup);
        return base.CreatePopup(data);
    }
}
