namespace Velto;

/// <summary>A reward with the reason for it.</summary>
public class BattleResultSpecialRewardThumb : Component
{
    [Scene]
    RewardThumbContainer _thumbAnchor;

    [Scene]
    Label _nameText,
        _rewardTypeText;
    IReward? _rewardData;

    public void Setup(IReward rewardData, string rewardTypeLabel)
    {
        _rewardTypeText.Text = rewardTypeLabel;
        _rewardData = rewardData;
    }

    public void Show()
    {
        if (_rewardData is null)
        {
            Log.Error("_rewardData is null");
            return;
        }
        var look = RewardLook.Of(_rewardData);
        _thumbAnchor.UpdateData(_rewardData, look.LargeSize, ItemThumbData.ThumbType.WITH_USEQUANTITY, null, null, null);
        _nameText.Text = look.Frame == RewardFrame.PERSON ? look.Name ?? "" : ""; // somebody new is no mere thing
    }
}
