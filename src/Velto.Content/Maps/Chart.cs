namespace Velto.Content;

/// <summary>What one map shows. Places are in hundredths of a metre as the picture has them: x to the right, y up, from its middle.</summary>
/// <param name="Side">Of the square picture, in metres.</param>
sealed record Chart(string Id, float Side, Chart.Land[] Lands, Chart.Place[] Places, (int From, int To)[] Roads)
{
    /// <summary>Metres for one unit of the positions in the game's data.</summary>
    public Vector2 Unit { get; init; } = new(0.01f);

    /// <summary>People stand in line along the roads.</summary>
    public bool HasQueue { get; init; }

    /// <param name="Sand">Shores, roads and squares.</param>
    /// <param name="Bloom">Flowers, and one tree in ten.</param>
    /// <param name="Woods">How much of the land they cover, 0 to 1.</param>
    public sealed record Climate(uint Grass, uint Meadow, uint Wood, uint Sand, uint Water, uint Rock, uint Cap, uint Bloom, float Woods)
    {
        public bool IsChained { get; init; }

        /// <summary>Cloud in place of rock, and lost umbrellas among the trees.</summary>
        public bool IsSoft { get; init; }
    }

    public sealed record Land(Climate Climate, float X, float Y, float Wide, float Deep, params Feature[] Features);

    public enum Kind
    {
        Lake,
        Fall,
        Peaks,
        Crater,
        Hill,
        Fields,
        Mill,
        Jetty,
    }

    /// <summary>A lake of the kind <see cref="Kind.Fall"/> runs out over the near edge.</summary>
    public sealed record Feature(Kind Is, float X, float Y, float Size = 100);

    /// <summary>A town, where the game's data has it.</summary>
    public sealed record Place(string Id, float X, float Y, Town Town);

    public Vector2 MetresOf(Place place) => new Vector2(place.X, place.Y) * Unit;
}
