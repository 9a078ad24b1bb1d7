namespace Velto;

/// <summary>The framings and flights of a labyrinth's camera, in metres. They go with <see cref="LabyrinthCharacterPlaceInfo"/>.</summary>
public class InGameLabyrinthCameraInfo : InGameCameraInfo
{
    const float START_SECONDS = 2.8f;

    // csharpier-ignore-start
    static readonly LabyrinthCameraTargetPositions
        Normal = new(new(2.7f, 4.5f, -21.2f), new(-0.35f, -1.2f, -8)),
        Large = new(new(2.4f, 3.4f, -22), new(0.1f, -0.6f, -5)),
        NormalBoss = new(new(2.7f, 3.9f, -21.2f), new(-0.35f, -0.5f, -8)),
        LargeBoss = new(new(2.2f, 2.6f, -22), new(0.1f, 0, -5));

    public Vector3 waveBattlePositionTargetPosition = Normal.positionTargetPosition;
    public Vector3 waveBattleLookAtTargetPosition = Normal.lookAtTargetPosition;
    public LabyrinthCameraTargetPositions waveBattleNormalPositions = Normal;
    public LabyrinthCameraTargetPositions waveBattleLargePositions = Large;
    public LabyrinthCameraTargetPositions waveBattleNormalBossPositions = NormalBoss;
    public LabyrinthCameraTargetPositions waveBattleLargeBossPositions = LargeBoss;
    public LabyrinthCameraTweenInfo waveStartNormalEnemyInfo = Approach(from: new(-5, 1.2f, -13.5f), facing: new(-1.2f, 0.8f, -7.5f), Normal);
    public LabyrinthCameraTweenInfo waveStartLargeEnemyInfo = Approach(from: new(-6, 0.8f, -13), facing: new(0, 3.2f, -2.4f), Large);
    public LabyrinthCameraTweenInfo waveStartNormalBossInfo = Approach(from: new(-2.6f, 0.6f, -12), facing: new(-1.2f, 1.6f, -7.5f), NormalBoss);
    public LabyrinthCameraTweenInfo waveStartLargeBossInfo = Approach(from: new(-3.5f, 0.5f, -10.5f), facing: new(0, 4.6f, -2.4f), LargeBoss);
    // They run past it into the next room, and it looks after them.
    public LabyrinthCameraTweenInfo waveResultInfo = Farewell(new(5.6f, 1.5f, -6.5f), [new(4.8f, 1.7f, -6), new(4, 2.2f, -5)]);
    public LabyrinthCameraTweenInfo largeBossWaveResultInfo = Farewell(new(6.6f, 1.9f, -8), [new(5.6f, 2.1f, -7), new(4.6f, 2.6f, -6)]);
    public LabyrinthCameraTweenInfo questResultInfo = Flight(new(3.2f, 0.6f, -6), [new(1.8f, 0.9f, -5), new(0.6f, 1.1f, -4.3f)], new(0.9f, 1.1f, -9.2f), [new(0.6f, 0.9f, -9.2f)], 3.2f);
    public CameraTracInfo chargeSkillTracInfo = new() { distanceRate = 0.3f, duration = 0.2f, stopTime = 0.45f, resetDuration = 0.35f, ease = Ease.OutCubic };
    // csharpier-ignore-end

    public InGameLabyrinthCameraInfo() => _waveStartCameraInfo = [new() { startPos = Normal.positionTargetPosition }];

    public LabyrinthCameraTargetPositions GetWaveBattleTargetPositions(EnemySize enemySize, bool isBossWave) =>
        (isBossWave, enemySize == EnemySize.LARGE) switch
        {
            (true, true) => waveBattleLargeBossPositions,
            (true, false) => waveBattleNormalBossPositions,
            (false, true) => waveBattleLargePositions,
            (false, false) => waveBattleNormalPositions,
        };

    public LabyrinthCameraTweenInfo GetWaveStartTweenInfo(EnemySize enemySize, bool isBossWave) =>
        (isBossWave, enemySize == EnemySize.LARGE) switch
        {
            (true, true) => waveStartLargeBossInfo,
            (true, false) => waveStartNormalBossInfo,
            (false, true) => waveStartLargeEnemyInfo,
            (false, false) => waveStartNormalEnemyInfo,
        };

    public LabyrinthCameraTweenInfo GetWaveResultInfo(bool isLargeBossWave) => isLargeBossWave ? largeBossWaveResultInfo : waveResultInfo;

    public override ShakeInfo ResolveShakeInfo(CameraShakeState state) =>
        state switch
        {
            CameraShakeState.MY_USER_CHARGE or CameraShakeState.MY_USER_CRITICAL => _shakeLv2Info,
            CameraShakeState.ENEMY_CRITICAL or CameraShakeState.DEAD_ENEMY or CameraShakeState.SKILL_FLASH => _shakeLv3Info,
            CameraShakeState.DEAD_MY_USER or CameraShakeState.ENEMY_CHARGE => _shakeLv4Info,
            CameraShakeState.BREAK or CameraShakeState.LABYRINTH_CHARGE_CONNECT => _shakeLv4Info,
            CameraShakeState.LABYRINTH_SPECIAL_SKILL => _shakeLv5Info,
            _ => _noShakeInfo,
        };

    // From close to the enemies round the party's left into the framing of the fight.
    static LabyrinthCameraTweenInfo Approach(Vector3 from, Vector3 facing, LabyrinthCameraTargetPositions fight) =>
        Flight(from, [new(-3.4f, 2.2f, -18), fight.positionTargetPosition], facing, [fight.lookAtTargetPosition], START_SECONDS);

    // Its look runs as they do: it would be ahead of them otherwise, and see nobody.
    static LabyrinthCameraTweenInfo Farewell(Vector3 from, Vector3[] way)
    {
        var party = new Vector3(0.9f, 0.9f, -12);
        var exit = Vector3.UnitZ * InGameLabyrinthCharacter.EXIT_WAY;
        var info = Flight(from, way, party, [party + exit], InGameLabyrinthCharacter.EXIT_SECONDS);
        info.lookatEase = InGameLabyrinthCharacter.EXIT_EASE;
        return info;
    }

    static LabyrinthCameraTweenInfo Flight(Vector3 from, Vector3[] way, Vector3 facing, Vector3[] looks, float seconds) =>
        new()
        {
            positionTargetStartPosition = from,
            positionTargetWayPoints = way,
            lookatTargetStartPosition = facing,
            lookatTargetWayPoints = looks,
            duration = seconds,
        };
}
