namespace Velto;

/// <summary>Rewards one below the other; a tap on one shows what it is.</summary>
public class RewardList : Component
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<RewardListItem> _cellTemplate;

    public void Setup(IReadOnlyList<IReward> list, Action<IReward>? onShowPresentDetailPopup) =>
        _verticalList.Show(_cellTemplate, list, (cell, reward) => cell.Setup(reward, onShowPresentDetailPopup));
}
