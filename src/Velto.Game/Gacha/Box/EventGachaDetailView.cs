namespace Velto;

/// <summary>All boxes of an event, and how they work.</summary>
public class EventGachaDetailView : Component
{
    [Scene]
    SceneObject _gridLayout,
        _bottomTrans;

    [Scene]
    Template<EventGachaDrawCell> _eventGachaCellTemplate;

    [Scene]
    Label _explanationText;

    readonly List<EventGachaDrawCell> _cellList = [];

    public SceneObject BottomTrans => _bottomTrans;

    public void Setup(
        EventGachaSetGroupDisplayData data,
        Action<EventGachaSetDisplayData> onClickDraw,
        Action<EventGachaSetDisplayData> onClickBoxContent
    )
    {
        foreach (var cell in _cellList)
            cell.Object.Destroy();
        _cellList.Clear();
        foreach (var set in data.EventGachaSetDisplayDatas)
        {
            var cell = _eventGachaCellTemplate.Create(_gridLayout);
            cell.Setup(set, onClickDraw, onClickBoxContent);
            _cellList.Add(cell);
        }
        _explanationText.Text = data.EventGachaSetGroupData.Description;
    }
}
