namespace Velto;

/// <summary>The nodes of the weapon whose tree is shown, and those that are about to be learnt.</summary>
[Family(Loader = "SkillTree", Order = 3)]
public partial class SkillTreeNodeListViewModel : ViewModel
{
    [Bound]
    public partial SkillTreeActionType SkillTreeActionType { get; set; }
    public partial IUserWeaponData? Target { get; set; }
    public partial int ResetBeforeGold { get; set; }
    public partial ObservableList<ISkillTree> SkillTreeNodes { get; }

    /// <summary>The node that was tapped, then those that lead to it, upwards.</summary>
    public partial ObservableList<ISkillTree> CompleteCandidateList { get; }

    [Command]
    public partial void ExecuteSkillTreeCompletAnimationEnd();

    [Command]
    public partial void ExecuteSelectSkillTreeNode(ISkillTree arg);

    [Command]
    public partial void ExecuteSkillTreeResetAnimationEnd();
}
