namespace Velto;

/// <summary>Tells a table how many cells there are and fills them.</summary>
public interface ICellSource
{
    int CellCount(TableView table);
    Vector2 CellSize(TableView table, int index);

    /// <summary>Take the cell from <see cref="TableView.Reuse{T}()"/> and fill it. None leaves a gap.</summary>
    TableCell? CellAt(TableView table, int index);
}

sealed class PlainCells<TCell, TItem>(Template<TCell> template, IReadOnlyList<TItem> items, Action<TCell, TItem> fill) : ICellSource
    where TCell : TableCell
{
    public int CellCount(TableView table) => items.Count;

    public Vector2 CellSize(TableView table, int index) => template.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(template);
        fill(cell, items[index]);
        return cell;
    }
}

/// <summary>Base of the rows and tiles of a table.</summary>
public abstract class TableCell : Component
{
    /// <summary>Cells of one kind are exchanged for each other.</summary>
    public virtual string Kind => GetType().Name;
    public int CellIndex { get; internal set; } = -1;
}

/// <summary>A long list or grid of which only the visible cells exist.</summary>
/// <remarks>
/// Setting <see cref="Source"/> or calling <see cref="Reload"/> takes effect in the next frame. Cells that leave the view are deactivated and kept for reuse.
/// Cells are children of <see cref="ScrollArea.Content"/>, in index order.
/// </remarks>
public class TableView : ScrollArea
{
    readonly record struct Slot(Vector2 At, Vector2 Size, int Row);

    TableCell?[] _cells = []; // by index; only the visible ones
    readonly Dictionary<string, Stack<TableCell>> _free = [];
    readonly Dictionary<TableCell, string> _kinds = [];
    readonly List<(float Bottom, int First)> _rows = [];
    Slot[] _slots = [];
    Vector2 _filledFor;
    bool _reload,
        _refresh;
    Action? _settle;

    public ICellSource? Source
    {
        get;
        set
        {
            field = value;
            Reload();
        }
    }

    /// <summary>The short way for a plain list: one cell of a class per item, in the size of its layout.</summary>
    public void Show<TCell, TItem>(IReadOnlyList<TItem> items, Action<TCell, TItem> fill)
        where TCell : TableCell => Show(Template.For<TCell>(), items, fill);

    /// <summary>The same with a template of the screen's own.</summary>
    public void Show<TCell, TItem>(Template<TCell> template, IReadOnlyList<TItem> items, Action<TCell, TItem> fill)
        where TCell : TableCell => Source = new PlainCells<TCell, TItem>(template, items, fill);

    /// <summary>Between the cells, across and down.</summary>
    public Vector2 Gap { get; set; }
    public Edges Padding { get; set; }

    /// <summary>Cells in a row; 0 takes as many as fit.</summary>
    public int Columns { get; set; } = 1;

    /// <summary>One size for all cells; without it the source is asked for each.</summary>
    public Vector2? CellSize { get; set; }

    public int Count => _slots.Length;

    /// <summary>First visible cell and the one behind the last.</summary>
    public (int First, int End) Visible { get; private set; }

    /// <summary>A cell came into view (true) or left it.</summary>
    public event Action<int, bool>? CellShown;

    /// <summary>Asks for everything again in the next frame; the position stays where it can.</summary>
    public void Reload() => _reload = true;

    /// <summary>The same at once, for code that looks at the cells next.</summary>
    public void ReloadNow() => Fill();

    /// <summary>The cell, or none while it is out of view.</summary>
    public TableCell? CellAt(int index) => index >= 0 && index < _cells.Length ? _cells[index] : null;

    /// <summary>Distance from the start of the content to the cell's upper edge: <c>table.Position = new(0, table.TopOf(7))</c>.</summary>
    public float TopOf(int index) => index >= 0 && index < Count ? _slots[index].At.Y : 0;

    public float BottomOf(int index) => index >= 0 && index < Count ? _slots[index].At.Y + _slots[index].Size.Y : 0;

    /// <summary>A free cell of this class, or a new one from its layout.</summary>
    public T Reuse<T>()
        where T : TableCell => Reuse(Template.For<T>());

    /// <summary>The same for a template of the screen's own.</summary>
    public T Reuse<T>(Template<T> template)
        where T : TableCell
    {
        if (_free.GetValueOrDefault(template.Kind) is { Count: > 0 } free)
            return (T)free.Pop();
        var cell = template.Create(Content);
        _kinds[cell] = template.Kind;
        return cell;
    }

