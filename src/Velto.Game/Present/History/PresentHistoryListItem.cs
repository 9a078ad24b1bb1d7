namespace Velto;

/// <summary>A present that was taken out, and when.</summary>
public class PresentHistoryListItem : PresentListItem
{
    public override void Setup(IUserPresentData? presentData, Action? onItemReceiveButtonTapped, Action<IReward>? onShowPresentDetailPopup)
    {
        _itemReceiveTimeContainer.Active = Fill(presentData, onShowPresentDetailPopup);
        _itemReceiveTime.Text = DateTimeStringUtils.GetDateTimeWithSecondsString(presentData?.OpenTime ?? 0);
        _itemReceiveLimitContainer.Active = _itemReceiveButtonContainer.Active = _itemUpperLimitText.Active = false;
    }
}
