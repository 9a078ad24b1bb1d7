namespace Velto;

/// <summary>One column of cells, each as high as its source says. The first rows that it shows slide in one after the other.</summary>
public class VeltoVerticalList : VeltoVerticalListBase
{
    const int MostEntering = 8;
    const float EnterFrom = 40,
        EnterTime = 0.25f,
        EnterGap = 0.03f;

    Sequence? _entering;
    long _enterFrame;

    protected override void OnWake()
    {
        base.OnWake();
        CellShown += Enter;
    }

    /// <summary>False lets the list rest under the finger; it still reloads and takes flicks.</summary>
    public void SetEnabledScrollRect(bool enabled)
    {
        Vertical = enabled;
        Velocity = default;
    }

    /// <summary>The first row whose lower edge lies at or below that distance from the top.</summary>
    public int FindIndexOfRowAtY(float y) => RowAt(y);

    void Enter(int index, bool isShown)
    {
        // A cell that leaves is used again, and must not arrive in its old place.
        if (!isShown)
        {
            _entering?.Finish();
            return;
        }
        if (_entering is null)
        {
            _entering = new();
            _enterFrame = Clock.Frame;
            _entering.RealTime(); // lists are read while the game is paused, too
        }
        var order = index - Visible.First;
        if (_enterFrame != Clock.Frame || order >= MostEntering || !_entering.IsRunning)
            return;
        var row = CellAt(index)!.Object;
        var rest = row.Offset.X;
        row.Alpha = 0;
        row.Offset = row.Offset + new Vector2(EnterFrom, 0);
        _entering.At(order * EnterGap, row.MoveXTo(rest, EnterTime)).With(row.FadeTo(1, EnterTime));
    }
}
