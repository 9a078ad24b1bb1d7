namespace Velto;

/// <summary>How our battles are filmed: the values of the camera's settings, in metres and degrees.</summary>
/// <remarks>The paths after a wave and the win shot go with the poses of <see cref="BattleFormation"/>.</remarks>
public static class BattleShots
{
    // csharpier-ignore
    public static InGameCameraInfo Create() => new()
    {
        // The own feet stand at y 1168 of the canvas, just above the buttons. Small enemies are seen from above, so that
        // the own figure and its panel don't hide them; the larger they are, the lower the camera, until it looks up at them.
        fieldOfView = 54,
        fightFieldOfView = 46,
        farDistance = 3,
        _smallPlayerOffsetYs = [0.40f, 0.71f, 0.39f, 0.42f],
        _smallCameraDistances = [5.85f, 5.27f, 7.20f, 7.30f],
        _smallLookAtYs = [-1.98f, -1.67f, -2.39f, -2.35f],
        _middlePlayerOffsetYs = [0.34f, 0.64f, 0.31f, 0.35f],
        _middleCameraDistances = [6.09f, 5.49f, 7.51f, 7.60f],
        _middleLookAtYs = [-1.81f, -1.48f, -2.18f, -2.14f],
        _largePlayerOffsetYs = [-0.42f, -0.01f, -0.67f, -0.63f],
        _largeCameraDistances = [6.98f, 6.04f, 8.80f, 8.86f],
        _largeLookAtYs = [-0.28f, -0.13f, -0.32f, -0.31f],
        _exlargePlayerOffsetYs = [-0.63f, -0.19f, -0.92f, -0.88f],
        _exlargeCameraDistances = [7.24f, 6.12f, 9.12f, 9.18f],
        _exlargeLookAtYs = [0.23f, 0.30f, 0.22f, 0.23f],
        autoOffset = 0.3f,
        _waveStartCameraInfo = [new() { startPos = new(0, 2.5f, -38), goalPos = new(0, 3.5f, -15) }],

        // Far beyond the party: the one step that the look takes towards it then ends in the same direction from anywhere.
        questResultLookAtTargetPos = new(0, 0.5f, 90),
        questResultCameraPos = new(0, 1.0f, -9.9f),
        questResultRotateZ = -3,

        _chain1stInfo = Push(new(0, 0, 0.3f), new(0, 0, 0)),
        _chain2ndInfo = Push(new(0.05f, 0, 0.55f), new(0, -0.3f, 0.6f)),
        _chain3rdInfo = Push(new(-0.08f, 0, 0.8f), new(0, 0.4f, -1)),
        _chainFinalInfo = Push(new(0, -0.1f, 1.4f), new(-0.6f, 0, 2.2f)),
        _chargeInfo = new() { isInitCharaPosition = true, pos = new(-0.6f, 2.2f, -5.6f), rotate = new(13.5f, -3.5f, -2.5f), duration = 0.75f, endDuration = 0.4f, endEease = Ease.InOutSine },
        _damagedBossSpInfo = new() { pos = new(0, 0.3f, -1.6f), rotate = new(-2, 0, 4), duration = 0.25f, ease = Ease.OutQuart, endDelay = 0.6f, endDuration = 0.6f },
        // Nearer to a boss than the party stands, or their weapons would swing through the picture.
        lastAttackedData = new() { distance = 6.8f, minDistance = 10, crossDistance = 4.6f, cameraY = 0.8f, sklWaistOffset = new(0, 0.2f, 0), heightShare = 0.42f, usualHeight = 6.5f, widening = 7.5f, duration = 2, relativePos = new(0, 0.7f, 0), ease = Ease.OutSine },

        _stayPattern = Around(from: new(3.6f, 2.2f, -2.4f), over: new(3.4f, 1.5f, 2), to: new(1.3f, 1.2f, 3.9f)),
        _singlePattern = Around(from: new(-2.2f, 0.6f, 2), over: new(-1.4f, 0.8f, 2.7f), to: new(0.5f, 1.1f, 3)),
        _circlePattern = new()
        {
            startPos = new(-1.2f, 5.5f, -11.5f), startAngle = new(38, 12, 0),
            animations = [Step(new(0.4f, 1.9f, -11.6f), new(12, -4, 0), 2.6f)],
        },
        _sideBySidePattern = new()
        {
            startPos = new(-3.6f, 0.9f, -9.6f), startAngle = new(0, 42, 0),
            animations = [Step(new(-1.6f, 1.3f, -12.4f), new(3, 14, 0), 2.6f)],
        },
        _double1Pattern = Pair(from: new(2.2f, 0.7f, -9.4f), to: new(0.6f, 1.1f, -10.4f), yawFrom: -30, yawTo: -7),
        _double2Pattern = Pair(from: new(-2.2f, 1.7f, -9.4f), to: new(-0.6f, 1.1f, -10.4f), yawFrom: 30, yawTo: 7),
    };

    static CameraActionInfo Push(Vector3 pos, Vector3 rotate) =>
        new()
        {
            pos = pos,
            rotate = rotate,
            duration = 0.16f,
            endDelay = 0.3f,
            endDuration = 0.4f,
        };

    static WaveResultCameraInfo Around(Vector3 from, Vector3 over, Vector3 to) =>
        new()
        {
            isChase = true,
            isAroundUser = true,
            chaseData = new() { chaseTarget = ChaseTarget.USER, offset = new(0, 0.95f, 0) },
            startPos = from,
            animations = [Step(over, default, 0.45f, Ease.Linear), Step(to, default, 2.6f)],
        };

    static WaveResultCameraInfo Pair(Vector3 from, Vector3 to, float yawFrom, float yawTo) =>
        new()
        {
            startPos = from,
            startAngle = new(2, yawFrom, 0),
            animations = [Step(to, new(2, yawTo, 0), 2.6f)],
        };

    static TransformAnimation Step(Vector3 position, Vector3 angles, float seconds, Ease ease = Ease.OutSine) =>
        new()
        {
            position = position,
            angles = angles,
            duration = seconds,
            ease = ease,
        };
}
