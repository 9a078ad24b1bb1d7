namespace Velto.Tests;

public class PointerRow : TableCell
{
    [Scene]
    Button _row;
    public Button Row => _row;

    protected override void OnWake() => _row.Object.GetOrAdd<HitArea>();
}

public class PointerDrags : Component, IDrag
{
    public int Ended;

    public void OnDragBegin(PointerEvent e) { }

    public void OnDrag(PointerEvent e) { }

    public void OnDragEnd(PointerEvent e) => Ended++;
}

public class PointerTests : EngineTest
{
    [Fact]
    public void InAListATapHitsTheRowAndADragMovesTheListAndWhateverElseListens()
    {
        var list = Engine.Root.AddChild<TableView>();
        list.Object.Size = new(1000, 400);
        list.Object.Add<HitArea>();
        var drags = list.Object.Add<PointerDrags>();
        var tapped = 0;
        list.Show(new int[50], (PointerRow row, int _) => row.Row.Clicked += () => tapped++);
        Engine.Turn();
        var second = list.Object.AllBelow<PointerRow>().ElementAt(1);
        Pointer.Tap(second.Row.Object);
        Engine.Turn();
        Assert.Equal((1, 0), (tapped, drags.Ended));

        Pointer.Press(default);
        Engine.Turn();
        Pointer.MoveTo(new(0, 90));
        Engine.Turn();
        Pointer.Release(new(0, 90));
        Engine.Turn();
        Assert.Equal((1, 1), (tapped, drags.Ended));
        Assert.True(list.Position.Y > 89);
    }
}
