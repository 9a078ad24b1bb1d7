namespace Velto.Server;

/// <summary>The shape of every weapon's tree and what its nodes cost. Both are built into the client as well.</summary>
static class SkillTree
{
    // Node, its parent, and its points for the rarities R, SR and SSR; -1 where the rarity has no such node.
    static readonly Dictionary<int, (int Parent, int R, int Sr, int Ssr)> Nodes = new()
    {
        [1] = (-1, 3, 3, 3), [2] = (1, 3, 3, 4), [3] = (2, 3, 3, 5), [4] = (3, 15, 15, 20),
        [100] = (4, 5, 5, 15), [101] = (100, 5, 5, 15), [102] = (101, 7, 7, 15), [103] = (102, 20, 30, 40),
        [110] = (103, -1, 20, 20), [111] = (110, -1, -1, 30), [120] = (103, -1, 20, 20), [121] = (120, -1, -1, 30),
        [200] = (4, 5, 5, 15), [201] = (200, 5, 5, 15), [202] = (201, 7, 7, 15), [203] = (202, 20, 30, 40),
        [210] = (203, -1, 20, 20), [211] = (210, -1, -1, 30), [220] = (203, -1, 20, 20), [221] = (220, -1, -1, 30),
        [300] = (4, 10, 10, 15), [301] = (300, 10, 10, 15), [302] = (301, 15, 15, 20), [303] = (302, 35, 15, 20),
        [310] = (303, -1, 20, 20), [311] = (310, -1, 35, 30), [312] = (311, -1, -1, 60),
        [320] = (303, -1, 20, 20), [321] = (320, -1, 25, 30), [322] = (321, -1, -1, 40),
        [330] = (303, -1, 20, 20), [331] = (330, -1, 25, 30), [332] = (331, -1, -1, 40),
    };

    public static int ParentOf(int node) => Nodes.TryGetValue(node, out var found) ? found.Parent : throw new Refusal($"no tree has a node {node}");

    public static int Cost(string rarity, int node) =>
        !Nodes.TryGetValue(node, out var found) ? -1 : rarity switch { "R" => found.R, "SR" => found.Sr, "SSR" => found.Ssr, _ => -1 };

    /// <summary>The nodes that a weapon of a rarity has.</summary>
    public static IEnumerable<int> NodesOf(string rarity) => Nodes.Keys.Where(node => Cost(rarity, node) > 0);

    public static int Spent(string rarity, IEnumerable<int> learnt) => learnt.Sum(node => Cost(rarity, node));

    public static int Earned(string rarity, int level) => (rarity == "SSR" ? 3 : 2) * (level - 1);
}
