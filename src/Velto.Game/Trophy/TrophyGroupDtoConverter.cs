/*
 * Turns a server record of a mission group into a TrophyGroupData. The featured missions are
 * worked out first, because two of its lists are drawn from them.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Makes a group of trophies of the server's record.</summary>
public class TrophyGroupDtoConverter
{
    public TrophyGroupData ConvertTrophyGroupMasterResponse(MissionGroupMasterResponseData row)
    {
        var type = Utility.TrophyGroupTypeStringToEnum(row.type);
        // Only challenges praise some of their missions; their places count from 1.
        var featured =
            type != TrophyGroupType.CHALLENGE
                ? []
                : (row.missions ?? [])
                    .Select((mission, index) => (mission, Place: index + 1))
                    .Where(each => each.mission.is_featured)
                    .ToList();
        // FeaturedIndexes and FeaturedMissions run in step: with missions a, b, c, of which b and
        // c are featured, they are [2, 3] and [b, c]. Trophies comes from the flattened ids, not
        // from the missions used for featuring.
        return new()
        {
            TrophyGroupId = row.mission_group_id,
            Type = type,
            Order = row.order,
            EventScheduleId = row.event_schedule_id,
            AssetId = row.asset_id,
            Trophies = [.. row.flattened_mission_ids ?? []],
            FeaturedIndexes = [.. featured.Select(each => each.Place)],
            FeaturedMissions = [.. featured.Select(each => each.mission.id)],
            Term = row.term is null ? null : Term(row.term.start, row.term.end),
        };
    }
}
