namespace Velto;

/// <summary>The screen on which a weapon is chosen and its skill tree explored.</summary>
[Family(Loader = "SkillTree", Order = 1)]
public partial class SkillTreeViewModel : ContentViewModel
{
    public partial SkillTree3DContentViewModel? SkillTree3DContent { get; set; }
    public partial SkillTreeSelectBaseViewModel? SkillTreeSelectBase { get; set; }

    [Bound]
    public partial SkillTreeSubContentType SubContentType { get; set; }
    public partial SkillTreeNodeListViewModel? SkillTreeNodeList { get; set; }

    /// <summary>A pulse: the view takes it back.</summary>
    [Bound]
    public partial bool IsBackButtonPressed { get; set; }

    [Command]
    public partial void ExecuteBackFromSkillTree();

    [Command]
    public partial void ExecuteBatckToSelectBase();

    [Command]
    public partial void ExecuteSkillTreeShowResetPopup();
}
