namespace Velto;

/// <summary>What a node gives, written under it.</summary>
public class SkillTreeNodeText : Component
{
    const float PALE = 0.5f;

    [Scene]
    protected Label _text;

    [Scene]
    SceneObject _canvasGroup;

    readonly Vector3 _offset = new(0, -22, 0);
    int _treeNodeId;

    static SkillTreeViewManager Manager => SkillTreeViewManager.Instance;

    public void Setup(string text, int treeNodeId, bool isLerning)
    {
        _text.Text = text;
        if (!isLerning)
            SetInComplete();
        if (Manager.NodeDict.GetValueOrDefault(treeNodeId) is { IsCompletable: true })
            SetCompletable();
        _treeNodeId = treeNodeId;
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        UpdatePosition();
        UpdateScale();
        Object.Alpha = Manager.GetClearness(_treeNodeId);
    }

    public virtual void Hide() => _text.SetActive(false);

    public virtual void Show() => _text.SetActive(true);

    public virtual void SetInComplete() => _canvasGroup.Alpha = PALE;

    public virtual void SetComplete() => _canvasGroup.Alpha = 1;

    public void SetCompletable() => _canvasGroup.Alpha = 1;

    public void UpdatePosition() => SetPosition(Manager.GetUIPosition(_treeNodeId));

    public void SetPosition(Vector3 position) => Object.Position = position + _offset;

    public void UpdateScale() => SetScale(Manager.GetCameraHeightFactor());

    public void SetScale(float scaleFactor) => Object.Scale = new(scaleFactor);
}
