using System.Diagnostics;
using Velto.Content;

namespace Velto.Workshop;

/// <summary>A grid of 1,000 weapons with the pictures of the made world follows the finger at the full rate and allocates nothing.</summary>
sealed class WeaponGridSpeed : Benchmark
{
    const double Frame = 1000 / 60.0;
    const int Rounds = 4;

    public override IEnumerable<Figure> Measure()
    {
        var weapons = Examples.Weapons(1000);
        ContentStore.Make(
            weapons
                .Select(static weapon => ABInfoResolver.GetPropItemThumbInfo(weapon.AssetId)!.assetBundleName[..^".dat".Length])
                .Distinct()
                .Select(static path => Catalogue.Find(path)!)
        );
        using var engine = new Engine(new() { Offscreen = true });
        using var delivery = new LocalDelivery(ContentStore.Folder);
        var grid = new WeaponGrid(weapons, Sortkey.LEVEL, step: 70);
        grid.WarmUp(delivery);

        // Each frame of the way counts with its best round, so that a busy machine doesn't decide.
        var times = Enumerable.Repeat(double.MaxValue, grid.Round).ToArray();
        var (bytes, calls) = (GC.GetAllocatedBytesForCurrentThread(), engine.DrawCalls);
        for (var i = 0; i < Rounds * times.Length; i++)
        {
            var start = Stopwatch.GetTimestamp();
            grid.Drag();
            times[i % times.Length] = Math.Min(times[i % times.Length], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        (bytes, calls) = (GC.GetAllocatedBytesForCurrentThread() - bytes, engine.DrawCalls - calls);
        var shown = grid.List.Object.AllBelow<WeaponThumb>().Average(static thumb => thumb.Thumbnail.Enabled ? 100 : 0);
        yield return new("grid of 1,000 weapons dragged: slowest frame, ms", times.Max(), Frame);
        yield return new($"the same: bytes allocated in {Rounds * times.Length} frames", bytes, 0);
        yield return new("the same: draw calls a frame", (double)calls / Rounds / times.Length, 150);
        yield return new("the same: cells that show their picture, %", shown, 100, AtLeast: true);
    }
}
