namespace Velto.Content;

/// <summary>The places where stories and battles happen, by the number in their names.</summary>
static class Places
{
    public static IReadOnlyDictionary<int, Func<Scenery>> All { get; } = new Dictionary<int, Func<Scenery>>
    {
        [1] = Garden.Make, [2] = Temple.Make, [3] = Volcano.Make, [4] = static () => Pier.Make(false), [5] = Flats.Make, [6] = Storerooms.Make, [8] = static () => Pier.Make(true),
    };
}
