using Velto.Content;

namespace Velto.Workshop;

/// <summary>All weapons of an attribute by kind and grade, to look at.</summary>
public sealed class Weapons : Component
{
    protected override void OnWake()
    {
        var all = Catalogue.All.Values.Where(static item => item.Path.Contains("/prop_", StringComparison.Ordinal)).GroupBy(static item => item.Path.Split('/')[0]).ToArray();
        for (var row = 0; row < all.Length; row++)
            for (var i = 0; i < 6; i++)
            {
                var item = all[row].ElementAt(i < 3 ? i + 3 : i * 3 + 2 - 3);
                var weapon = Made.Bundle(item.Path).Get<Template>()!.Create(Object);
                weapon.Scale *= 150 * (row == all.Length - 1 ? 3.2f : 1);
                weapon.Position = new(-450 + i * 180, 770 - row * 260, 0);
                weapon.Rotation = Turn.Degrees(0, 25, -40) * Turn.Degrees(-90, 0, 0) * Turn.Degrees(0, 0, row == all.Length - 1 ? 0 : 50);
            }
    }
}
