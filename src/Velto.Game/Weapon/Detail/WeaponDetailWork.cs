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
                onSuccess?.Invoke(weapon);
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

    public bool CanEnhance(IUserWeaponData data) => data.Level != data.MaxLevel || IsEnableSkillUp(data);

    /// <summary>Whether the player has a weapon that could raise a skill of this one.</summary>
    public bool IsEnableSkillUp(IUserWeaponData data)
    {
        var skills = (data.ChainSkillList ?? [])
            .Concat(data.ChargeSkillList ?? [])
            .Where(static skill => skill.Level < skill.MaxLevel)
            .Select(static skill => skill.SkillId)
            .ToHashSet();
        var passive = data.PassiveSkill is { } own && own.Level < own.MaxLevel ? own.SkillId : null;
        return (skills.Count > 0 || passive is not null)
            && Works
                .UserWeaponDataManager.GetAllDataList()
                .Exists(weapon =>
                    passive is not null && weapon.PassiveSkillAcquirement == passive
                    || (weapon.ActiveSkillAcquirements ?? []).Any(skills.Contains)
                );
    }

    public bool CanLimitBreak(IUserWeaponData data) =>
        data.LimitBreak != VeltoCommonSetting.weapon.MAX_LIMIT_BREAK
        && Works
            .UserWeaponDataManager.GetAllDataList()
            .Exists(weapon => weapon.WeaponId == data.WeaponId && weapon.UserWeaponId != data.UserWeaponId);
}
