namespace Velto;

/// <summary>One mission: what to do, how far it is, and what it brings.</summary>
public class TrophyListCellContent : TableCell
{
    static readonly Color DISABLE_COLOR = Color.Bytes(80, 80, 80);

    [Scene]
    Label _title,
        _description,
        _count;

    [Scene]
    SlicedGauge _gauge;

    [Scene]
    RewardThumbContainer _rewardContainer;

    [Scene]
    SubButton _acceptButton,
        _goButton;

    [Scene]
    SceneObject _trophyThumb,
        _effectAnchor;

    [Scene(5)]
    Image[] _trophies;

    public SubButton MissionReceiveButton => _acceptButton;

    public TrophyListCellContent UpdateData(TrophyCellData cell, ITrophyListCellAction action)
    {
        var (trophy, phase) = (cell.TrophyData, cell.TrophyData.CurrentPhaseData);
        (_title.Text, _description.Text) = (trophy.Name, phase?.Description ?? "");
        UpdatePhrase(trophy.TotalPhaseCount, trophy.CurrentPhaseIndex);
        UpdateProgress(cell.PhaseCurrentValue, cell.PhaseMaxValue);

        var reward = phase?.Rewards.GetSafeValue(0);
        _rewardContainer.Object.Active = reward is not null;
        _rewardContainer.UpdateData(
            reward,
            RewardThumbSize.SIZE_210,
            ItemThumbData.ThumbType.WITH_USEQUANTITY,
            action.OnClickThumb,
            action.OnClickThumb,
            null
        );
        (_trophyThumb.Active, _rewardContainer.Object.Alpha) = (trophy.IsComplete, trophy.IsComplete ? 0.45f : 1);

        // What can't be claimed yet leads to where it is done, if there is such a place.
        var leadsOn = _goButton.Object.Active =
            !cell.HasOpenableReward
            && !trophy.IsComplete
            && trophy.Destination is not (OutGameContentsType.None or OutGameContentsType.Trophy);
        _acceptButton.Object.Active = !leadsOn && !trophy.IsComplete;
        _goButton.OnClickHandler = () => action.OnClickGo(trophy.Destination);
        _acceptButton.OnClickHandler = () => action.Accept(cell, _effectAnchor.WorldPosition);
        if (cell.HasOpenableReward)
            _acceptButton.EnableTap();
        else
            _acceptButton.DisableTap();
        return this;
    }

    void UpdatePhrase(int totalPhaseCount, int completePhaseCount)
    {
        for (var i = 0; i < _trophies.Length; i++)
            (_trophies[i].Object.Active, _trophies[i].Color) = (
                totalPhaseCount > 1 && i < totalPhaseCount,
                i < completePhaseCount ? Color.White : DISABLE_COLOR
            );
    }

    void UpdateProgress(int current, int total)
    {
        current = Math.Min(current, total);
        (_gauge.Progress, _count.Text) = (total < 1 ? 0 : (float)current / total, I18nHelper.Get("FRACTION", current, total));
    }
}
