namespace Velto;

/// <summary>What a mission has brought: one reward large, several side by side.</summary>
public class GetTrophyItemPopupView : GetTrophyItemPopupViewBase
{
    [Scene]
    TrophyRewardCellContent _reward;

    [Scene]
    Row _several;

    [Scene]
    Template<RewardEntry> _entryTemplate;

    [Scene]
    Label _presentsText;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (data is { Title: null or "" })
            data.Title = I18nHelper.Get("RECEIVE_RESULT");
        var rewards = GetTrophyItemPopup!.TrophyReward ?? [];
        _reward.SetActive(rewards.Count == 1);
        if (rewards is [var only])
            _reward.Init(only);
        else
            foreach (var reward in rewards)
                _entryTemplate
                    .Create(_several.Object)
                    .Setup(reward, RewardListItem.WithQuantity(reward.Name, reward.Quantity), ItemThumbData.ThumbType.SIMPLE);
        _presentsText.SetActive(GetTrophyItemPopup.IsPartlyAmongPresents);
        return base.CreatePopup(data);
    }
}
