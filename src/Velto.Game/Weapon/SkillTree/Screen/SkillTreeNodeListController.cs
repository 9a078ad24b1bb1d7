using static Velto.SkillTreeActionType;

namespace Velto;

/// <summary>Asks before a node is learnt, tells what was learnt, and reads the tree again after each change.</summary>
public class SkillTreeNodeListController : SkillTreeNodeListControllerBase
{
    static WeaponSkillTreeWork Work => WorkManager.WeaponSkillTreeWork;
    static Dictionary<int, SkillTreeNode> Nodes => SkillTreeViewManager.Instance.NodeDict;

    public SkillTreeNodeListViewModel? ViewModel => SkillTreeNodeListViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<SkillTreeActionTypeChangeEvent>().Subscribe(ActionTypeChangeEventHandler);
    }

    void ActionTypeChangeEventHandler(SkillTreeActionTypeChangeEvent changed)
    {
        if (ViewModel is not { } tree)
            return;
        switch (changed.Type)
        {
            case COMPLETE_CANCEL:
                tree.CompleteCandidateList.RemoveAll();
                break;
            case COMPLETED or AFTER_RESET:
                Completed(tree);
                break;
            case RESET:
                VeltoAudioManager.Instance.PlaySE(SkillTreeDefine.SE_SKILLTREE_04, false);
                break;
            case RESET_CANCEL:
                tree.ResetBeforeGold = 0;
                break;
        }
        tree.SkillTreeActionType = changed.Type;
    }

    void Completed(SkillTreeNodeListViewModel tree)
    {
        if (Work.TargetWeapon is not { } weapon)
            return;
        tree.Target = weapon;
        tree.SkillTreeNodes.Fill(Work.GetSkillTreeList(weapon.WeaponId, [.. weapon.SkillTreeIds ?? []]));
        tree.CompleteCandidateList.RemoveAll();
        foreach (var data in tree.SkillTreeNodes)
            Nodes.GetValueOrDefault(data.TreeNodeId)?.Data = data;
    }

    // ---- learning

    protected override void SelectSkillTreeNode(SkillTreeNodeListViewModel viewModel, ISkillTree arg)
    {
        if (Kernel.Create<SkillTreeCompleteConfirmPopupViewModel>() is not { } popup)
            return;
        popup.Id = "SkillTreeCompleteConfirmPopup";
        popup.CompleteList.Fill(GetCompletableList(arg).Select(AsLearnt));
        popup.Target = viewModel.Target;
        popup.UpdateId = arg.TreeNodeId;
        viewModel.CompleteCandidateList.Fill(popup.CompleteList); // also what a call that has failed has left there
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("SKIll_TREE_COMPLETE_CONFIRM_TITLE") };
        Publish(new RequestPopupEvent { Popup = popup });
    }

    /// <summary>A skill that the weapon had forgotten comes back with its old level.</summary>
    static ISkillTree AsLearnt(ISkillTree node) =>
        Work.TargetWeapon?.ForgottenSkills.Find(skill => skill.SkillId == node.Skill?.SkillId) is { } known
            ? new SkillTree(node) { Skill = known }
            : node;

    /// <summary>The node, and all on the way to it that aren't learnt yet.</summary>
    static List<ISkillTree> GetCompletableList(ISkillTree? root)
    {
        if (root is null)
        {
            Log.Error("Invalid argument : root node is null");
            return [];
        }
        List<ISkillTree> way = [root];
        for (var up = Nodes[root.TreeNodeId].Parent; up is { Data: { IsLearning: false } data }; up = up.Parent)
            way.Add(data);
        return way;
    }

    protected override void SkillTreeCompletAnimationEnd(SkillTreeNodeListViewModel viewModel)
    {
        if (Kernel.Create<SkillTreeCompletedPopupViewModel>() is not { } popup)
            return;
        popup.Id = "SkillTreeCompletedPopup";
        popup.CompleteList.Fill(viewModel.CompleteCandidateList);
        popup.Target = viewModel.Target;
        popup.PopupData = new GenericPopupData { Title = I18nHelper.Get("SKILL_TREE_COMPLETE_RESULT_TITLE") };
        Publish(new RequestPopupEvent { Popup = popup });
    }

    // ---- forgetting

    protected override void SkillTreeResetAnimationEnd(SkillTreeNodeListViewModel viewModel)
    {
        if (Kernel.Create<SkillTreeAfterResetPopupViewModel>() is not { } popup)
            return;
        popup.Id = "SkillTreeAfterResetPopup";
        popup.BeforeGold = viewModel.ResetBeforeGold;
        popup.AfterGold = Work.GetCurrentGold();
        popup.PopupData = new GenericPopupData();
        Publish(new RequestPopupEvent { Popup = popup });
    }
}
