namespace Velto.Tests;

public class TableTests : EngineTest
{
    sealed class Tiles(int count) : ICellSource
    {
        readonly HashSet<TableCell> _made = [];
        public int Made => _made.Count;

        public int CellCount(TableView table) => count;

        public Vector2 CellSize(TableView table, int index) => new(200, 250);

        public TableCell CellAt(TableView table, int index)
        {
            var cell = table.Reuse<TracedCell>();
            _made.Add(cell);
            return cell;
        }
    }

    [Fact]
    public void OnlyVisibleCellsExistAndAreUsedAgain()
    {
        var table = Engine.Root.AddChild<TableView>();
        table.Object.Size = new(1000, 400);
        table.Gap = new(20, 30);
        table.Padding = new(10, 40, 10, 50);
        table.Columns = 0;
        var tiles = new Tiles(10);
        table.Source = tiles;
        Engine.Turn();
        Assert.Equal(((0, 8), 8), (table.Visible, tiles.Made));
        table.Position = new(0, 300);
        Engine.Turn();
        Assert.Equal(((4, 10), 8), (table.Visible, tiles.Made));
        table.Position = new(0, 9999);
        Assert.Equal(900 - 400, table.Position.Y);
    }
}
