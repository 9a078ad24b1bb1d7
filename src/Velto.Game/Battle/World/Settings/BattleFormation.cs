namespace Velto;

/// <summary>Where people stand in our battles: the values of the placement settings. They go with <see cref="BattleShots"/>.</summary>
public static class BattleFormation
{
    // Poses are struck before the middle of the arena, clear of what the enemies dropped, with the landmark behind.
    const float POSE_Z = -6;

    public static WorldCharaInfo WaveReady() =>
        new()
        {
            _waveReady = new() { intervalX = -1.1f, zPosList = [-27, -26.2f, -25.4f, -23.6f] },
        };

    // csharpier-ignore
    public static UserPlaceInfo Places() => new()
    {
        // Close enough to the target that the others stay clear of the panels at the edges.
        _enemyPositionRatioList = [1.9f, 1.5f, 1.2f, 1.2f],
        // The first faces the lane, so that the party runs in abreast; the second is not right behind it, where it would be hidden.
        _enemy2Positions = [new(0, 0, -2), new(1.732f, 0, 1)],
        // Nearer, the own head and its panel would cover a small enemy.
        minFromEnemyDistance = 8,
        _distanceFromEnemyRatioList = [5, 6.3f, 4.1f, 3.7f],
        // The outermost player stands further forward, or the upright picture would cut him off.
        _playerEachDistanceNear = [0.85f, 0.9f, 0.96f, 0.9f],
        _offsetRatioNear = [1, 0.9f, -0.3f, 0.7f],
        _resultBasePosition = new(0, 0, POSE_Z),
        _resultPlayerPosition = [At(0, 0, 172), At(-0.9f, 1.1f, 164), At(1.12f, 1.4f, 196), At(0.72f, 3.3f, 182)],
        _waveResultCircles = [Pose(-0.45f, 1.1f, 165), Pose(-1.1f, -0.2f, 110), Pose(0.65f, 1, 205), Pose(1.1f, -0.4f, 260)],
        _waveResultSideBySides = [Pose(-1.35f, 0, 190), Pose(-0.45f, 0, 190), Pose(0.45f, 0, 195), Pose(1.35f, 0, 200)],
        _waveResultSingles = [Pose(-4.5f, 0, 180), Pose(-1.5f, 0, 180), Pose(1.5f, 0, 180), Pose(4.5f, 0, 180)],
        _waveResultDouble1 = [Pose(-0.5f, 0, 160), Pose(0.5f, 0, 190), Pose(-1.9f, 3, 160), Pose(1, 3.2f, 190)],
        _waveResultDouble2 = [Pose(-1, 3.2f, 170), Pose(1.9f, 3, 200), Pose(-0.5f, 0, 170), Pose(0.5f, 0, 200)],
    };

    static TransformData Pose(float x, float z, float heading) => At(x, POSE_Z + z, heading);

    static TransformData At(float x, float z, float heading) => new() { _pos = new(x, 0, z), angle = new(0, heading, 0) };
}
