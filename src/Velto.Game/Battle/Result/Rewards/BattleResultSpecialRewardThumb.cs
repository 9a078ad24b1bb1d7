namespace Velto;

/// <summary>A reward with the reason for it.</summary>
public class BattleResultSpecialRewardThumb : Component
{
    [Scene]
    RewardThumbContainer _thumbAnchor;

    [Scene]
    Label _rewardTypeText;
    IReward? _rewardData;

    public void Setup(IReward rewardData, string rewardTypeLabel)
    {
        _rewardTypeText.Text = rewardTypeLabel;
        _rewardData = rewardData;
    }

    public void Show()
    {
        if (_rewardData is null)
            Log.Error("_rewardData is null");
        else
            _thumbAnchor.UpdateData(
                _rewardData,
                RewardLook.Of(_rewardData).LargeSize,
                ItemThumbData.ThumbType.WITH_USEQUANTITY,
                null,
                null,
                null
            );
    }
}
