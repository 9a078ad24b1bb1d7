namespace Velto;

/// <summary>What a mission has brought: one reward large, several side by side.</summary>
public class GetTrophyItemPopupView : GetTrophyItemPopupViewBase
{
    [Scene]
    TrophyRewardCellContent _reward;

    [Scene]
    Row _several;

    [Scene]
    Label _presentsText;

    [Scene]
    Template<RewardEntry> _entryTemplate;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (data is { Title: null or "" })
            data.Title = I18nHelper.Get("RECEIVE_RESULT");
        var rewards = GetTrophyItemPopup!.TrophyReward ?? [];
        _presentsText.SetActive(GetTrophyItemPopup.IsPartlyAmongPresents);
        _reward.SetActive(rewards.Count == 1);
        if (rewards is [var only])
            _reward.Init(only);
        else
            foreach (var reward in rewards)
                _entryTemplate
                    .Create(_several.Object)
                    .Setup(reward, RewardListItem.WithQuantity(reward.Name, reward.Quantity), ItemThumbData.ThumbType.SIMPLE);
        return base.CreatePopup(data);
    }
}
