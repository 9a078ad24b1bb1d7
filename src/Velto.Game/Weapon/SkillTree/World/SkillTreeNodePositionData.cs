namespace Velto;

/// <summary>The shape of a kind of tree: a slender one that weeps, one with open arms, and a great crown.</summary>
/// <remarks>The pictures of the trees are painted around these places, and two flights of the camera look for the root and for the end of the first trunk.</remarks>
public class SkillTreeNodePositionData
{
    // Node, to the right, ahead. The whole tree must be seen from above, which leaves 0.3 to each side and 0.6 ahead and behind.
    // csharpier-ignore
    static readonly (string Name, (int Id, float X, float Z)[] Nodes)[] Shapes =
    [
        ("tree-r",
        [
            (0, 0, -0.565f), (1, 0, -0.47f), (2, 0.06f, -0.27f), (3, 0, -0.03f), (4, -0.13f, 0.21f),
            (100, -0.24f, 0.26f), (101, -0.295f, 0.14f), (102, -0.29f, 0), (103, -0.24f, -0.14f),
            (200, 0, 0.25f), (201, 0.13f, 0.23f), (202, 0.24f, 0.13f), (203, 0.27f, -0.02f),
            (300, -0.14f, 0.36f), (301, -0.05f, 0.48f), (302, 0.09f, 0.51f), (303, 0.22f, 0.43f),
        ]),
        ("tree-sr",
        [
            (0, 0, -0.565f), (1, 0, -0.47f), (2, -0.04f, -0.35f), (3, 0.03f, -0.23f), (4, 0, -0.1f),
            (100, -0.13f, -0.08f), (101, -0.23f, -0.16f), (102, -0.29f, -0.05f), (103, -0.25f, 0.08f), (110, -0.29f, 0.21f), (120, -0.16f, 0.18f),
            (200, 0.13f, -0.08f), (201, 0.23f, -0.16f), (202, 0.29f, -0.05f), (203, 0.25f, 0.08f), (210, 0.29f, 0.21f), (220, 0.16f, 0.18f),
            (300, 0, 0.02f), (301, 0.04f, 0.12f), (302, -0.03f, 0.22f), (303, 0, 0.33f),
            (310, -0.13f, 0.37f), (311, -0.19f, 0.5f), (320, 0, 0.46f), (321, 0, 0.58f), (330, 0.13f, 0.37f), (331, 0.19f, 0.5f),
        ]),
        ("tree-ssr",
        [
            (0, 0, -0.565f), (1, 0, -0.47f), (2, 0.04f, -0.37f), (3, -0.03f, -0.27f), (4, 0, -0.16f),
            (100, -0.13f, -0.17f), (101, -0.24f, -0.24f), (102, -0.295f, -0.13f), (103, -0.25f, 0),
            (110, -0.295f, 0.12f), (111, -0.3f, 0.25f), (120, -0.16f, 0.09f), (121, -0.18f, 0.21f),
            (200, 0.13f, -0.17f), (201, 0.24f, -0.24f), (202, 0.295f, -0.13f), (203, 0.25f, 0),
            (210, 0.295f, 0.12f), (211, 0.3f, 0.25f), (220, 0.16f, 0.09f), (221, 0.18f, 0.21f),
            (300, 0, -0.05f), (301, 0.04f, 0.05f), (302, -0.03f, 0.15f), (303, 0, 0.26f),
            (310, -0.13f, 0.32f), (311, -0.22f, 0.4f), (312, -0.25f, 0.53f), (320, 0, 0.37f), (321, 0.01f, 0.48f), (322, 0, 0.59f),
            (330, 0.13f, 0.32f), (331, 0.22f, 0.4f), (332, 0.25f, 0.53f),
        ]),
    ];

    public static readonly List<SkillTreeNodePositionData> All = [.. Shapes.Select(static shape => new SkillTreeNodePositionData(shape))];

    SkillTreeNodePositionData((string Name, (int Id, float X, float Z)[] Nodes) shape)
    {
        name = shape.Name;
        nodePositions = [.. shape.Nodes.Select(static node => new PositionData(node.Id, new(node.X, 0, node.Z)))];
    }

    /// <summary>The skill tree model of the weapons that have it.</summary>
    public string name { get; }
    public List<PositionData> nodePositions { get; }
}
