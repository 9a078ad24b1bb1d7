using static Velto.CameraShakeState;

namespace Velto;

/// <summary>Lets a blow be felt: its target flinches, the camera shakes and the screen flashes.</summary>
public class InGamePerformManager : Singleton<InGamePerformManager>
{
    static InGameWorldFacade World => InGameView.World;

    /// <summary>Null outside a battle.</summary>
    public static new InGamePerformManager Instance
    {
        get
        {
            var manager = Singleton<InGamePerformManager>.Instance;
            if (manager is null)
                Log.Error("InGamePerformManager is not exist in Hierarchy.");
            return manager!;
        }
    }

    /// <param name="gear">Of a chain skill; -1 for others.</param>
    public void Damaged(ISkillResult result, string targetId, string executorId, int gear)
    {
        var target = World.GetInGameCharacter(targetId).Live;
        var executor = World.GetInGameCharacter(executorId).Live;
        var isBossSpecial = result.SkillType == SkillType.SPECIAL && executor?.CreateInfo.IsEnemyBoss() == true;
        target?.ExecuteDamaged(result, isBossSpecial);
        var shake = ResolveCameraShakeResult(result, SkillResultUtility.ResolveSkillUserTarget(target, executor), gear);
        World.TryShake(shake);
        InGameView.UI.Damaged(shake);
    }

    public CameraShakeState ResolveCameraShakeResult(ISkillResult result, SkillUserData sides, int gear) =>
        (sides.executor, sides.target) switch
        {
            (SkillUserType.MY_USER, SkillUserType.ENEMY) => OfMyBlow(result, gear),
            (SkillUserType.ENEMY, SkillUserType.MY_USER) => OfBlowOnMe(result),
            _ => NONE,
        };

    static CameraShakeState OfMyBlow(ISkillResult result, int gear) =>
        result.IsCritical ? MY_USER_CRITICAL
        : gear == 2 ? CHAIN_THREE
        : gear == 3 ? CHAIN_FINAL
        : result.SkillType == SkillType.CHARGE ? MY_USER_CHARGE
        : NONE;

    static CameraShakeState OfBlowOnMe(ISkillResult result) =>
        result switch
        {
            { IsDefense: true } => DEFENSE,
            { IsCritical: true } => ENEMY_CRITICAL,
            { SkillType: SkillType.CHARGE } => ENEMY_CHARGE,
            { SkillType: SkillType.SPECIAL } => ENEMY_SPECIAL,
            _ => MY_USER_DAMAGED,
        };
}
