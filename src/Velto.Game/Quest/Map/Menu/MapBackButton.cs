namespace Velto;

/// <summary>From a region up to its world; marked when the story goes on elsewhere.</summary>
public class MapBackButton : Component
{
    [Scene]
    MapNextIcon _next;

    [Scene]
    UIGraphicCast _hitArea;

    MapDisplayData _data = null!;
    MapInfo? _info;

    public void Setup(MapDisplayData data)
    {
        _data = data;
        _next.Hide();
    }

    public void UpdateData(MapInfo info) => _info = info;

    public void Show()
    {
        Object.Active = true;
        Object.Alpha = 1;
        var leadsOn = !_data.IsAllMainQuestCleared && _info?.region?.NextRegionCity is null;
        if (leadsOn)
            _next.Show();
        _hitArea.Object.Scale = new(leadsOn ? 2.5f : 1.5f, 1, 1);
    }

    public void Hide()
    {
        _next.Hide();
        Object.Alpha = 0;
        Object.Active = false;
    }
}
