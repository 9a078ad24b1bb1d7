namespace Velto.Workshop;

/// <summary>A long list moves as easily as a short one.</summary>
sealed class ListSpeed : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        using var engine = new Engine(new() { Offscreen = true, WindowSize = Screen.Size / 20 });
        var lists = new[] { 100, 10_000 }.Select(List).ToArray();
        engine.Turn(3);
        var step = 0;
        var times = Milliseconds([.. lists.Select(list => (Action)(() => Scroll(list)))]);
        yield return new("list: 10,000 cells beside 100, scrolled", times[1] / times[0], 1.25);

        // Half a row each time, to and fro, so that cells come and go.
        void Scroll(TableView list)
        {
            foreach (var other in lists)
                other.Object.Active = ReferenceEquals(other, list);
            for (var i = 0; i < 20; i++)
            {
                list.Position = new(0, step++ / 2 % 60 * 50);
                engine.Turn();
            }
        }
    }

    static TableView List(int count)
    {
        var list = new SceneObject("List") { Size = Screen.Size }.Add<TableView>();
        list.Show([.. Enumerable.Range(0, count)], static (ListSpeedRow row, int number) => row.Show(number));
        return list;
    }
}

/// <summary>A row as lists have them: a plate, a name.</summary>
public sealed class ListSpeedRow : TableCell
{
    [Scene]
    Label _name;

    public void Show(int number) => _name.Text = number % 2 == 0 ? "Even" : "Odd";
}
