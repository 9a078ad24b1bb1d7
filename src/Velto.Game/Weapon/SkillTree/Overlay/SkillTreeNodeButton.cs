namespace Velto;

/// <summary>The place over a node that can be tapped; it follows the node through every move of the camera.</summary>
public class SkillTreeNodeButton : VeltoButtonBase
{
    readonly Vector3 _offset = default;
    int _treeNodeId;

    public void Setup(int treeNodeId, Action onClickHandler)
    {
        _treeNodeId = treeNodeId;
        Object.Name = $"node-{treeNodeId}";
        OnClickHandler = onClickHandler;
        UpdatePosition();
    }

    protected override void OnLateFrame() => UpdatePosition();

    public void UpdatePosition() => SetPosition(SkillTreeViewManager.Instance.GetUIPosition(_treeNodeId));

    public void SetPosition(Vector3 position) => Object.Position = position + _offset;
}
