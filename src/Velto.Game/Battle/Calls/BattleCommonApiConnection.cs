/*
 * Sends a list of requests through ExecuteUserApi and answers the caller from the success
 * callback. The running battle is read back from the shared User state and turned into a
 * BattleResult that carries statuses and, if there is one, the skill flash, but no rewards.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Asks for a battle that was left running, and settles what a weapon has learned.</summary>
public sealed class BattleCommonApiConnection : UserApiConnectionBase
{
    /// <summary>Success brings none when the player is in no battle.</summary>
    public void ExecuteUserGetBattle(Action<BattleResult?>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [new UserGetBattleRequestDto(0)],
            () => onSuccess?.Invoke(User.userGetBattle is { battle_id: not null } battle ? Convert(battle) : null),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// Weapons and deck are requested again in the same call only if isOverwrite is true; otherwise
    /// the one request goes out alone. onSuccess receives true in both cases, so it reports that
    /// the call succeeded, not that the skill was replaced.
    /// </summary>
    public void ExecuteOverwriteSkillFlash(
        string userWeaponId,
        string skillId,
        bool isOverwrite,
        Action<bool>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new WeaponOverwriteSkillFlashRequestDto(userWeaponId, skillId, isOverwrite, 0),
                // Whoever struck with the old one strikes with it now.
                .. isOverwrite ? (UserDataRequestDto[])[new UserGetWeaponRequestDto(1), new UserGetDeckRequestDto(1)] : [],
            ],
            () => onSuccess?.Invoke(true),
            onFail,
            onMissionComplete
        );

    /// <summary>
    /// Expects a battle whose battle_id is not null, which the pattern in ExecuteUserGetBattle
    /// ensures.
    /// </summary>
    static BattleResult Convert(UserGetBattleResponseDto battle)
    {
        var result = new BattleResult
        {
            BattleId = battle.battle_id,
            Status = Utility.BattleStatusStringToEnum(battle.status),
            MatchingType = Utility.AutoMatchingTypeStringToEnum(battle.room_type),
            MyBattlePalloStatus = Utility.BattleUserStatusStringToEnum(battle.pallo_status),
            BattleType = Utility.BattleTypeStringToEnum(battle.battle_type),
        };
        if (battle.skill_flash is { } flash)
        {
            BattleResultBuilder.SetSkillFlash(
                result,
                flash.character_id,
                flash.user_weapon_id,
                flash.hit_skill_id,
                flash.is_new,
                flash.is_overwrite
            );
            // Set only along with a flash, and from the profile as it stands now, because no
            // BattleResultBuilder was made beforehand.
            result.MyBeforeProfile = Works.UserProfileDataManager.GetMyProfile();
        }
        return result;
    }
}
