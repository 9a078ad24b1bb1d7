namespace Velto;

/// <summary>Every number that the battle's camera frames with. Tables go by the own character's <see cref="InternalSkeletonType"/>.</summary>
public class InGameCameraInfo
{
    public enum InternalSkeletonType
    {
        HUMAN,
        IRVANTHE,
        ZOO,
        GIANT,
    }

    const float SMALL_OFFSET_Y = 0.36f,
        OTHER_OFFSET_Y = 0.19f,
        FALLBACK_DISTANCE = 0.36f,
        FALLBACK_LOOK_AT_Y = -1.5f;

    /// <summary>Degrees from the bottom of the picture to its top.</summary>
    public float fieldOfView = 60;

    /// <summary>The same while it stands behind the player: a longer lens brings his enemy near.</summary>
    public float fightFieldOfView = 60;
    public float _normalLookAtSpeed = 0.86f;
    public float _targetChangeLookAtSpeed = 0.2f;
    public float[] _smallPlayerOffsetYs = [0.36f, 0.05f, 0.19f, 0.19f];
    public float[] _middlePlayerOffsetYs = [0.19f, 0.07f, 0.17f, 0.17f];
    public float[] _largePlayerOffsetYs = [0, -0.13f, -0.39f, -0.39f];
    public float[] _exlargePlayerOffsetYs = [-0.91f, -0.6f, -0.67f, -0.67f];
    public float[] _smallCameraDistances = [4.51f, 2.87f, 4.64f, 4.64f];
    public float[] _middleCameraDistances = [4.39f, 3.02f, 5.9f, 5.9f];
    public float[] _largeCameraDistances = [5.7f, 4.14f, 6.26f, 6.26f];
    public float[] _exlargeCameraDistances = [5.46f, 4.27f, 7.9f, 7.9f];
    public float autoOffset = 3.72f;
    public float farDistance;
    public WaveCameraInfo[] _waveStartCameraInfo = [new()];
    public Vector3 questResultLookAtTargetPos;
    public Vector3 questResultCameraPos;
    public float questResultRotateZ;
    public float[] _smallLookAtYs = [-1.5f, -1.19f, -2.19f, -2.19f];
    public float[] _middleLookAtYs = [-2.19f, -1.41f, -1.55f, -1.55f];
    public float[] _largeLookAtYs = [-1.06f, -0.1f, -1.1f, -1.1f];
    public float[] _exlargeLookAtYs = [0.7f, 1.9f, -0.39f, -0.39f];
    public float cameraMoveSlowSpeed = 0.24f;
    public float cameraMoveNormalSpeed = 0.4f;
    public float cameraMoveFastSpeed = 0.6f;
    public float cameraMoveVeryFastSpeed = 0.8f;
    public float cameraMoveInstantSpeed = 1;
    public ShakeInfo _noShakeInfo = new() { duration = 0 };
    public ShakeInfo _shakeLv1Info = Shake(seconds: 0.16f, metres: 0.025f, degrees: 0.15f);
    public ShakeInfo _shakeLv2Info = Shake(seconds: 0.22f, metres: 0.05f, degrees: 0.3f);
    public ShakeInfo _shakeLv3Info = Shake(seconds: 0.3f, metres: 0.08f, degrees: 0.5f);
    public ShakeInfo _shakeLv4Info = Shake(seconds: 0.42f, metres: 0.13f, degrees: 0.8f);
    public ShakeInfo _shakeLv5Info = Shake(seconds: 0.7f, metres: 0.22f, degrees: 1.4f);
    public CameraActionInfo _chain1stInfo = new();
    public CameraActionInfo _chain2ndInfo = new();
    public CameraActionInfo _chain3rdInfo = new();
    public CameraActionInfo _chainFinalInfo = new();
    public CameraActionInfo _chargeInfo = new();
    public CameraActionInfo _damagedBossSpInfo = new();
    public LastAttackCameraData lastAttackedData = new();
    public WaveResultCameraInfo _stayPattern = new();
    public WaveResultCameraInfo _circlePattern = new();
    public WaveResultCameraInfo _sideBySidePattern = new();
    public WaveResultCameraInfo _singlePattern = new();
    public WaveResultCameraInfo _double1Pattern = new();
    public WaveResultCameraInfo _double2Pattern = new();

    public WaveCameraInfo ResolveWaveInfo(int waveCount) => _waveStartCameraInfo.GetSafeValue(waveCount - 1, _waveStartCameraInfo[0]);

