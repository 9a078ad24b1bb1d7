using static Velto.GameState;

namespace Velto;

/// <summary>Makes the times of a hunt of the server's record.</summary>
public class HuntOutGameDtoConverter
{
    public IHuntOutGameData? ConvertHuntScheduleMasterResponse(HuntScheduleMasterResponseData? row) =>
        row is null
            ? null
            : new HuntOutGameData
            {
                HuntScheduleId = row.hunt_schedule_id,
                DailyCountLimit = row.daily_count,
                Schedules =
                [
                    .. (row.schedules ?? []).Select(ConvertHuntScheduleSchedulesMasterResponseData).OfType<IHuntScheduleTermData>(),
                ],
            };

    public IHuntScheduleTermData? ConvertHuntScheduleSchedulesMasterResponseData(HuntScheduleSchedulesMasterResponseData? schedule) =>
        schedule is null
            ? null
            : new HuntScheduleTermData
            {
                HuntTerm = schedule.term is { } term ? GetTermData(term.start, term.end, isLocalized: true) : null,
                // Times of day in Japan, so they are not turned into local ones.
                HuntDayOfTimeList = schedule.day_of_times is { Length: > 0 } hours
                    ? [.. hours.Select(hour => GetTermData(hour.start, hour.end, isLocalized: false))]
                    : null,
            };

    public ITermData GetTermData(long start, long end, bool isLocalized) =>
        new TermData(DateUtils.ToDateTime(start, isLocalized), DateUtils.ToDateTime(end, isLocalized));
}
