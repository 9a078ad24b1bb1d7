/*
 * Joins a mission's master record with the player's row into a UserTrophyData, phase by phase. The
 * master record decides which missions and phases exist; the player's row only adds how far they
 * are.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Joins a mission with what the player has done of it.</summary>
public class UserTrophyDtoConverter
{
    /// <summary>
    /// A null userResponse means a mission not yet begun: progress 0 and not complete. A record
    /// without phases gets null for Phases, and such a mission has no current phase and no cell.
    /// </summary>
    public UserTrophyData ConvertTrophyMasterResponse(MissionMasterResponseData response, UserGetMissionListResponseData? userResponse) =>
        new()
        {
            TrophyId = response.mission_id,
            Category = Utility.TrophyCategoryStringToEnum(response.category),
            Name = response.name,
            IsUseCurrentValue = response.is_current,
            Destination = Utility.TrophyDestinationToEnum(response.destination),
            IsForceDisplay = response.force_display,
            Term = response.term is null ? null : Term(response.term.start, response.term.end),
            CurrentProgress = userResponse?.current ?? 0,
            IsComplete = userResponse?.complete ?? false,
            Phases = response.phase is { Length: > 0 } phases
                ?
                [
                    .. phases.Select(
                        (phase, index) => ConvertUserGetTrophyPhaseResponse(phase, userResponse?.phase?.ElementAtOrDefault(index))
                    ),
                ]
                : null,
            ConditionSet = string.IsNullOrEmpty(response.condition_set_id)
                ? null
                : Works.ConditionDataManager.GetData(response.condition_set_id),
        };

    /// <summary>
    /// The caller pairs phases by position: with three in the master record and two in the player's
    /// row, the third gets null here and counts as neither cleared nor opened. Rewards that convert
    /// to null are dropped. A phase that has none in its record gets null, not an empty list, so
    /// readers have to allow for that.
    /// </summary>
    public UserTrophyPhaseData ConvertUserGetTrophyPhaseResponse(
        MissionPhaseMasterResponseData response,
        UserGetMissionPhaseResponseData? userResponse
    ) =>
        new()
        {
            Quantity = response.quantity,
            Description = response.description,
            Hint = response.hint,
            IsPhaseClear = userResponse?.accomplish ?? false,
            IsOpened = userResponse?.open ?? false,
            Rewards = response.rewards is { Length: > 0 } rewards
                ? [.. rewards.Select(Works.RewardDataManager.Converter.ConvertTrophyRewardsResponse).OfType<IReward>()]
                : null,
        };
}
