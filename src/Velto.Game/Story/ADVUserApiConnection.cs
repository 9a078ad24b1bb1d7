/*
 * ExecuteRead sends the read of a story in one list with requests for the user's base data,
 * characters, items and more. On success it takes the answer from User.advRead, turns it into an
 * ADVResult with Convert and hands it on with the same advId. Without an answer the result is
 * null, though onSuccess is still called.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Tells the server that a story was read, which may give rewards.</summary>
public sealed class ADVUserApiConnection : UserApiConnectionBase
{
    public void ExecuteRead(
        string advId,
        bool isSkip,
        Action<string, ADVResult?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new AdvReadRequestDto(advId, isSkip, 0),
                new UserGetBaseRequestDto(1),
                new UserGetCharacterRequestDto(1),
                new UserGetWeaponRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetStoneRequestDto(1),
                new UserGetQuestRequestDto(1),
                new UserGetDeckRequestDto(1),
            ],
            () => onSuccess?.Invoke(advId, User.advRead is { } answer ? Convert(answer) : null),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// An empty reward list becomes null like a missing one, so one test for null covers both.
    /// Without set_skill there is no CharacterSkill at all, not one with empty parts.
    /// </summary>
    static ADVResult Convert(AdvReadResponseDto answer) =>
        new()
        {
            Rewards = answer.rewards is { Count: > 0 } rewards ? Works.RewardDataManager.GetRewardList(rewards) : null,
            CharacterSkill = answer.set_skill is not { } learned
                ? null
                : new()
                {
                    Character = Works.CharacterDataManager.GetData(learned.character_id),
                    Skill = Works.UserSkillDataManager.GetUserCharacterSkillData(learned.skill_id),
                },
            IsFirstClear = answer.isFirstClear,
        };
}
