using static Velto.SkillTreeDefine;

namespace Velto;

/// <summary>Builds the tree of one weapon, and marks what could be learnt now.</summary>
public class SkillTreeNodeController : Component
{
    [Scene]
    Template<SkillTreeNode> _parameterNodeTemplate;

    [Scene]
    Template<SkillTreeSkillNode> _skillNodeTemplate;

    [Scene]
    Template<SkillTreeStartNode> _startNodeTemplate;

    [Scene]
    Template<SkillTreeLine> _lineTemplate;

    readonly List<SkillTreeNodePositionData> _skillTreeNodePositionData = SkillTreeNodePositionData.All;

    static Dictionary<int, SkillTreeNode> Nodes => SkillTreeViewManager.Instance.NodeDict;

    public void Setup(
        List<ISkillTree> dataList,
        Rarity rarity,
        Attribute attribute,
        int weaponLevel,
        int[]? userSkillIds,
        Action<ISkillTree> showConfirmPopup,
        string skillTreeModelId
    )
    {
        var start = CreateStartNode(GetNodePosition(skillTreeModelId, 0), attribute);
        foreach (var data in dataList)
        {
            var place = GetNodePosition(skillTreeModelId, data.TreeNodeId);
            var node = SkillTreeNodeUtils.GetNodeType(data) switch
            {
                NodeType.PARAMETER => CreateParameterNode(place, SkillTreeNodeUtils.GetParameterType(data.EffectParam), showConfirmPopup),
                NodeType.SKILL => CreateSkillNode(place, showConfirmPopup),
                _ => null,
            };
            if (node is null)
                continue;
            Nodes[data.TreeNodeId] = node;
            node.Data = data;
            if (data.IsLearning)
                node.PlayCompletedEffect();
            else
                node.SetInCompletable();
        }
        InitLine(attribute, start, skillTreeModelId);
        UpdateNodeCompletableInfo(rarity, weaponLevel, userSkillIds);
    }

    public Vector3 GetNodePosition(string skillTreeModelId, int id) =>
        _skillTreeNodePositionData.Find(data => data.name == skillTreeModelId)?.nodePositions.Find(data => data.id == id)?.pos ?? default;

    // ---- nodes

    public SkillTreeNode CreateStartNode(Vector3 position, Attribute attribute)
    {
        var node = Place(_startNodeTemplate, position);
        node.SetGlowColor(SkillTreeNodeUtils.GetGlowColor(attribute));
        return node;
    }

    public SkillTreeNode CreateParameterNode(Vector3 position, SkillTreeDefine.ParameterType type, Action<ISkillTree> showConfirmPopup) =>
        CreateNode(_parameterNodeTemplate, position, SkillTreeNodeUtils.GetParameterColor(type), showConfirmPopup);

    public SkillTreeNode CreateSkillNode(Vector3 position, Action<ISkillTree> showConfirmPopup) =>
        CreateNode(_skillNodeTemplate, position, SkillTreeNodeUtils.GetSkillColor(), showConfirmPopup);

    SkillTreeNode CreateNode(Template template, Vector3 position, Color glow, Action<ISkillTree> showConfirmPopup)
    {
        var node = Place(template, position);
        node.ShowPopup = showConfirmPopup;
        node.SetGlowColor(glow);
        return node;
    }

    // Its pictures lie flat and look up.
    SkillTreeNode Place(Template template, Vector3 position)
    {
        var node = template.Create<SkillTreeNode>(Object);
        node.Object.Rotation = Turn.Degrees(90, 0, 0);
        node.Object.Position = position with { Y = 0 };
        return node;
    }

    // ---- lines

    public void InitLine(Attribute attribute, SkillTreeNode start, string skillTreeModelId)
    {
        foreach (var (id, node) in Nodes)
        {
            var parentId = SkillTreeNodeUtils.GetParentId(id);
            var parent = parentId < 1 ? start : Nodes.GetValueOrDefault(parentId);
            if (parent is null)
            {
                Log.Error($"The node {id} of '{skillTreeModelId}' hangs on none: the weapon's tree lacks {parentId}.");
                continue;
            }
            node.Line = ConnectNode(parent.Object, node.Object, attribute, node.Data!.IsLearning);
            node.Parent = parent;
        }
    }

    public SkillTreeLine ConnectNode(SceneObject start, SceneObject end, Attribute attribute, bool isLerning)
    {
        var line = _lineTemplate.Create(Object);
        line.Object.Index = 0; // under all nodes
        var way = start.Position - end.Position;
        var angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Normalize(way).Z, -1, 1)));
        var sign = end.Position.X > start.Position.X ? -1 : 1;
        line.Setup(way.Length(), (start.Position + end.Position) / 2, new(90, sign * angle, 0), attribute);
        if (isLerning)
            line.SetComplete(withAnimation: false);
        else
            line.SetInCompletable();
        return line;
    }

    // ---- what could be learnt

    /// <summary>A node counts when the points pay for it and for all that leads to it; then all of these are marked.</summary>
    public void UpdateNodeCompletableInfo(Rarity rarity, int weaponLevel, int[]? userSkillIds)
    {
        var payable = new HashSet<int>();
        foreach (var (id, node) in Nodes)
        {
            if (IsLearnt(node))
                continue;
            var path = new List<int> { id };
            for (var up = node.Parent; up is { Data: { } data } && !IsLearnt(up); up = up.Parent)
                path.Add(data.TreeNodeId);
            if (SkillTreeNodeUtils.IsCompletable(rarity, path, weaponLevel, userSkillIds))
                payable.UnionWith(path);
        }
        // Each only once, or the lights of those that stay marked would begin anew.
        foreach (var (id, node) in Nodes)
            node.IsCompletable = payable.Contains(id);

        bool IsLearnt(SkillTreeNode node) => node.Data!.IsLearning || userSkillIds?.Contains(node.Data.TreeNodeId) == true;
    }
}
