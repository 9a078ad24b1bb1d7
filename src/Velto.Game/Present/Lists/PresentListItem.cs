namespace Velto;

/// <summary>One present: what it is, why it came, how long it waits, and the button that takes it out.</summary>
public class PresentListItem : TableCell
{
    [Scene]
    protected Label _itemName,
        _itemDescription,
        _itemReceiveLimitTime,
        _itemReceiveTime;

    [Scene]
    protected SceneObject _itemReceiveLimitContainer,
        _itemReceiveTimeContainer,
        _itemReceiveButtonContainer,
        _itemUpperLimitText;

    [Scene]
    protected RewardThumbContainer _itemThumbContainer;
    VeltoButtonBase? _receiveButton;
    Action? _onItemRecieveButtonTapped;

    public string? PresentId { get; private set; }

    public virtual void Setup(IUserPresentData? presentData, Action? onItemReceiveButtonTapped, Action<IReward>? onShowPresentDetailPopup)
    {
        var isFilled = Fill(presentData, onShowPresentDetailPopup);
        _itemReceiveTimeContainer.Active = false;
        _itemReceiveButtonContainer.Active = isFilled;
        _itemReceiveLimitContainer.Active = isFilled && presentData!.Term != 0;
        _itemUpperLimitText.Active = isFilled && !presentData!.Openable;
        if (!isFilled)
            return;
        _itemReceiveLimitTime.Text = I18nHelper.Get(
            "PRESENT_TERM_LABEL",
            DateTimeStringUtils.GetRemainingTime(presentData!.Term - DateUtils.Now())
        );
        _onItemRecieveButtonTapped = onItemReceiveButtonTapped;
        if (_receiveButton == null)
        {
            _receiveButton = CommonUIFactory.Instance.CreateSubButton(
                SubButton.ButtonType.ORANGE,
                _itemReceiveButtonContainer,
                SubButton.ButtonWidth.WIDTH_312,
                I18nHelper.Get("RECEIVE")
            );
            _receiveButton.OnClickHandler = OnClickRecieveButton;
        }
        if (presentData.Openable)
            _receiveButton.EnableTap();
        else
            _receiveButton.DisableTap();
    }

    /// <summary>False without a present: then nothing of the last one may stay.</summary>
    protected bool Fill(IUserPresentData? present, Action<IReward>? onShowDetail)
    {
        var reward = present?.Reward;
        PresentId = present?.PresentId;
        _itemName.Text = reward is null ? "" : RewardListItem.WithQuantity(present!.Name, reward.Quantity);
        _itemDescription.Text = reward is null ? "" : present!.Description;
        _itemThumbContainer.Object.Active = reward is not null;
        _itemThumbContainer.UpdateData(reward, RewardThumbSize.SIZE_210, ItemThumbData.ThumbType.SIMPLE, onShowDetail, onShowDetail, null);
        return reward is not null;
    }

    public void OnClickRecieveButton() => _onItemRecieveButtonTapped?.Invoke();
}
