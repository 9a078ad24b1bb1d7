using static Velto.GameState;

namespace Velto;

/// <summary>The player's step in each step gacha.</summary>
public class UserStepGachaSetGroupDataManager : AbsCachedDictionaryDataManager<string, IUserStepGachaSetGroupData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnUserGetStepGachaSetGroupResponseDtoChanged += ClearCachedData;
        master.OnGachaMasterChanged += ClearCachedData;
        master.OnGachaSetMasterChanged += ClearCachedData;
        master.OnStepGachaSetGroupMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserStepGachaSetGroupData> LoadData()
    {
        var steps = new Dictionary<string, IUserStepGachaSetGroupData>();
        foreach (var row in User.userGetStepGachaSetGroup?.list ?? [])
            steps.SafeAdd(
                row.step_gacha_set_group_id,
                new UserStepGachaSetGroupData { CurrentStep = row.current_step, TotalStep = row.total_step }
            );
        return steps;
    }
}
