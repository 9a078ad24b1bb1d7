using Velto.Content;

namespace Velto.Workshop;

/// <summary>All weapons by kind and grade, to look at.</summary>
public sealed class Weapons : Component
{
    protected override void OnWake()
    {
        string[] kinds = ["sword", "axe", "lance", "bow", "sling", "wand", "glove"], makes = ["r_wa", "sr_wa", "ssr_wa", "ssr_fi", "ssr_li", "ssr_da"];
        for (var row = 0; row < kinds.Length; row++)
            for (var i = 0; i < makes.Length; i++)
            {
                var weapon = ContentStore.Read($"{kinds[row]}/prop_{kinds[row]}_001_{makes[i]}").Get<Template>()!.Create(Object);
                weapon.Scale *= 150 * (row == kinds.Length - 1 ? 3.2f : 1);
                weapon.Position = new(-450 + i * 180, 770 - row * 260, 0);
                weapon.Rotation = Turn.Degrees(0, 25, -40) * Turn.Degrees(-90, 0, 0) * Turn.Degrees(0, 0, row == kinds.Length - 1 ? 0 : 50);
            }
    }
}
