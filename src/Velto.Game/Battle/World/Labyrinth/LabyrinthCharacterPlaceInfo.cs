namespace Velto;

/// <summary>Where each character of a labyrinth's battle stands, by how many there are.</summary>
public class LabyrinthCharacterPlaceInfo
{
    // csharpier-ignore-start
    static readonly Vector3 One = new(0.6f, 0, -11.29f);
    static readonly Vector3[]
        Two = [new(-0.38f, 0, -12.59f), new(1.74f, 0, -11.67f)],
        Three = [new(-0.57f, 0, -13.26f), new(0.67f, 0, -11.45f), new(2.66f, 0, -11.28f)],
        Four = [new(-0.88f, 0, -13.08f), new(-0.06f, 0, -11.97f), new(1.11f, 0, -11.32f), new(2.64f, 0, -11.78f)],
        WaveResult = [new(1.8f, 0, -9.3f), new(1.34f, 0, -9.5f), new(-0.6f, 0, -8.76f), new(0.11f, 0, -10.19f)],
        // Each stands before whoever lifts a weapon beside him, so that none hides a face.
        QuestResult = [new(1.02f, 0, -9.1f), new(0.28f, 0, -9.4f), new(1.62f, 0, -8.7f), new(-0.5f, 0, -9.7f)];

    public Vector3 _player1Position = One, _player1PositionLargeEnemy = One;
    public Vector3[] _player2Position = Two, _player2PositionLargeEnemy = Two;
    public Vector3[] _player3Position = Three, _player3PositionLargeEnemy = Three;
    public Vector3[] _player4Position = Four, _player4PositionLargeEnemy = Four;
    public Vector3[] _playerQuestResultPositions = QuestResult;
    public Vector3[] _playerWaveResultPositions0 = WaveResult, _playerWaveResultPositions1 = WaveResult, _playerWaveResultPositions2 = WaveResult;
    public Vector3 _enemy1Position = new(-1.23f, 0, -7.48f);
    public Vector3 _largeEnemy1Position = new(0, 0, -2.36f);
    // From right to left, as they make room for each other.
    public Vector3[] _enemy2Position = [new(0.21f, 0, -6.82f), new(-2.75f, 0, -7.88f)];
    public Vector3[] _largeEnemy2Position = [new(2.2f, 0, -2.4f), new(-2.3f, 0, 0.4f)];
    public Vector3[] _enemy3Position = [new(0.95f, 0, -7.04f), new(-1.63f, 0, -7.07f), new(-2.8f, 0, -8.7f)];
    public Vector3[] _enemy4Position = [new(1.3f, 0, -6.2f), new(-0.5f, 0, -7.4f), new(-2.4f, 0, -6.3f), new(-2.9f, 0, -8.5f)];
    // csharpier-ignore-end
    public float _adjustEnemyPlaceOffset;

    public float AdjustEnemyPlaceOffset => _adjustEnemyPlaceOffset;

    public Vector3 ResolvePlayerCharaPosition(int charaIndex, int charaCount, bool isLargeEnemy) =>
        charaCount switch
        {
            1 => isLargeEnemy ? _player1PositionLargeEnemy : _player1Position,
            2 => (isLargeEnemy ? _player2PositionLargeEnemy : _player2Position).GetSafeValue(charaIndex),
            3 => (isLargeEnemy ? _player3PositionLargeEnemy : _player3Position).GetSafeValue(charaIndex),
            4 => (isLargeEnemy ? _player4PositionLargeEnemy : _player4Position).GetSafeValue(charaIndex),
            _ => Nowhere("Invalid Character Count , " + charaCount),
        };

    public Vector3 ResolveEnemyCharaPosition(int userIndex, int enemyCount, EnemySize enemySize) =>
        enemyCount switch
        {
            1 => enemySize == EnemySize.LARGE ? _largeEnemy1Position : _enemy1Position,
            2 => (enemySize == EnemySize.LARGE ? _largeEnemy2Position : _enemy2Position).GetSafeValue(userIndex),
            3 => _enemy3Position.GetSafeValue(userIndex),
            4 => _enemy4Position.GetSafeValue(userIndex),
            _ => Nowhere("Invalid EnemyCount , " + enemyCount),
        };

    public Vector3 ResolveQuestResultPlayerPosition(int charaIndex) => _playerQuestResultPositions.GetSafeValue(charaIndex);

    public Vector3 ResolveWaveResultPlayerPosition(int charaIndex, WaveResultPattern cameraPattern)
    {
        var places = cameraPattern switch
        {
            WaveResultPattern.DOUBLE_1 => _playerWaveResultPositions1,
            WaveResultPattern.DOUBLE_2 => _playerWaveResultPositions2,
            _ => _playerWaveResultPositions0,
        };
        return places.GetSafeValue(charaIndex);
    }

    static Vector3 Nowhere(string fault)
    {
        Log.Error(fault);
        return Vector3.Zero;
    }
}
