namespace Velto;

/// <summary>One mission: what to do, how far it is, and what it brings.</summary>
public class TrophyListCellContent : TableCell
{
    public const int MOST_PHASES = 6;

    [Scene]
    Label _title,
        _description,
        _count;

    [Scene]
    SlicedGauge _gauge;

    [Scene]
    RewardThumbContainer _rewardContainer;

    [Scene]
    SubButton _acceptButton;

    [Scene]
    SceneObject _trophyThumb,
        _effectAnchor;

    [Scene(MOST_PHASES)]
    TrophyIconState[] _trophies;

    TrophyCellData? _data;
    ITrophyListCellAction? _action;

    public SubButton MissionReceiveButton => _acceptButton;

    protected override void OnWake() =>
        _acceptButton.OnClickHandler = () =>
        {
            if (_data is { } data)
                _action?.Accept(data, _effectAnchor.WorldPosition);
        };

    public void Setup(ITrophyListCellAction action) => _action = action;

    public void UpdateData(TrophyCellData cell)
    {
        _data = cell;
        var trophy = cell.TrophyData;
        var phase = cell.TrophyData.CurrentPhaseData;
        _title.Text = trophy.Name;
        _description.Text = phase?.Description ?? "";
        UpdatePhrase(trophy.TotalPhaseCount, trophy.CurrentPhaseIndex);
        UpdateProgress(cell.PhaseCurrentValue, cell.PhaseMaxValue);
        UpdateReward(phase?.Rewards ?? []);
        SetCellComplete(trophy.IsComplete);
        SetupButton(trophy.IsComplete, cell.HasOpenableReward);
    }

    public void UpdatePhrase(int totalPhaseCount, int completePhaseCount)
    {
        for (var i = 0; i < _trophies.Length; i++)
        {
            _trophies[i].Object.Active = totalPhaseCount > 1 && i < totalPhaseCount;
            _trophies[i].UpdateState(i < completePhaseCount);
        }
    }

    public void UpdateProgress(int current, int total)
    {
        current = Math.Min(current, total);
        _gauge.Progress = total < 1 ? 0 : (float)current / total;
        _count.Text = I18nHelper.Get("FRACTION", current, total);
    }

    public void UpdateReward(List<IReward> rewards)
    {
        _rewardContainer.Object.Active = true;
        SetupThumb(rewards);
    }

    public void SetupThumb(List<IReward> rewards) =>
        _rewardContainer.UpdateData(
            rewards,
            RewardThumbSize.SIZE_210,
            tapped => _action?.OnClickThumb(tapped),
            tapped => _action?.OnLongClickThumb(tapped)
        );

    public void SetupButton(bool isComplete, bool isOpenable)
    {
        _acceptButton.Object.Active = !isComplete;
        if (isOpenable)
            _acceptButton.EnableTap();
        else
            _acceptButton.DisableTap();
    }

    public void SetCellComplete(bool isComplete)
    {
        _trophyThumb.Active = isComplete;
        ColorUtils.SetColorRecursive(_rewardContainer.Object, isComplete ? VeltoConfig.THUMBNAIL_GRAYOUT_COLOR : Color.White);
    }
}
