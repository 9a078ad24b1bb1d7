/*
 * Keeps all missions by id, each joined with the player's progress. The cache is dropped when
 * either the master data or the player's missions change, as each entry is made of both.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Every mission with what the player has done of it.</summary>
public class UserTrophyDataManager : AbsCachedDictionaryDataManager<string, IUserTrophyData>
{
    public UserTrophyDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnMissionMasterChanged += ClearCachedData;
        user.OnUserGetMissionResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserTrophyData> LoadData()
    {
        // A lookup takes repeated ids and gives an empty group for a missing one. So the last of
        // several rows counts, and a mission without a row is converted with null.
        var progress = (User.userGetMission?.list ?? []).ToLookup(row => row.mission_id);
        var trophies = new Dictionary<string, IUserTrophyData>();
        foreach (var row in Master.mission?.data ?? [])
            trophies[row.mission_id] = Converter.ConvertTrophyMasterResponse(row, progress[row.mission_id].LastOrDefault());
        return trophies;
    }
}
