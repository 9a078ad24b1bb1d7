namespace Velto;

/// <summary>Puts items of one height below each other.</summary>
[Spare]
public static class UILineupUtility
{
    public enum Direction
    {
        Vertical,
        Horizontal,
    }

    /// <summary>Returns how high they are together; only the vertical direction moves anything.</summary>
    public static float ExecuteLineup(IReadOnlyList<IUILineupable> list, Direction dir, float space, Vector2 offset)
    {
        var end = 0f;
        if (dir == Direction.Horizontal)
            return end;
        for (var i = 0; i < list.Count; i++)
        {
            var item = list[i];
            var y = offset.Y + i * (list[i].Height + space);
            item.transform.Position = new(item.transform.Position.X, -y, 0);
            end = y + item.Height;
        }
        return end;
    }
}
