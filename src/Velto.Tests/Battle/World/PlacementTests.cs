/*
 * Checks where fighters are placed and that the arenas leave room for them. Enemies and players
 * are compared with worked positions, the poses after a wave or quest are searched for figures
 * that stand too close, and the corners of each arena are measured against the space that fighters
 * and camera use.
 */
using System.Numerics;
using Velto.Content;

namespace Velto.Tests;

public class PlacementTests : EngineTest
{
    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}");

    /// <summary>
    /// The middle is the origin. A size moves an enemy even when it stands alone, and an index
    /// beyond the total, such as 5 of 3, gives the origin itself.
    /// </summary>
    [Theory]
    [InlineData(0, 1, EnemySize.EXLARGE, 0, -1)]
    [InlineData(0, 2, EnemySize.SMALL, -3.247f, -1.623f)]
    [InlineData(0, 3, EnemySize.MIDDLE, 0, -3.3f)]
    [InlineData(5, 3, EnemySize.SMALL, 0, 0)]
    [InlineData(1, 6, EnemySize.SMALL, 6.573f, 5.515f)]
    public void EnemiesStandAroundTheMiddle(int index, int total, EnemySize size, float x, float z) =>
        Near(new(x, 0, z), new UserPlaceInfo().ResolveEnemyPosition(index, total, radius: 1, size));

    /// <summary>
    /// A greater size or radius puts players farther from the target, and the places fan out to
    /// both sides of the middle.
    /// </summary>
    [Theory]
    [InlineData(0, EnemySize.EXLARGE, 1, 0.6f, -8)]
    [InlineData(2, EnemySize.EXLARGE, 1, -1.8f, -8)]
    [InlineData(3, EnemySize.MIDDLE, 2, 1.8f, -14.6f)]
    public void PlayersStandBeyondTheirTarget(int place, EnemySize size, float radius, float x, float z) =>
        Near(new(x, 0, z), new UserPlaceInfo().ResolvePlayerPosition(place, new(0, 0, -1), size, radius));

    [Fact]
    public void EveryPoseHasAPlaceForEachOfAFullPartyAndNoTwoShareOne()
    {
        var places = BattleFormation.Places();
        var party = Enumerable.Range(0, VeltoConfig.QUEST_PLAYER_COUNT).ToArray();
        // STAY is left out of the wave poses, and the pose at the end of the quest is checked
        // along with the rest.
        var poses = Enum.GetValues<WaveResultPattern>()
            .Except([WaveResultPattern.STAY])
            .Select(pattern => party.Select(i => places.ResolvePlayerWaveResultPosition(pattern, i)!.Pos))
            .Append(party.Select(i => places.ResolvePlayerQuestResultPosition(i)!.Pos));
        // Each place finds itself at distance 0, so exactly one hit means that no other lies
        // within 0.8.
        Assert.All(poses, static pose => Assert.All(pose, one => Assert.Single(pose, other => Vector3.Distance(one, other) < 0.8f)));
    }

    public static TheoryData<string> ArenaIds => [.. Arenas.Ids];

    [Theory, MemberData(nameof(ArenaIds))]
    public void NothingInAnArenaStandsWhereFightersOrTheCameraGo(string id)
    {
        const float Knee = 0.55f,
            Overhead = 6,
            Reach = 25,
            Lane = 6;
        var arena = Arenas.Make(id);
        // Corners below the knee can be stepped over and those overhead are out of the picture, so
        // neither kind counts.
        var standing = arena.Corners.Where(static corner => corner.Y is > Knee and < Overhead).ToArray();
        Assert.DoesNotContain(standing, static corner => new Vector2(corner.X, corner.Z).Length() < Reach);
        // Most of this lane lies within the circle above already; what it adds is the strip 12
        // wide from 25 to 40 behind the middle.
        Assert.DoesNotContain(standing, static corner => MathF.Abs(corner.X) < Lane && corner.Z is < 0 and > -40);
        // The lower bound catches an arena that came out nearly empty, the upper one an arena that
        // is too heavy to draw.
        Assert.InRange(arena.Triangles, 5000, 65000);
    }
}
