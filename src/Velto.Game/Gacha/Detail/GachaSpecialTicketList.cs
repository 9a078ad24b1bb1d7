namespace Velto;

/// <summary>What the player's special tickets are good for.</summary>
public class GachaSpecialTicketList : Component
{
    [Scene]
    VeltoVerticalGridList _gridList;

    [Scene]
    Template<GachaSpecialTicketCell> _specialTicketCellTemplate;

    [Scene]
    SceneObject _emptyView;

    Action<GachaDisplayData>? _onClickEcecute;
    Action<string>? _onClickRatio;

    public VeltoVerticalGridList GridList => _gridList;

    public void Setup(GachaDetailData data, Action<GachaDisplayData> onClickEcecute, Action<string> onClickRatio)
    {
        _onClickEcecute = onClickEcecute;
        _onClickRatio = onClickRatio;
        var tickets = data.displayDataList ?? [];
        _emptyView.Active = tickets.Count == 0;
        _gridList.Show(_specialTicketCellTemplate, tickets, Fill);
    }

    void Fill(GachaSpecialTicketCell cell, GachaDisplayData ticket)
    {
        cell.Setup(ticket);
        cell.ExecuteButton.OnClickHandler = () => OnClickExecuteButton(cell);
        cell.RatioButton.OnClickHandler = () => _onClickRatio?.Invoke(cell.GachaDisplayData!.GachaSetId);
    }

    public void OnClickExecuteButton(GachaSpecialTicketCell cell) => _onClickEcecute?.Invoke(cell.GachaDisplayData!);
}
