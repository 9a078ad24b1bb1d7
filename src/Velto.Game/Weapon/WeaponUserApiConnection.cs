using static Velto.GameState;

namespace Velto;

/// <summary>Lets weapons grow, and gives them away. Locked weapons are never used up or sold.</summary>
public sealed class WeaponUserApiConnection : UserApiConnectionBase
{
    /// <summary>Success brings whether it was a great one, the skills that rose, and the passive skill that rose.</summary>
    public void ExecuteEnhance(
        IUserWeaponData targetUserWeapon,
        List<WeaponEnhanceMaterialWeaponData>? materialWeapons,
        List<IUserItemData>? materialItems,
        List<IUserItemData>? skillUpMaterials,
        Action<bool, List<SkillData>, UserWeaponSkillData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete,
        TutorialProgress progress = TutorialProgress.NONE
    ) =>
        ExecuteUserApi(
            [
                new WeaponEnhanceRequestDto(
                    targetUserWeapon.UserWeaponId,
                    Unlocked(materialWeapons?.Select(material => material.WeaponData)),
                    [.. Works.UserWeaponDataManager.Converter.ConvertWeaponEnhanceConsumptionItemsDto(materialItems)],
                    [.. (skillUpMaterials ?? []).Select(item => item.ItemId)],
                    0
                ),
                new UserGetWeaponRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetDeckRequestDto(1), // a party may have carried one
                .. TutorialStep(progress),
            ],
            () =>
            {
                var risen = User.weaponEnhance?.up_skill;
                var skills = (risen?.active ?? []).Select(skill => Skill(skill.skill_id, skill.level)).ToList();
                if (risen?.flash is { } flash)
                    skills.Add(Skill(flash.skill_id, flash.level));
                onSuccess?.Invoke(
                    User.weaponEnhance?.great_success ?? false,
                    skills,
                    risen?.passive is { } passive ? (UserWeaponSkillData)Skill(passive.skill_id, passive.level) : null
                );
                SkillData Skill(string id, int level) => Works.UserSkillDataManager.GetUserWeaponSkillData(id, level, targetUserWeapon);
            },
            onFail,
            onMissionComplete
        );

    public void ExecuteLimitBreak(
        IUserWeaponData targetUserWeapon,
        List<IUserWeaponData> materialUserWeapons,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new WeaponLimitBreakRequestDto(targetUserWeapon.UserWeaponId, Unlocked(materialUserWeapons), 0),
                new UserGetWeaponRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetDeckRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteEvolve(IUserWeaponData targetUserWeapon, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new WeaponEvolveRequestDto(targetUserWeapon.UserWeaponId, 0),
                new UserGetWeaponRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetItemRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteSell(
        List<IUserWeaponData> targetUserWeapons,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new WeaponSellRequestDto(Unlocked(targetUserWeapons), 0),
                new UserGetPointRequestDto(1),
                new UserGetWeaponRequestDto(1),
                new UserGetDeckRequestDto(1), // a party may have carried one
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteUpdateSkillTree(
        IUserWeaponData targetUserWeapon,
        int treeNodeId,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete,
        TutorialProgress progress = TutorialProgress.NONE
    ) =>
        ExecuteUserApi(
            [
                new WeaponUpdateSkillTreeRequestDto(targetUserWeapon.UserWeaponId, treeNodeId, 0),
                new UserGetWeaponRequestDto(1),
                .. TutorialStep(progress),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteResetSkillTree(
        IUserWeaponData targetUserWeapon,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [
                new WeaponResetSkillTreeRequestDto(targetUserWeapon.UserWeaponId, 0),
                new UserGetWeaponRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetDeckRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteUpdateLocked(
        string userWeaponId,
        bool isLocked,
        Action<IUserWeaponData?>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        ExecuteUserApi(
            [new WeaponUpdateLockedRequestDto(userWeaponId, isLocked, 0), new UserGetWeaponRequestDto(1)],
            () => onSuccess?.Invoke(Works.UserWeaponDataManager.GetData(userWeaponId)),
            onFail,
            onMissionComplete
        );

    public void ExecuteWeaponLiberate(string userWeaponId, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new WeaponLiberateRequestDto(userWeaponId, 0),
                new UserGetWeaponRequestDto(1),
                new UserGetPointRequestDto(1),
                new UserGetItemRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteDissolve(List<string> userWeaponIds, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi(
            [
                new WeaponDissolveRequestDto(userWeaponIds, 0),
                new UserGetPointRequestDto(1),
                new UserGetWeaponRequestDto(1),
                new UserGetItemRequestDto(1),
                new UserGetDeckRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    static List<string> Unlocked(IEnumerable<IUserWeaponData>? weapons) =>
        [.. (weapons ?? []).Where(weapon => !weapon.IsLock).Select(weapon => weapon.UserWeaponId)];
}
