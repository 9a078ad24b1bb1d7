using static Velto.GameState;

namespace Velto;

/// <summary>When hunts take place, and how often a day.</summary>
public class HuntOutGameDataManager : AbsCachedDictionaryDataManager<string, IHuntOutGameData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnHuntScheduleMasterChanged += ClearCachedData;

    protected override Dictionary<string, IHuntOutGameData> LoadData() =>
        ById<HuntScheduleMasterResponseData, IHuntOutGameData>(
            Master.hunt_schedule?.data,
            static row => new HuntOutGameData
            {
                HuntScheduleId = row.hunt_schedule_id,
                DailyCountLimit = row.daily_count,
                Schedules =
                [
                    .. (row.schedules ?? []).Select(static schedule => new HuntScheduleTermData
                    {
                        HuntTerm = schedule.term is { } term ? Term(term.start, term.end) : null,
                        // Times of day in Japan, so they are not turned into local ones.
                        HuntDayOfTimeList = schedule.day_of_times is not { Length: > 0 } hours
                            ? null
                            :
                            [
                                .. hours.Select(static hour => new TermData(
                                    DateUtils.ToDateTime(hour.start, isLocalize: false),
                                    DateUtils.ToDateTime(hour.end, isLocalize: false)
                                )),
                            ],
                    }),
                ],
            },
            static hunt => hunt.HuntScheduleId
        );
}
