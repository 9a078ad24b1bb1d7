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

    public void UpdateData(IReward? reward)
    {
        var look = reward is null ? default : RewardLook.Of(reward);
        _rawImage.Object.Active = look.Sign is not null;
        _veltoRawImage.Object.Active = reward is not null && look.Sign is null;
        _rewardText.Object.Active = reward is not null;
        _quantityText.Object.Active = false;
        if (reward is null)
            return;
        if (look.Sign is { } sign)
            _rawImage.Sprite = sign;
        else
            _veltoRawImage.UpdateImage(look.Picture, null);
        UpdateQuantity(reward.Quantity);
    }

    public void UpdateQuantity(int quantity)
    {
        _quantityText.Object.Active = quantity >= 2;
        _quantityText.Write(quantity, before: "<size=20>×</size>");
    }
}
