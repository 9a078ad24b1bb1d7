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
        switch (_rewardData)
        {
            case null:
                Log.Error("_rewardData is null");
                break;
            case { RewardType: RewardType.POINT, PointType: PointType.GOLD or PointType.GACHA_TICKET }
            or { RewardType: RewardType.ITEM or RewardType.STONE }:
                ShowThumb(RewardThumbSize.SIZE_240);
                break;
            case { RewardType: RewardType.WEAPON or RewardType.CHARACTER }:
                ShowThumb(RewardThumbSize.SIZE_210);
                break;
            case { RewardType: RewardType.WEAPON_BOX_EXPAND }:
                var room = new ItemThumbData
                {
                    assetId = VeltoConfig.WEAPON_BOX_EXPAND_ASSET_ID,
                    size = ItemThumbData.ThumbSize.Size240,
                    useQuantity = _rewardData.Quantity,
                    type = ItemThumbData.ThumbType.SIMPLE,
                };
                CommonUIFactory.Instance.CreateItemThumb(room, _thumbAnchor.Object, null);
                break;
        }
    }

    void ShowThumb(RewardThumbSize size) =>
        _thumbAnchor.UpdateData(_rewardData, size, ItemThumbData.ThumbType.WITH_USEQUANTITY, null, null, null);
}
