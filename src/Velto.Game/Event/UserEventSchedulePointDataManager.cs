using static Velto.GameState;

namespace Velto;

/// <summary>The player's points in each event.</summary>
public class UserEventSchedulePointDataManager : AbsCachedDictionaryDataManager<string, IUserEventSchedulePointData>
{
    public int GetEventSchedulePoint(string? eventScheduleId) => GetData(eventScheduleId)?.Point ?? 0;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        user.OnUserGetEventSchedulePointResponseDtoChanged += ClearCachedData;

    protected override Dictionary<string, IUserEventSchedulePointData> LoadData() => GetUserEventSchedulePointMap();

    public Dictionary<string, IUserEventSchedulePointData> GetUserEventSchedulePointMap() =>
        ById<UserGetEventSchedulePointListResponseData, IUserEventSchedulePointData>(
            User.userGetEventSchedulePoint?.list,
            static row => new UserEventSchedulePointData { EventScheduleId = row.event_schedule_id, Point = row.point },
            static each => each.EventScheduleId
        );
}
