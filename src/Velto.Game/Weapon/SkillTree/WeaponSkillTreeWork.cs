using static Velto.GameState;

namespace Velto;

/// <summary>Lets a weapon learn along the branches of its tree.</summary>
public class WeaponSkillTreeWork : WeaponGrowthWork<IUserWeaponData>
{
    WeaponPosition _position;

    protected override VeltoMachineStorageKey FilterKey => VeltoMachineStorageKey.SORT_SKILL_TREE;

    public UserWeaponData? TargetWeapon { get; private set; }
    public IUserWeaponData[] TargetCandidateWeaponList => [.. At(_position)];

    /// <summary>The plainest weapons have no tree.</summary>
    protected override IEnumerable<IUserWeaponData> Candidates(List<IUserWeaponData> weapons) =>
        Utility.NarrowingRarity(weapons, [Rarity.SSR, Rarity.SR, Rarity.R]);

    public void Init(string? targetUserWeaponId)
    {
        StartVisit();
        SetTargetWeapon(targetUserWeaponId);
    }

    public void CreateTargetCandidateWeaponList() => ReloadWeaponPositionMap();

    public void SetTargetWeapon(string? targetUserWeaponId) => TargetWeapon = Owned(targetUserWeaponId);

    public void SortBaseWeapon(List<Attribute> attrList, Sortkey sortKey, SortType sortType) =>
        ExecuteTargetCandidateSort(attrList, sortKey, sortType);

    public void ExecuteBaseTargetCandidateWeaponSort(List<Attribute> attrList, Sortkey sortKey, SortType sortType) =>
        SortBaseWeapon(attrList, sortKey, sortType);

    public void SetTargetWeaponPositionTag(WeaponPosition position) => _position = position;

    public List<ISkillTree> GetSkillTreeList(string weaponId, List<int>? userSkillTreeData) =>
        Works.UserWeaponDataManager.GetSkillTreeList(weaponId, userSkillTreeData);

    public void Execute(
        int treeNodeId,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete,
        TutorialProgress progress = TutorialProgress.NONE
    )
    {
        if (TargetWeapon is not { } target)
        {
            Refuse("target weapon is null", onFail);
            return;
        }
        Calls.WeaponUserApiConnection.ExecuteUpdateSkillTree(
            target,
            treeNodeId,
            () => ExecuteAfterTask(onSuccess),
            Begin(onFail),
            onMissionComplete,
            progress
        );
    }

    /// <summary>Whoever asked waits until the Work is idle.</summary>
    public void ExecuteReset(OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (TargetWeapon is not { } target)
        {
            Refuse("target weapon is null", onFail);
            return;
        }
        Calls.WeaponUserApiConnection.ExecuteResetSkillTree(target, () => ExecuteAfterTask(null), Begin(onFail), onMissionComplete);
    }

    public void ExecuteAfterTask(Action? onSuccess) =>
        Finish(
            () =>
            {
                CreateTargetCandidateWeaponList();
                SetTargetWeapon(TargetWeapon?.UserWeaponId);
            },
            onSuccess
        );
}
