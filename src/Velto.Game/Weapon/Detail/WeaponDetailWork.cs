using static Velto.GameState;

namespace Velto;

/// <summary>One weapon from near: locking it, and whether it can grow.</summary>
public class WeaponDetailWork : BaseWork
{
    public UserWeaponData? TargetWeapon { get; private set; }

    public void Init(string userWeaponId)
    {
        TargetWeapon = Works.UserWeaponDataManager.GetData(userWeaponId);
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public void Lock(bool isLock, Action<IUserWeaponData?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (TargetWeapon is not { } target)
        {
            Refuse("target weapon is null", onFail);
            return;
        }
        Calls.WeaponUserApiConnection.ExecuteUpdateLocked(
            target.UserWeaponId,
            isLock,
            weapon =>
            {
                ExecuteAfterTask(weapon);
                onSuccess.SafeInvoke(weapon);
            },
            Begin(onFail),
            onMissionComplete
        );
    }

    /// <param name="result">The weapon as the server has it now.</param>
    public void ExecuteAfterTask(IUserWeaponData? result) =>
        Finish(() =>
        {
            if (result is not null)
                TargetWeapon?.IsLock = result.IsLock;
        });

    /// <summary>The list of those that can be enhanced asks this too.</summary>
    public bool CanEnhance(IUserWeaponData data) => data.Level < data.MaxLevel || IsEnableSkillUp(data);

    /// <summary>Whether one of its skills can still rise. An idea can too: no weapon teaches it, but notes do.</summary>
    public bool IsEnableSkillUp(IUserWeaponData data) => WeaponEnhanceWork.SkillsOf(data).Any(static skill => skill.Level < skill.MaxLevel);

    /// <summary>As the list of those whose limits can be broken has it: no copy that is finished is used up for another.</summary>
    public bool CanLimitBreak(IUserWeaponData data) =>
        Works
            .WeaponLimitBreakWork.GetEnableLimitBreakWeaponList([.. Works.UserWeaponDataManager.GetAllDataList()])
            .Exists(weapon => weapon.UserWeaponId == data.UserWeaponId);
}
