using static Velto.SkillUserType;

namespace Velto;

/// <summary>Spreads the numbers around their target, so that one doesn't cover the last, nor the target's face.</summary>
public class InGameNumberEffectTextInfo
{
    // One set for each game, as several may share a process.
    [ThreadStatic]
    static InGameNumberEffectTextInfo? _default;

    [ThreadStatic]
    static int myUserToEnemyCount,
        helperToEnemyCount,
        enemyToMyUserCount,
        enemyToHelperCount;

    public static InGameNumberEffectTextInfo Default => _default ??= new();

    public AngleData[]? myUserToEnemyDamageTextAngleList = Angles((180, 1), (0, 1), (148, 1.15f), (32, 1.15f)),
        helperToEnemyDamageTextAngleList = Angles((52, 1), (128, 1), (-6, 1.25f), (186, 1.25f), (72, 0.8f), (108, 0.8f)),
        enemyToMyUserDamageTextAngleList = Angles((190, 1), (-10, 1), (160, 1.1f), (20, 1.1f)),
        enemyToHelperDamageTextAngleList = Angles((180, 1), (0, 1));

    public NumberEffectTextInfo myUserToEnemyInfo = new() { distance = 200, addOffset = new(0, 10) },
        myUserToPlayerInfo = new(),
        helperToEnemyInfo = new() { distance = 290 },
        helperToPlayerInfo = new(),
        enemyToMyUserInfo = new() { distance = 150, addOffset = new(0, -30) },
        enemyToHelperInfo = new() { distance = 70 },
        enemyToEnemyInfo = new();

    public NumberEffectTextInfo? ResolveNumberEffectTextInfo(SkillEffectTargetData data)
    {
        var direction = data.state == DamageState.RECOVER ? default : DirectionOf(ResolveAngle(data));
        var executor = data.targetData.executor;
        var target = data.targetData.target;
        var info = (executor, target) switch
        {
            (ENEMY, MY_USER) => enemyToMyUserInfo,
            (ENEMY, HELPER) => enemyToHelperInfo,
            (ENEMY, ENEMY) => enemyToEnemyInfo,
            (HELPER, ENEMY) => helperToEnemyInfo,
            (HELPER, MY_USER or HELPER) => helperToPlayerInfo,
            (MY_USER, ENEMY) => myUserToEnemyInfo,
            (MY_USER, MY_USER or HELPER) => myUserToPlayerInfo,
            _ => null,
        };
        if (info is null)
            Log.Error($"Executor : {executor} / Target : {target}");
        info?.Setup(data, direction);
        return info;
    }

    AngleData ResolveAngle(SkillEffectTargetData data) =>
        (data.targetData.executor, data.targetData.target) switch
        {
            (MY_USER, ENEMY) => Next(myUserToEnemyDamageTextAngleList, ref myUserToEnemyCount),
            (HELPER, ENEMY) => Next(helperToEnemyDamageTextAngleList, ref helperToEnemyCount),
            (ENEMY or NONE, HELPER) => Next(enemyToHelperDamageTextAngleList, ref enemyToHelperCount),
            (ENEMY or NONE, MY_USER) => Next(enemyToMyUserDamageTextAngleList, ref enemyToMyUserCount),
            _ => new(),
        };

    static AngleData Next(AngleData[]? angles, ref int count)
    {
        if (angles is not [_, ..])
            return new();
        if (count >= angles.Length)
            count = 0;
        return angles[count++];
    }

    static Vector2 DirectionOf(AngleData data)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(data.angle));
        return new Vector2(cos, sin) * data.distanceRatio;
    }

    static AngleData[] Angles(params (float Angle, float Ratio)[] entries) =>
        Array.ConvertAll(entries, static entry => new AngleData { angle = entry.Angle, distanceRatio = entry.Ratio });
}
