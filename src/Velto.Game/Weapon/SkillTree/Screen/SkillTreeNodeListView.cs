using static Velto.SkillTreeActionType;

namespace Velto;

/// <summary>The nodes of a tree, and the show when some of them are learnt.</summary>
public class SkillTreeNodeListView : SkillTreeNodeListViewBase
{
    const int BIRD_VIEW = 6,
        ROOT = 1;
    const float REST_SECONDS = 0.3f;
    static readonly Vector3 RootPlace = new(0, 0, -0.47f);

    [Scene]
    SkillTreeNodeController _nodeController;

    public SkillTreeUIController UIController { get; set; } = null!;
    public SkillTreeCameraController CameraController { get; set; } = null!;
    public SkillTreeContent WorldContent { get; set; } = null!;

    public void Setup()
    {
        if (SkillTreeNodeList is not { Target: { } weapon } tree)
        {
            Log.Error("ViewModel is null.");
            return;
        }
        _nodeController.Setup(
            [.. tree.SkillTreeNodes],
            weapon.Rarity,
            weapon.Attribute,
            weapon.Level,
            weapon.SkillTreeIds,
            ExecuteSelectSkillTreeNode,
            weapon.SkillTreeModelId
        );
    }

    protected override void SkillTreeActionTypeChanged(SkillTreeActionType value)
    {
        switch (value)
        {
            case COMPLETE:
                ExecuteComplete();
                break;
            case COMPLETED or AFTER_RESET:
                Completed();
                break;
            case RESET:
                ExecuteSkillTreeResetAnimationEnd();
                break;
            case < NONE or > RESET_CANCEL:
                Log.Error($"Invalid type : arg1 = {value}");
                break;
        }
    }

    void Completed()
    {
        if (SkillTreeNodeList?.Target is not { } weapon)
        {
            Log.Error("ViewModel is null.");
            return;
        }
        if (weapon.SkillTreeIds is not { } learnt)
        {
            Log.Error("[SKILL TREE NODE LIST VIEW] skilltreeids = null");
            return;
        }
        _nodeController.UpdateNodeCompletableInfo(weapon.Rarity, weapon.Level, learnt);
        UIController.UpdateWeaponParameter(weapon);
        if (learnt.Length > 0)
            UIController.EnableResetButton();
        else
            UIController.DisableResetButton();
        WorldContent.BlinkBg();
    }

    // ---- the show

    public void ExecuteComplete() => Run(_ExecuteComplete());

    [Spare]
    public void ExecuteCompleteCancel() { }

    [Spare]
    public void ExecuteReset() { }

    [Spare]
    public void ExecuteResetCancel() { }

    // Nothing can be tapped meanwhile. The game no longer talks to its server, so the connecting sign would lie.
    async Routine _ExecuteComplete()
    {
        Block(true);
        try
        {
            await PlayShow();
        }
        finally
        {
            Block(false);
        }
        ExecuteSkillTreeCompletAnimationEnd();
    }

    void Block(bool block) => Kernel.Events.Publish(new BlockContentClickEvent { block = block, owner = this });

    async Routine PlayShow()
    {
        SkillTreeNode[] way = [.. SkillTreeNodeList!.CompleteCandidateList.Select(static data => Nodes[data.TreeNodeId])];
        var tapped = way[0];
        UIController.Hide();
        UIController.HideText();
        CameraController.CompleteAnimationFirstStep(tapped.Object.WorldPosition);
        WorldContent.CompleteAnimation();
        await tapped.CompleteAnimation(isFirst: true);

        if (way.Length >= BIRD_VIEW)
            CameraController.CompleteAnimationSecondStep(default, isBirdView: true);
        else
            CameraController.CompleteAnimationSecondStep(StartOf(way), isBirdView: false);
        for (var i = way.Length - 1; i >= 0; i--)
            await way[i].CompleteAnimation(isFirst: false);
        await Wait.Seconds(REST_SECONDS);

        CameraController.CompleteAnimationEnd();
        if (SkillTreeViewManager.Instance.CameraMode == SkillTreeDefine.CameraMode.NEAR)
            UIController.Show();
        UIController.ShowText();
    }

    static Dictionary<int, SkillTreeNode> Nodes => SkillTreeViewManager.Instance.NodeDict;

    // From the lowest node the camera sees the light climb.
    static Vector3 StartOf(SkillTreeNode[] way) =>
        way.Length == 1 ? way[0].Object.WorldPosition
        : Array.Exists(way, static node => node.Data!.TreeNodeId == ROOT) ? RootPlace
        : way.MinBy(static node => node.Object.WorldPosition.Z)!.Object.WorldPosition;
}
