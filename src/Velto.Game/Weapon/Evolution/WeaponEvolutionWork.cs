using static Velto.GameState;

namespace Velto;

/// <summary>Turns a weapon into its better form.</summary>
public class WeaponEvolutionWork : WeaponGrowthWork<IUserWeaponData>
{
    const int EVOLVED = 1;

    protected override VeltoMachineStorageKey FilterKey => VeltoMachineStorageKey.SORT_WEAPON_EVOLUTION;

    public UserWeaponData? TargetWeapon { get; private set; }
    public List<IUserItemData> MaterialItemList => GetMaterialItemList(TargetWeapon);

    /// <summary>The weapon as it would be.</summary>
    public AddParamWeaponData? ExpectedWeaponData { get; private set; }
    public int RequiredGold { get; private set; }

    protected override IEnumerable<IUserWeaponData> Candidates(List<IUserWeaponData> weapons) =>
        weapons.Where(static weapon => weapon.Evolution != EVOLVED);

    public void Init(string? targetUserWeaponId)
    {
        StartVisit();
        SetTargetWeapon(targetUserWeaponId);
    }

    public void SetTargetWeapon(string? targetUserWeaponId)
    {
        TargetWeapon = Owned(targetUserWeaponId);
        ExpectedWeaponData = GetExpectedWeaponData(TargetWeapon);
        RequiredGold = ExpectedWeaponData is null ? 0 : Works.UserWeaponDataManager.GetEvolveRequiredGold(TargetWeapon!.Rarity);
    }

    public List<IUserItemData> GetMaterialItemList(IUserWeaponData? weapon) =>
        Works.WeaponCommonWork.GetMaterialItems(weapon?.EvolutionUserConsumptionSetId);

    /// <summary>None for a weapon that has no better form.</summary>
    public AddParamWeaponData? GetExpectedWeaponData(IUserWeaponData? weapon)
    {
        if (weapon?.EvolutionName is not { } name)
            return null;
        var param = Works.WeaponDataManager.GetWeaponParameter(weapon.WeaponId, weapon.Level, EVOLVED, [.. weapon.SkillTreeIds ?? []]);
        return new()
        {
            Name = name,
            Param = param,
            TotalPower = Utility.GetTotalPower(param),
        };
    }

    public void Execute(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (TargetWeapon is null)
        {
            Refuse("target weapon is null", onFail);
            return;
        }
        Calls.WeaponUserApiConnection.ExecuteEvolve(TargetWeapon, () => ExecuteAfterTask(onSuccess), Begin(onFail), onMissionComplete);
    }

    public void ExecuteAfterTask(Action? onSuccess) =>
        Finish(
            () =>
            {
                AnimationData = new()
                {
                    baseWeapon = TargetWeapon!,
                    beforeWeaponData = TargetWeapon!,
                    afterWeaponData = GetBaseWeaponDataAfterAPI(),
                    materialItems = MaterialItemList,
                };
                SetTargetWeapon(null);
            },
            onSuccess
        );

    public UserWeaponData? GetBaseWeaponDataAfterAPI() => Reloaded(TargetWeapon);
}
