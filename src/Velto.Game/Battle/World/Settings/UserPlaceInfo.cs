namespace Velto;

/// <summary>The formation of a battle: enemies around the origin, each player beyond his target as seen from there.</summary>
public class UserPlaceInfo
{
    const float FALLBACK_DISTANCE_RATIO = 5;
    const int SMALLEST_RING = 4;
    static readonly Vector3 LoneEnemyPosition = new(0, 0, -1);
    static readonly float[] OffsetRatios = [0.5f, -0.5f, -1.5f, 1.5f];

    public float _offsetRadius = 0.65f;
    public List<float> _enemyPositionRatioList = [2.2f, 2, 1.2f, 1.2f];
    public float _enemyPositionRatioDefaultValue = 1.2f;
    public List<float> _distanceFromEnemyRatioList = [5, 6.3f, 4.1f, 3.2f];
    public Vector3[] _enemy2Positions = [new(-2, 0, -1), new(3, 0, 1)];
    public Vector3[] _enemy3Positions = [new(0, 0, -2), new(1.732f, 0, 1), new(-1.732f, 0, 1)];
    public float _more4EnemyRadio = 1.5f;
    public float[] _playerEachDistanceNear = [1.2f, 1.2f, 1.2f, 1.2f];
    public float[] _offsetRatioNear = [1, 1, 1, 1];
    public float minFromEnemyDistance = 6;
    public float over4centerAngleOffset = 40;
    public Vector3 _resultBasePosition;
    public TransformData[] _resultPlayerPosition = [];
    public TransformData[] _waveResultCircles = [];
    public TransformData[] _waveResultSideBySides = [];
    public TransformData[] _waveResultSingles = [];
    public TransformData[] _waveResultDouble1 = [];
    public TransformData[] _waveResultDouble2 = [];

    /// <summary>Of the last player who was placed.</summary>
    public float FromEnemyDistance { get; set; }

    public Vector3 ResolvePlayerPosition(int playerIndex, Vector3 targetEnemyPos, EnemySize size, float targetEnemyRadius)
    {
        FromEnemyDistance = MathF.Max(minFromEnemyDistance, DistanceRatioFromEnemy(size) * targetEnemyRadius);
        var outwards = (targetEnemyPos with { Y = 0 }).Direction;
        var away = FromEnemyDistance + _offsetRatioNear.GetSafeValue(playerIndex, 0);
        var aside = GetOffsetRatio(playerIndex) * _playerEachDistanceNear.GetSafeValue(playerIndex, 0);
        return targetEnemyPos + outwards * away + outwards.Side * aside;
    }

    public Vector3 ResolveEnemyPosition(int index, int total, float radius, EnemySize size)
    {
        var ratio = _enemyPositionRatioList.GetSafeValue((int)size, _enemyPositionRatioDefaultValue);
        var reach = _offsetRadius + radius;
        switch (total)
        {
            case <= 0:
                Log.Error("invalid total : " + total);
                return Vector3.Zero;
            case 1:
                return LoneEnemyPosition;
            case 2:
                return _enemy2Positions.GetSafeValue(index, Vector3.Zero).Direction * reach * ratio;
            case 3:
                return _enemy3Positions.GetSafeValue(index, Vector3.Zero).Direction * reach * ratio;
            default:
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians((index - 1) * 360f / total + over4centerAngleOffset));
                return new Vector3(cos, 0, sin) * reach * (ratio + (total - SMALLEST_RING) * _more4EnemyRadio);
        }
    }

    public float DistanceRatioFromEnemy(EnemySize size) => _distanceFromEnemyRatioList.GetSafeValue((int)size, FALLBACK_DISTANCE_RATIO);

    public float GetOffsetRatio(int playerIndex)
    {
        if (playerIndex >= 0 && playerIndex < OffsetRatios.Length)
            return OffsetRatios[playerIndex];
        Log.Error("Invalid PlayerIndex : " + playerIndex);
        return 0;
    }

    public TransformData? ResolvePlayerQuestResultPosition(int playerIndex)
    {
        var place = _resultPlayerPosition.GetSafeValue(playerIndex);
        place?.SetOffset(_resultBasePosition);
        return place;
    }

    public TransformData? ResolvePlayerWaveResultPosition(WaveResultPattern pattern, int playerIndex)
    {
        var places = pattern switch
        {
            WaveResultPattern.SINGLE => _waveResultSingles,
            WaveResultPattern.CIRCLE => _waveResultCircles,
            WaveResultPattern.SIDE_BY_SIDE => _waveResultSideBySides,
            WaveResultPattern.DOUBLE_1 => _waveResultDouble1,
            WaveResultPattern.DOUBLE_2 => _waveResultDouble2,
            _ => null,
        };
        return places.GetSafeValue(playerIndex);
    }
}
