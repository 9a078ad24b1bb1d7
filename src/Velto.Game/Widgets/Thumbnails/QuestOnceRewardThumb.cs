namespace Velto;

/// <summary>The small picture of a quest's first-clear reward with its count.</summary>
public class QuestOnceRewardThumb : Component
{
    [Scene]
    Image _rewardText,
        _rawImage;

    [Scene]
    Label _quantityText;

    [Scene]
    VeltoRawImage _veltoRawImage;
    readonly ItemContentsReference _contentRef = ItemContentsReference.Default;

    public void UpdateData(IReward? reward)
    {
        var isPoint = reward?.RewardType == RewardType.POINT;
        _rawImage.Object.Active = isPoint;
        _veltoRawImage.Object.Active = reward is not null && !isPoint;
        _rewardText.Object.Active = reward is not null;
        _quantityText.Object.Active = false;
        if (reward is null)
            return;
        if (isPoint)
            UpdatePointItemImage(reward.PointType);
        else
            UpdateItemImage(reward);
        UpdateQuantity(reward.Quantity);
    }

    public void UpdatePointItemImage(PointType type) =>
        _rawImage.Sprite = type switch
        {
            PointType.GOLD => _contentRef.GetGoldTexture(),
            PointType.GACHA_TICKET => _contentRef.GetTicketTexture(),
            PointType.STAMINA => _contentRef.GetStaminaTexture(),
            _ => Sprite.Named("missing"),
        };

    public void UpdateItemImage(IReward reward)
    {
        if (reward is { RewardType: RewardType.CHARACTER or RewardType.CHANGE_CHARACTER, Character: { } character })
        {
            _veltoRawImage.UpdateImage(ABInfoResolver.GetCharaFaceupThumbInfo(character.AssetId, 0), null);
            return;
        }
        var assetId = reward.RewardType switch
        {
            RewardType.ITEM => reward.Item?.AssetId,
            RewardType.WEAPON => reward.Weapon?.AssetId,
            RewardType.STONE => VeltoConfig.STONE_ASSET_ID,
            RewardType.WEAPON_BOX_EXPAND => VeltoConfig.WEAPON_BOX_EXPAND_ASSET_ID,
            _ => null,
        };
        _veltoRawImage.UpdateImage(assetId is null ? null : ABInfoResolver.GetPropItemThumbInfo(assetId), null);
    }

    public void UpdateQuantity(int quantity)
    {
        _quantityText.Object.Active = quantity >= 2;
        _quantityText.Write(quantity, before: "<size=20>×</size>");
    }
}
