using R3;

namespace Velto;

/// <summary>Base of the two long lists of the game: scrolls to rows and takes flicks.</summary>
public abstract class VeltoVerticalListBase : TableView
{
    protected override void OnWake()
    {
        base.OnWake();
        Engine.Current.Kernel.Events.OnEvent<ListOrderChosenEvent>().Subscribe(_ => BeginAnew()).EndWith(this);
    }

    // Only what he sees: a chat behind other screens stays where he has read to.
    void BeginAnew()
    {
        if (IsRunning)
            Position = default;
    }

    public void Setup(ICellSource source) => Source = source;

    public void SetEvent(Action<VeltoFlick.FlickDirection> onFlick) => Object.GetOrAdd<VeltoFlick>().onFlick += onFlick;

    public void RequestReloadData() => Reload();

    public void ReloadData() => ReloadNow();

    /// <summary>Pixels from the top of the content.</summary>
    public float scrollY
    {
        get => Position.Y;
        set
        {
            if (Count > 0)
                Position = new(0, Math.Clamp(value, 0, TopOf(Count - 1)));
        }
    }

    /// <summary>The upper edge of a row, or its lower one.</summary>
    public float GetScrollYForRow(int row, bool above) => above ? TopOf(row) : BottomOf(row);

    /// <summary>How high the content would be if it ended with that cell.</summary>
    public float CalculateContentHeightToIndex(int index) => BottomOf(index) + (RowOf(index) == RowCount - 1 ? Padding.Bottom : 0);

    /// <summary>However many cells there are, they never make the content wider.</summary>
    public float CalculateContentWidthToIndex(int index) => Content.Size.X;
}
