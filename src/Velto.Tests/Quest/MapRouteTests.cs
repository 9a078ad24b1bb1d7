/*
 * Checks the routes between places on the map and the positions of those places. The first test
 * feeds the router short paths and reads its hops back as text. The second compares the loaded
 * game data with the charts in Atlas.
 */
using Velto.Content;
using Velto.Server;

namespace Velto.Tests;

/// <summary>The ways over the map, and the places on it.</summary>
public class MapRouteTests
{
    /// <summary>
    /// A path is world/region, and an empty one is the map above the worlds, written "-" in the
    /// stops. From a/1 to b/2 the route climbs to a, then to "-", and goes down to b and b/2. The
    /// start is not a stop, so equal ends give no stops.
    /// </summary>
    [Theory]
    [InlineData("", "a/1", "a a/1")]
    [InlineData("a/1", "a", "a")]
    [InlineData("a/1", "a/2", "a a/2")]
    [InlineData("a", "b", "- b")]
    [InlineData("a/1", "b/2", "a - b b/2")]
    [InlineData("a/1", "a/1", "")]
    public void ARouteClimbsToWhatBothEndsShareAndGoesDownFromThere(string from, string to, string stops)
    {
        var flow = Router.CreateRoutingFlow(new(At(from), At(to)));
        Assert.Equal(
            stops,
            string.Join(' ', flow.Select(static hop => hop.gotoInfo.world is null ? "-" : hop.gotoInfo.GetPath()["Root/".Length..]))
        );

        static MapInfo At(string path)
        {
            var ids = path.Split('/', StringSplitOptions.RemoveEmptyEntries);
            return new()
            {
                world = ids is [var world, ..] ? new() { WorldData = new MapWorldData { MapWorldId = world } } : null,
                region = ids is [_, var region] ? new() { RegionData = new MapRegionData { MapRegionId = region } } : null,
            };
        }
    }

    [Fact]
    public void PlacesLieWhereTheirMapsShowThemAndTownsKeepApart()
    {
        var data = GameData.Load(GameDataFolder.Of(""));
        // An id that two charts share would throw here, since the places go into one dictionary.
        var drawn = Atlas.Worlds.Concat(Atlas.Regions).SelectMany(static chart => chart.Places).ToDictionary(static place => place.Id);
        foreach (var region in data.All<MapRegionMasterResponseData>())
            Assert.Equal(Drawn(region.asset_id), new(region.position.x, region.position.y));
        foreach (var towns in data.All<MapCityMasterResponseData>().GroupBy(static town => town.map_region_id))
        foreach (var town in towns)
        {
            var at = new Vector2(town.position.x, town.position.y);
            Assert.Equal(Drawn(town.icon_id), at);
            // Towns are compared within their own region; the gap has to exceed two icon widths.
            Assert.All(
                towns.Except([town]),
                other => Assert.True(Vector2.Distance(Drawn(other.icon_id), at) > 2 * MapDefine.CITY_ICON_SIZE.X)
            );
        }

        // The place id is what follows the first underscore: "x_y_z" looks for "y_z". An id that
        // is not drawn throws and fails the test.
        Vector2 Drawn(string assetId)
        {
            var place = drawn[assetId.Split('_', 2)[1]];
            return new(place.X, place.Y);
        }
    }
}
