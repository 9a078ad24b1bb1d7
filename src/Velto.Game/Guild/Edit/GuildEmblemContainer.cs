namespace Velto;

/// <summary>One page of emblems to choose from.</summary>
public class GuildEmblemContainer : GuildSubContentBase
{
    [Scene(Optional = true)]
    Label? _titleText;

    [Scene]
    SceneObject _emblemContainer;

    [Scene]
    Template<GuildEmblemCell> _emblemCell;

    readonly List<GuildEmblemCell> _emblemCells = [];
    Action<GuildEmblemCellData>? _action;

    public void Setup(List<GuildEmblemCellData>? emblems, Action<GuildEmblemCellData>? action)
    {
        _action = action;
        CreateCells(emblems ?? []);
    }

    // The pages take turns, and one that began half empty may have to show a full one later.
    void CreateCells(List<GuildEmblemCellData> emblems)
    {
        for (var i = _emblemCells.Count; i < emblems.Count; i++)
        {
            var cell = _emblemCell.Create(_emblemContainer);
            cell.Setup(emblems[i], _action);
            _emblemCells.Add(cell);
        }
    }

    public void UpdateData(List<GuildEmblemCellData> emblems, int index)
    {
        CreateCells(emblems);
        for (var i = 0; i < _emblemCells.Count; i++)
        {
            _emblemCells[i].Object.Active = i < emblems.Count;
            if (i < emblems.Count)
                _emblemCells[i].UpdateData(emblems[i]);
        }
        _titleText?.Text = I18nHelper.Get("GUILD_EMBLEM_TITLE", index + 1);
    }
}