    protected override void OnFrame()
    {
        if (_reload || _filledFor != Object.Size)
            Fill();
        base.OnFrame();
    }

    protected override void OnScrolled() => RefreshLater();

    void RefreshLater()
    {
        if (_refresh)
            return;
        _refresh = true;
        Engine.Current.Settling.Add(_settle ??= Refresh);
    }

    void Fill()
    {
        _reload = false;
        _filledFor = Object.Size;
        for (var index = Visible.First; index < Visible.End; index++)
            Hide(index);
        _slots = new Slot[Source?.CellCount(this) ?? 0];
        _cells = new TableCell?[_slots.Length];
        _rows.Clear();
        var width = Object.Size.X;
        float x = Padding.Left,
            y = Padding.Top,
            tall = 0;
        for (var i = 0; i < _slots.Length; i++)
        {
            var size = CellSize ?? Source!.CellSize(this, i);
            if (i == 0 || (Columns > 0 ? i % Columns == 0 : x + size.X + Padding.Right > width + 0.01f))
            {
                if (i > 0)
                {
                    Close();
                    y += tall + Gap.Y;
                }
                x = Padding.Left;
                tall = 0;
                _rows.Add((0, i));
            }
            _slots[i] = new(new(x, y), size, _rows.Count - 1);
            tall = Math.Max(tall, size.Y);
            x += size.X + Gap.X;
        }
        if (_slots.Length > 0)
            Close();
        Content.Size = new(width, Math.Max(Object.Size.Y, _slots.Length == 0 ? 0 : y + tall + Padding.Bottom));
        Position = Vector2.Clamp(Position, default, Reach);
        Visible = default;
        Refresh();
        void Close() => _rows[^1] = (y + tall, _rows[^1].First);
    }

    void Refresh()
    {
        _refresh = false;
        if (IsDestroyed || _reload) // the source may have fewer cells by now
            return;
        var top = Position.Y;
        var first = RowAt(top);
        var last = RowAt(top + Object.Size.Y);
        var (from, to) = _rows.Count == 0 ? (0, 0) : (_rows[first].First, last + 1 < _rows.Count ? _rows[last + 1].First : Count);
        var old = Visible;
        if (old == (from, to))
            return;
        for (var index = old.First; index < old.End; index++)
            if (index < from || index >= to)
                Hide(index);
        Visible = (from, to);
        for (var index = from; index < to; index++)
            if (index < old.First || index >= old.End)
                Show(index);
    }

    /// <summary>The first row whose lower edge lies at or below y.</summary>
    protected int RowAt(float y)
    {
        int low = 0,
            high = Math.Max(0, _rows.Count - 1);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (y <= _rows[middle].Bottom)
                high = middle;
            else
                low = middle + 1;
        }
        return low;
    }

    protected int RowCount => _rows.Count;

    protected int RowOf(int index) => _slots[index].Row;

    protected (int First, int Last) CellsOf(int row) => (_rows[row].First, (row + 1 < _rows.Count ? _rows[row + 1].First : Count) - 1);

    void Show(int index)
    {
        if (Source!.CellAt(this, index) is not { } cell)
            return;
        var slot = _slots[index];
        cell.CellIndex = index;
        cell.Object.Anchor = Anchor.TopLeft;
        cell.Object.Pivot = new(0, 1);
        cell.Object.Size = slot.Size;
        cell.Object.Offset = new(slot.At.X, -slot.At.Y);
        cell.Object.Parent = Content;
        cell.Object.Index = OrderOf(cell, index);
        cell.Object.Active = true;
        _cells[index] = cell;
        CellShown?.Invoke(index, true);
    }

    // Cells lie in the order of the list, whichever way it was scrolled.
    int OrderOf(TableCell cell, int index)
    {
        for (var after = index + 1; after < Visible.End; after++)
            if (_cells[after] is { } next)
                return next.Object.Index - (cell.Object.Index < next.Object.Index ? 1 : 0);
        return Content.Children.Count;
    }

    void Hide(int index)
    {
        if (_cells[index] is not { } cell)
            return;
        _cells[index] = null;
        cell.CellIndex = -1;
        cell.Object.Active = false;
        var kind = _kinds.GetValueOrDefault(cell) ?? cell.Kind; // a class's name is made anew after each collection
        if (!_free.TryGetValue(kind, out var free))
            _free[kind] = free = [];
        free.Push(cell);
        CellShown?.Invoke(index, false);
    }
}
