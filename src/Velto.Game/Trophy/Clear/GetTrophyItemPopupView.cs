namespace Velto;

/// <summary>The reward of a mission.</summary>
public class GetTrophyItemPopupView : GetTrophyItemPopupViewBase
{
    [Scene]
    TrophyRewardCellContent _reward;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        if (data is { Title: null or "" })
            data.Title = I18nHelper.Get("RECEIVE_RESULT");
        _reward.Init(GetTrophyItemPopup!.TrophyReward);
        return base.CreatePopup(data);
    }
}
