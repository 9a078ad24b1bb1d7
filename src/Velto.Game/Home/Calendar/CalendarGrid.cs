namespace Velto;

/// <summary>Base of the days on a board: rows that fill the room, a shorter last one in the middle.</summary>
public abstract class CalendarGrid : Component
{
    /// <summary>The cells, in their order.</summary>
    [Scene]
    protected SceneObject _days;

    /// <param name="cell">Of one day, with the gap around it.</param>
    protected void Arrange(int columns, Vector2 cell)
    {
        var cells = _days.Children;
        var rows = (cells.Count + columns - 1) / columns;
        _days.Scale = new(Math.Min(1, Math.Min(Object.Size.X / (columns * cell.X), Object.Size.Y / (rows * cell.Y))));
        for (var i = 0; i < cells.Count; i++)
        {
            var row = i / columns;
            var last = Math.Min(columns, cells.Count - row * columns) - 1;
            cells[i].Offset = new Vector2(i % columns - last / 2f, (rows - 1) / 2f - row) * cell;
        }
    }
}
