namespace Velto;

/// <summary>An emblem with its name, and a mark when it is the chosen one.</summary>
public class GuildEmblemCell : Component
{
    [Scene]
    Label _label;

    [Scene]
    GuildEmblemImage _emblem;

    [Scene]
    Image _selectIcon;

    Action<GuildEmblemCellData>? _action;
    GuildEmblemCellData? _data;

    public void Setup(GuildEmblemCellData? data, Action<GuildEmblemCellData>? action)
    {
        _action = action;
        _emblem.Button?.OnClickHandler = OnSelect;
        UpdateData(data);
    }

    public void UpdateData(GuildEmblemCellData? data)
    {
        var isThere = data is not null;
        _label.Object.Active = _emblem.Object.Active = isThere;
        _selectIcon.Object.Active = data is { isSelected: true };
        if (data is null)
            return;
        _data = data;
        _label.Text = data.name;
        _emblem.UpdateImage(ABInfoResolver.GetEmblemInfo(data.assetId), null);
    }

    void OnSelect()
    {
        _selectIcon.Object.Active = true;
        if (_data is not null)
            _action?.Invoke(_data);
    }
}
