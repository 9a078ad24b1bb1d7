namespace Velto.Tests;

public class TableViewTests : EngineTest
{
    public class Tile : TableCell;

    /// <summary>Comes once, after the table had its frame.</summary>
    public class Answer : Component
    {
        public Action? Came;

        protected override void OnFrame()
        {
            Came?.Invoke();
            Came = null;
        }
    }

    sealed class Tiles(int count, Vector2 size) : ICellSource
    {
        public readonly HashSet<TableCell> Made = [];

        public int CellCount(TableView table) => count;

        public Vector2 CellSize(TableView table, int index) => size;

        public TableCell CellAt(TableView table, int index)
        {
            var cell = table.Reuse<Tile>();
            Made.Add(cell);
            return cell;
        }
    }

    /// <param name="isSized">The table says how large its cells are, whatever their source says.</param>
    (TableView Table, Tiles Source) Grid(int count, bool isSized = true)
    {
        var table = Engine.Root.AddChild<TableView>();
        table.Object.Size = new(1000, 400);
        table.Columns = 0;
        table.Gap = new(20, 30);
        table.Padding = new(10, 40, 10, 50);
        var size = new Vector2(200, 250);
        if (isSized)
            table.CellSize = size;
        var source = new Tiles(count, isSized ? new(100) : size);
        table.Source = source;
        Engine.Turn();
        return (table, source);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void OnlyVisibleCellsExistAndAreUsedAgain(bool isSized)
    {
        var (table, source) = Grid(10, isSized);
        Assert.Equal(((0, 8), 8), (table.Visible, source.Made.Count));
        table.Position = new(0, 300);
        Engine.Turn();
        Assert.Equal(((4, 10), 8), (table.Visible, source.Made.Count));
        Assert.Equal((290f, 600f), (table.BottomOf(3), table.TopOf(9)));
        table.Position = new(0, 9999);
        Assert.Equal(500, table.Position.Y);
        table.Position = default;
        Engine.Turn();
        Assert.Equal(
            Enumerable.Range(0, 8),
            table.Content.Children.Where(static cell => cell.Active).Select(static cell => cell.Get<Tile>()!.CellIndex)
        );
    }

    [Fact]
    public void ItFollowsTheFingerGlidesOnAndSpringsBack()
    {
        var (table, _) = Grid(100);
        Vector2 at = default;
        Pointer.Press(at);
        for (var i = 0; i < 5; i++)
        {
            Pointer.MoveTo(at += new Vector2(0, 40));
            Engine.Turn();
        }
        Near(200, table.Position.Y);
        Pointer.Release(at);
        Engine.TurnSeconds(0.5f);
        Assert.InRange(table.Position.Y, 400, 2500);
        table.Position = default;
        Pointer.Press(default);
        Pointer.MoveTo(new(0, -200));
        Engine.Turn();
        Assert.True(table.Position.Y < 0);
        Pointer.Release(new(0, -200));
        Engine.TurnSeconds(1);
        Assert.Equal(0, table.Position.Y);
        Pointer.Turn(default, -1);
        Engine.TurnSeconds(0.6f);
        Near(180, table.Position.Y);
    }

    [Fact]
    public void ACarouselInAListLeavesTheListItsDrags()
    {
        var (table, _) = Grid(100);
        var inner = table.Content.AddChild<ScrollArea>();
        inner.Horizontal = true;
        inner.Vertical = false;
        inner.Object.Anchor = Anchor.TopLeft;
        inner.Object.Pivot = new(0, 1);
        inner.Object.Size = new(1000, 400);
        inner.Content.Size = new(3000, 400);
        Drag(new(0, 100));
        Assert.Equal((0f, true), (inner.Position.X, table.Position.Y > 90));
        table.Position = default;
        Drag(new(-100, 0));
        Assert.Equal((true, 0f), (inner.Position.X > 90, table.Position.Y));

        void Drag(Vector2 by)
        {
            Pointer.Press(default);
            Engine.Turn();
            Pointer.MoveTo(by);
            Engine.Turn();
            Pointer.Release(by);
            Engine.Turn();
        }
    }

    [Fact]
    public void AListThatBecomesShorterWhileItGlidesAsksForNothingThatIsGone()
    {
        var (table, _) = Grid(100);
        table.Position = new(0, 2000);
        Engine.Turn();
        var rest = new Tiles(10, new(200, 250));
        Engine.Root.AddChild<Answer>().Came = () =>
        {
            table.Position += new Vector2(0, 300);
            table.Source = rest;
        };
        Engine.Turn();
        Assert.Empty(rest.Made);
        Engine.Turn();
        Assert.Equal(((4, 10), 6), (table.Visible, rest.Made.Count));
    }

    /// <summary>Its cells pass below the finger, and the one that was touched may soon show another row.</summary>
    [Fact]
    public void AFingerStopsAFlyingListAndTapsNothing()
    {
        var (table, _) = Grid(1000);
        var clicks = 0;
        foreach (var cell in table.Object.AllBelow<Tile>())
        {
            cell.Object.Add<HitArea>();
            cell.Object.Add<Button>().Clicked += () => clicks++;
        }
        var player = new ScriptedPlayer(Engine);
        table.Velocity = new(0, 3000);
        player.Wait(0.1f);
        player.PressAt(new(-300, 0), 6);
        var stopped = table.Position;
        player.Wait(0.5f);
        Assert.Equal((stopped, 0), (table.Position, clicks));
        player.PressAt(new(-300, 0));
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void AShortListTakesNoRoomBeyondItself()
    {
        var (table, _) = Grid(2);
        Assert.Equal(Vector2.Zero, table.Reach);
        table.Position = new(0, 50);
        Assert.Equal(0, table.Position.Y);
    }
}
