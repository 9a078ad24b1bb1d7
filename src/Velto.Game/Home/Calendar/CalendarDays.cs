namespace Velto;

/// <summary>All days of a board: past ones are stamped, today's is stamped before the player's eyes.</summary>
public class CalendarDays : Component
{
    const int FewDays = 10;

    [Scene]
    Template<LogincampaignRewardIcon> _icon;

    [Scene]
    LogincampaignClear _clear;

    [Scene]
    SceneObject _days;

    readonly List<LogincampaignRewardIcon> _icons = [];
    LogincampaignRewardIcon? _recieveReward;

    /// <param name="taken">How many days are stamped from the start.</param>
    /// <param name="isReceived">The day after them has just been received.</param>
    public void Setup(IReadOnlyList<IReadOnlyList<IReward>> days, int taken, bool isReceived)
    {
        var columns = days.Count <= FewDays ? Math.Min(5, (days.Count + 1) / 2) : 7;
        var rows = (days.Count + columns - 1) / Math.Max(1, columns);
        var pitch = _icon.Size + new Vector2(columns < 5 ? 40 : 8, 20);
        var scale = Math.Min(1, Math.Min(Object.Size.X / (columns * pitch.X), Object.Size.Y / (rows * pitch.Y)));
        _days.Scale = _clear.Object.Scale = new(scale);
        for (var i = 0; i < days.Count; i++)
        {
            var (row, icon) = (i / columns, _icon.Create(_days));
            icon.Object.Offset =
                new Vector2(i % columns - (Math.Min(columns, days.Count - row * columns) - 1) / 2f, (rows - 1) / 2f - row) * pitch;
            icon.Setup(i + 1, days[i]);
            if (i < taken)
                icon.ShowClear();
            _icons.Add(icon);
        }
        _recieveReward = isReceived ? _icons.GetSafeValue(taken) : null;
    }

    /// <summary>False when nothing was received today.</summary>
    public bool StampToday()
    {
        if (_recieveReward == null)
            return false;
        _clear.Show(_recieveReward.StampPosition, _recieveReward.SetDisable);
        return true;
    }

    public void ShowNext(int day) => _icons.GetSafeValue(day - 1)?.ShowNext();

    public void ShowFinal() => _icons[^1].ShowFinalReward();
}
