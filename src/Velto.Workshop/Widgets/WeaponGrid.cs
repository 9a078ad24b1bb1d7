using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>A screen full of weapons, and a finger that drags it up and down: what the weapon list of a rich player costs.</summary>
sealed class WeaponGrid
{
    readonly float _step;
    float _finger,
        _direction = 1;

    /// <param name="step">Pixels that the finger moves in a frame.</param>
    public WeaponGrid(List<UserWeaponData> weapons, Sortkey sortKey, float step)
        : this(Filled(weapons, sortKey), step) { }

    /// <summary>For the list of a real screen, which must cover the middle of the screen.</summary>
    public WeaponGrid(VeltoVerticalGridList list, float step)
    {
        _step = step;
        List = list;
        Engine.Current.Turn();
    }

    static VeltoVerticalGridList Filled(List<UserWeaponData> weapons, Sortkey sortKey)
    {
        var list = Engine.Current.SceneRoot.AddChild<VeltoVerticalGridList>();
        list.Object.Size = new(1050, 1600);
        WeaponGridCell.Fill(list, weapons, sortKey);
        return list;
    }

    public VeltoVerticalGridList List { get; }

    /// <summary>Frames to the end of the list and back.</summary>
    public int Round => 2 * (int)(List.Reach.Y / _step);

    /// <summary>Loads the pictures, lays the finger on the list and goes one round: what is shown for the first time costs memory, once.</summary>
    public void WarmUp(LocalDelivery delivery)
    {
        for (var y = List.Reach.Y; y > -List.Object.Size.Y; y -= List.Object.Size.Y)
        {
            List.scrollY = y;
            delivery.WaitForLoads();
        }
        Pointer.Press(default);
        List.CellShown += ShowAllMarks;
        for (var i = 0; i < Round; i++)
            Drag();
        List.CellShown -= ShowAllMarks;
    }

    // Each cell builds a mark when it first shows it; which cell gets the rare ones is chance.
    void ShowAllMarks(int index, bool isShown)
    {
        var cell = List.CellAt(index)?.Object;
        foreach (var mark in cell?.AllBelow<RemoveMark>(inactive: true) ?? [])
            mark.Object.Active = true;
        foreach (var person in cell?.AllBelow<CharaThumb>() ?? [])
            person.SetOrganizedIcon(true);
        if (cell?.AllBelow<WeaponThumb>().FirstOrDefault() is not { } thumb)
            return;
        thumb.SetLockIcon(true);
        thumb.SetInstalledIcon(true);
        thumb.SetTextIcon(WeaponThumbnailTextIconType.NEW);
    }

    /// <summary>Each frame of the way counts with its best round, so that a busy machine doesn't decide.</summary>
    public IEnumerable<Figure> Measure(string what, double longestFrame)
    {
        const int rounds = 4;
        var engine = Engine.Current;
        var times = Enumerable.Repeat(double.MaxValue, Round).ToArray();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var calls = engine.DrawCalls;
        for (var i = 0; i < rounds * times.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            Drag();
            times[i % times.Length] = Math.Min(times[i % times.Length], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        calls = engine.DrawCalls - calls;
        var shown = List.Object.AllBelow<VeltoThumbnailBase>().Average(static thumb => thumb.Thumbnail.Enabled ? 100 : 0);
        return
        [
            new($"{what} dragged: slowest frame, ms", times.Max(), longestFrame),
            new($"the same: bytes allocated in {rounds * times.Length} frames", bytes, 0),
            new("the same: draw calls a frame", (double)calls / rounds / times.Length, 150),
            new("the same: cells that show their picture, %", shown, 100, AtLeast: true),
        ];
    }

    /// <summary>One frame, drawn, turning round at the ends. The finger may leave the screen, as a mouse may.</summary>
    public void Drag()
    {
        if (List.scrollY + _direction * _step is var next && (next < 0 || next > List.Reach.Y))
            _direction = -_direction;
        Pointer.MoveTo(new(0, _finger += _direction * _step));
        Engine.Current.Turn();
        Engine.Current.Draw();
    }
}
