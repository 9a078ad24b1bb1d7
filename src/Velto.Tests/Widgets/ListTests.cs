namespace Velto.Tests;

public class ListedButton : TableCell
{
    [Scene]
    public MainButton Button;
}

public class ListTests : EngineTest
{
    readonly List<int> _numbers = [.. Enumerable.Range(0, 50)];
    readonly List<string> _heard = [];
    readonly VeltoVerticalList _list;

    public ListTests()
    {
        _list = Engine.SceneRoot.AddChild<VeltoVerticalList>();
        _list.Object.Size = new(600, 600);
        _list.CellSize = new(600, 140);
        _list.Gap = new(0, 10);
        _list.Show(
            _numbers,
            (ListedButton cell, int number) =>
            {
                cell.Button.OnClickHandler = () => _heard.Add($"tap {number}");
                cell.Button.OnLongClickHandler = () => _heard.Add($"hold {number}");
            }
        );
        _list.ReloadData();
    }

    void DragSlowly()
    {
        var at = _list.CellAt(1)!.Object.Find("Button")!.WorldPosition;
        Pointer.Press(new(at.X, at.Y));
        for (var i = 1; i <= 80; i++)
        {
            Pointer.MoveTo(new(at.X, at.Y + i * 2));
            Engine.Turn();
        }
        Pointer.Release(new(at.X, at.Y + 160));
        Engine.Turn();
    }

    [Fact]
    public void RowsThatWereStillSlidingInComeBackInTheirPlaces()
    {
        Engine.Turn(2);
        Assert.True(_list.CellAt(3)!.Object.Alpha < 1);
        _list.scrollY = _list.GetScrollYForRow(20, above: true) + 1;
        Engine.Turn();
        Assert.Equal((20, 20), (_list.Visible.First, _list.FindIndexOfRowAtY(_list.scrollY)));
        Assert.All(_list.Object.AllBelow<ListedButton>(), static cell => Assert.Equal((0, 1), (cell.Object.Offset.X, cell.Object.Alpha)));
    }

    [Fact]
    public void AGridHasAsManyCellsInARowAsFitBetweenItsEdges()
    {
        var grid = Engine.SceneRoot.AddChild<VeltoVerticalGridList>();
        grid.Object.Size = new(1000, 400);
        grid.CellSize = new(200, 250);
        grid.Gap = new(20, 30);
        grid.Padding = new(10, 40, 10, 50);
        grid.Show(_numbers[..10], static (ListedButton _, int _) => { });
        grid.ReloadData();
        Assert.Equal([0, 0, 0, 0, 1, 1, 1, 1, 2, 2], grid.GetCellIndexToRowMap().Values);
        Assert.Equal((0, 8), grid.Visible);
        Assert.Equal(new(1, 4, 7, 570), grid.FindRowDataOfRowAtY(291));
        Assert.Equal(900, grid.CalculateContentHeightToIndex(8));
    }

    [Fact]
    public void AButtonThatIsDraggedAlongIsNeitherTappedNorHeld()
    {
        Engine.TurnSeconds(0.5f);
        DragSlowly();
        Assert.True(_list.scrollY > 100);
        Assert.Empty(_heard);
    }

    [Fact]
    public void AListThatMustNotScrollStillReloads()
    {
        _list.SetEnabledScrollRect(false);
        _numbers.RemoveRange(10, 40);
        _list.RequestReloadData();
        Engine.TurnSeconds(0.5f);
        DragSlowly();
        Assert.Equal((10, 0), (_list.Count, _list.scrollY));
    }

    [Fact]
    public void AnotherOrderBeginsAtTheTop()
    {
        _list.scrollY = 3000;
        Engine.Kernel.Events.Publish(new ListOrderChosenEvent());
        Assert.Equal(0, _list.scrollY);
    }
}
