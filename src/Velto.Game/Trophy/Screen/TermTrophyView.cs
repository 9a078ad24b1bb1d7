namespace Velto;

/// <summary>The missions of one event, with the way to it and the way back.</summary>
public class TermTrophyView : TermTrophyViewBase, ITrophyListCellAction
{
    [Scene]
    EventTermFrame _frame;

    [Scene]
    TrophyListContent _list;

    [Scene]
    TrophyClear _clearEffect;

    protected override void TrophyTermCellDataChanged(TrophyTermListCellData? termData)
    {
        if (termData is null)
            return;
        _frame.Show(termData.EventData, ExecuteBackToTrophyTop, ExecuteTransitionToEventTopFromTrophy);
        _list.SetTopPadding(_frame.HasTerm);
        _list.Init(this);
        _list.ChangeContent(termData.TrophyCellList);
    }

    protected override void TrophyCellListChanged(List<TrophyCellData>? cellList)
    {
        _clearEffect.Hide();
        _list.ChangeContent(cellList);
        EnableScroll(true);
    }

    // The stamp comes down at once; whoever gives the reward keeps further taps away meanwhile.
    public void Accept(TrophyCellData data, Vector3 effectPosition)
    {
        EnableScroll(false);
        _clearEffect.Show(effectPosition);
        ExecuteAcceptTermTrophy(data);
    }

    void EnableScroll(bool isEnabled) => Object.AllBelow<ScrollArea>(inactive: true).First().Enabled = isEnabled;

    public void OnClickThumb(IReward reward) => ExecuteShowTermRewardDetail(reward);

    public void OnLongClickThumb(IReward reward) => ExecuteShowTermRewardDetail(reward);
}
