/*
 * Keeps the mission groups by id and tells whether a group has a reward to claim. The groups are
 * built from the master data and dropped when it changes; the check reads the player's progress
 * from UserTrophyDataManager at each call, so no progress is cached here.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Groups of trophies, and whether one of them has a reward waiting.</summary>
public class TrophyGroupDataManager : AbsCachedDictionaryDataManager<string, ITrophyGroupData>
{
    public TrophyGroupDtoConverter Converter { get; } = new();

    public bool CheckHasOpenableTrophy(ITrophyGroupData? group) =>
        group is not null
        && Utility.CheckTerm(group.Term)
        && (group.Trophies?.Any(id => Works.UserTrophyDataManager.GetData(id) is { } trophy && HasOpenablePhase(trophy)) ?? false);

    /// <summary>
    /// Looks at every phase, whereas a cell in the lists goes by the current phase alone.
    /// </summary>
    public bool HasOpenablePhase(IUserTrophyData trophy) => !trophy.IsComplete && (trophy.Phases?.Any(phase => phase.IsOpenable) ?? false);

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnMissionGroupMasterChanged += ClearCachedData;

    protected override Dictionary<string, ITrophyGroupData> LoadData()
    {
        var groups = new Dictionary<string, ITrophyGroupData>();
        // Rows without an id are left out; of two rows with the same id the later one stays.
        foreach (var row in Master.mission_group?.data ?? [])
            if (!string.IsNullOrEmpty(row.mission_group_id))
                groups[row.mission_group_id] = Converter.ConvertTrophyGroupMasterResponse(row);
        return groups;
    }
}