    public float ResolvePlayerOffsetY(EnemySize enemySize, string? skeletonType) =>
        enemySize switch
        {
            EnemySize.SMALL => Column(_smallPlayerOffsetYs, skeletonType, SMALL_OFFSET_Y),
            EnemySize.MIDDLE => Column(_middlePlayerOffsetYs, skeletonType, OTHER_OFFSET_Y),
            EnemySize.LARGE => Column(_largePlayerOffsetYs, skeletonType, OTHER_OFFSET_Y),
            EnemySize.EXLARGE => Column(_exlargePlayerOffsetYs, skeletonType, OTHER_OFFSET_Y),
            _ => 0,
        };

    public float ResolveCameraDistance(EnemySize enemySize, string? selfSkeletonType, bool isDistance)
    {
        var table = enemySize switch
        {
            EnemySize.SMALL => _smallCameraDistances,
            EnemySize.MIDDLE => _middleCameraDistances,
            EnemySize.LARGE => _largeCameraDistances,
            EnemySize.EXLARGE => _exlargeCameraDistances,
            _ => null,
        };
        return table is null ? 0 : Column(table, selfSkeletonType, FALLBACK_DISTANCE) + (isDistance ? farDistance : 0);
    }

    public float ResolveLookAtY(EnemySize enemySize, string? selfSkeletonType)
    {
        var table = enemySize switch
        {
            EnemySize.SMALL => _smallLookAtYs,
            EnemySize.MIDDLE => _middleLookAtYs,
            EnemySize.LARGE => _largeLookAtYs,
            EnemySize.EXLARGE => _exlargeLookAtYs,
            _ => null,
        };
        if (table is not null)
            return Column(table, selfSkeletonType, FALLBACK_LOOK_AT_Y);
        Log.Error("Invalid skeletonType : " + selfSkeletonType);
        return 0;
    }

    public float ResolveCameraMoveSpeed(CameraChaseSpeedType type) =>
        type switch
        {
            CameraChaseSpeedType.SLOW => cameraMoveSlowSpeed,
            CameraChaseSpeedType.FAST => cameraMoveFastSpeed,
            CameraChaseSpeedType.VERY_FAST => cameraMoveVeryFastSpeed,
            CameraChaseSpeedType.INSTANT => cameraMoveInstantSpeed,
            _ => cameraMoveNormalSpeed,
        };

    public virtual ShakeInfo ResolveShakeInfo(CameraShakeState state) =>
        state switch
        {
            CameraShakeState.DEFENSE or CameraShakeState.CHAIN_THREE or CameraShakeState.MY_USER_CHARGE => _shakeLv1Info,
            CameraShakeState.CHAIN_FINAL or CameraShakeState.MY_USER_CRITICAL or CameraShakeState.MY_USER_DAMAGED => _shakeLv2Info,
            CameraShakeState.ENEMY_CRITICAL or CameraShakeState.DEAD_ENEMY or CameraShakeState.SKILL_FLASH => _shakeLv3Info,
            CameraShakeState.DEAD_MY_USER or CameraShakeState.ENEMY_CHARGE or CameraShakeState.BREAK => _shakeLv4Info,
            CameraShakeState.ENEMY_SPECIAL => _shakeLv5Info,
            _ => _noShakeInfo,
        };

    public CameraActionInfo ResolveCameraActionInfo(CameraAction actionType) =>
        actionType switch
        {
            CameraAction.CHAIN_SKILL_2ND => _chain2ndInfo,
            CameraAction.CHAIN_SKILL_3RD => _chain3rdInfo,
            CameraAction.CHAIN_SKILL_FINAL => _chainFinalInfo,
            CameraAction.CHARGE_SKILL => _chargeInfo,
            CameraAction.DAMAGED_BOSS_SP => _damagedBossSpInfo,
            _ => _chain1stInfo,
        };

    public float ResolveLookAtSpeed(CameraState state) =>
        state == CameraState.CHANGE_TARGET ? _targetChangeLookAtSpeed : _normalLookAtSpeed;

    public WaveResultCameraInfo ResolveWaveResultInfo(WaveResultPattern pattern) =>
        pattern switch
        {
            WaveResultPattern.STAY => _stayPattern,
            WaveResultPattern.CIRCLE => _circlePattern,
            WaveResultPattern.SIDE_BY_SIDE => _sideBySidePattern,
            WaveResultPattern.DOUBLE_1 => _double1Pattern,
            WaveResultPattern.DOUBLE_2 => _double2Pattern,
            _ => _singlePattern,
        };

    static float Column(float[] table, string? skeletonType, float fallback) =>
        table.GetSafeValue((int)EnumUtils.Parse(skeletonType, ignoreCase: true, InternalSkeletonType.HUMAN), fallback);

    static ShakeInfo Shake(float seconds, float metres, float degrees) =>
        new()
        {
            duration = seconds,
            posStrength = metres,
            posVibrato = 36,
            rotStrength = degrees,
            rotVibrato = 30,
        };
}
