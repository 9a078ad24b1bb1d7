using Velto.Content;

namespace Velto.Workshop;

/// <summary>A grid of 1,000 weapons with the pictures of the made world follows the finger at the full rate and allocates nothing.</summary>
sealed class WeaponGridSpeed : Benchmark
{
    const double Frame = 1000 / 60.0;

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
        foreach (var figure in grid.Measure("grid of 1,000 weapons", Frame))
            yield return figure;
    }
}
