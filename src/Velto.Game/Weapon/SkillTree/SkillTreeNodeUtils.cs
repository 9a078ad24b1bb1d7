namespace Velto;

/// <summary>Shape, prices and colours of the skill tree that every weapon has.</summary>
public static class SkillTreeNodeUtils
{
    const int R_MAGNITUDE = 2,
        SR_MAGNITUDE = 2,
        SSR_MAGNITUDE = 3; // points a level

    const string SKILL_COLOR = "#ff9bdb",
        PHYSICAL_ATTACK_COLOR = "#ff3000",
        PHYSICAL_DEFENCE_COLOR = "#ff7800",
        MAGIC_ATTACK_COLOR = "#9633e9",
        MAGIC_DEFENCE_COLOR = "#ae00ff",
        HP_COLOR = "#72ff00",
        SPEED_COLOR = "#00f0ff",
        CRITICAL_COLOR = "#fff600";

    const string FIRE_GLOW_COLOR = "#ff3000",
        FIRE_CRYSTAL_COLOR = "#733538",
        FIRE_LINE_COLOR = "#ff3000",
        WATER_GLOW_COLOR = "#59c6ff",
        WATER_CRYSTAL_COLOR = "#204d5a",
        WATER_LINE_COLOR = "#18e9fc",
        EARTH_GLOW_COLOR = "#dfb126",
        EARTH_CRYSTAL_COLOR = "#5d3b2b",
        EARTH_LINE_COLOR = "#c18d0f",
        WIND_GLOW_COLOR = "#8aff00",
        WIND_CRYSTAL_COLOR = "#205a43",
        WIND_LINE_COLOR = "#00ff78",
        LIGHT_GLOW_COLOR = "#ffd014",
        LIGHT_CRYSTAL_COLOR = "#5d5111",
        LIGHT_LINE_COLOR = "#fcff14",
        DARK_GLOW_COLOR = "#d200ff",
        DARK_CRYSTAL_COLOR = "#593367",
        DARK_LINE_COLOR = "#ff05fc";

    static readonly Color FIRE_BG_COLOR = Color.Bytes(255, 102, 68),
        WATER_BG_COLOR = Color.Bytes(51, 170, 221),
        EARTH_BG_COLOR = Color.Bytes(221, 136, 0),
        WIND_BG_COLOR = Color.Bytes(0, 221, 170),
        LIGHT_BG_COLOR = Color.Bytes(255, 221, 0),
        DARK_BG_COLOR = Color.Bytes(255, 136, 255);

    readonly record struct TreeColors(Color Glow, Color Crystal, Color Line, Color Background)
    {
        public TreeColors(string glow, string crystal, string line, Color background)
            : this(Color.Parse(glow), Color.Parse(crystal), Color.Parse(line), background) { }
    }

    static readonly TreeColors Colorless = new(Color.White, Color.White, Color.White, Color.White);
    static readonly Dictionary<Attribute, TreeColors> ColorsByAttribute = new()
    {
        [Attribute.FIRE] = new(FIRE_GLOW_COLOR, FIRE_CRYSTAL_COLOR, FIRE_LINE_COLOR, FIRE_BG_COLOR),
        [Attribute.WATER] = new(WATER_GLOW_COLOR, WATER_CRYSTAL_COLOR, WATER_LINE_COLOR, WATER_BG_COLOR),
        [Attribute.EARTH] = new(EARTH_GLOW_COLOR, EARTH_CRYSTAL_COLOR, EARTH_LINE_COLOR, EARTH_BG_COLOR),
        [Attribute.WIND] = new(WIND_GLOW_COLOR, WIND_CRYSTAL_COLOR, WIND_LINE_COLOR, WIND_BG_COLOR),
        [Attribute.LIGHT] = new(LIGHT_GLOW_COLOR, LIGHT_CRYSTAL_COLOR, LIGHT_LINE_COLOR, LIGHT_BG_COLOR),
        [Attribute.DARK] = new(DARK_GLOW_COLOR, DARK_CRYSTAL_COLOR, DARK_LINE_COLOR, DARK_BG_COLOR),
    };

    // Prices by rarity; -1: weapons of that rarity don't have the node.
    readonly record struct Node(int Id, int Parent, int R, int SR, int SSR);

    // csharpier-ignore
    static readonly Node[] TREE_STRUCTURE =
    [
        new(1, -1, 3, 3, 3), new(2, 1, 3, 3, 4), new(3, 2, 3, 3, 5), new(4, 3, 15, 15, 20), new(100, 4, 5, 5, 15),
        new(101, 100, 5, 5, 15), new(102, 101, 7, 7, 15), new(103, 102, 20, 30, 40), new(110, 103, -1, 20, 20),
        new(111, 110, -1, -1, 30), new(120, 103, -1, 20, 20), new(121, 120, -1, -1, 30), new(200, 4, 5, 5, 15),
        new(201, 200, 5, 5, 15), new(202, 201, 7, 7, 15), new(203, 202, 20, 30, 40), new(210, 203, -1, 20, 20),
        new(211, 210, -1, -1, 30), new(220, 203, -1, 20, 20), new(221, 220, -1, -1, 30), new(300, 4, 10, 10, 15),
        new(301, 300, 10, 10, 15), new(302, 301, 15, 15, 20), new(303, 302, 35, 15, 20), new(310, 303, -1, 20, 20),
        new(311, 310, -1, 35, 30), new(312, 311, -1, -1, 60), new(320, 303, -1, 20, 20), new(321, 320, -1, 25, 30),
        new(322, 321, -1, -1, 40), new(330, 303, -1, 20, 20), new(331, 330, -1, 25, 30), new(332, 331, -1, -1, 40),
    ];
    static readonly Dictionary<int, Node> ById = TREE_STRUCTURE.ToDictionary(node => node.Id);

    /// <summary>The plainest weapons have none.</summary>
    public static bool HasTree(Rarity r) => r is Rarity.R or Rarity.SR or Rarity.SSR;

    /// <summary>The nodes that weapons of a rarity have.</summary>
    public static IEnumerable<int> GetNodeIds(Rarity r) => ById.Keys.Where(id => GetRequiredSkillTreePoint(r, id) > 0);

    /// <summary>-1 for the root.</summary>
    public static int GetParentId(int treeNodeId) => ById[treeNodeId].Parent;

    public static int GetRequiredSkillTreePoint(Rarity r, int id) =>
        r switch
        {
            Rarity.R => ById[id].R,
            Rarity.SR => ById[id].SR,
            Rarity.SSR => ById[id].SSR,
            _ => -1,
        };

    public static int GetUsedSkillTreePoint(Rarity r, int[]? userSkillIds)
    {
        var used = 0;
        foreach (var id in userSkillIds ?? [])
            used += GetRequiredSkillTreePoint(r, id);
        return used;
    }

    /// <summary>Points that are left to spend.</summary>
    public static int GetOwnSkillTreePoint(Rarity r, int weaponLevel, int[]? userSkillIds) =>
        r switch
        {
            Rarity.R => R_MAGNITUDE * (weaponLevel - 1) - GetUsedSkillTreePoint(r, userSkillIds),
            Rarity.SR => SR_MAGNITUDE * (weaponLevel - 1) - GetUsedSkillTreePoint(r, userSkillIds),
            Rarity.SSR => SSR_MAGNITUDE * (weaponLevel - 1) - GetUsedSkillTreePoint(r, userSkillIds),
            _ => 0,
        };

    public static bool IsCompletable(Rarity r, List<int> ids, int weaponLevel, int[]? userSkillIds) =>
        GetOwnSkillTreePoint(r, weaponLevel, userSkillIds) >= ids.Sum(id => GetRequiredSkillTreePoint(r, id));

    /// <summary>Whether some node can be unlocked now.</summary>
    public static bool IsEnableSkillTree(Rarity rarity, int weaponLevel, int[] userSkillTreeIds)
    {
        if (weaponLevel <= 1)
            return false;
        var own = GetOwnSkillTreePoint(rarity, weaponLevel, userSkillTreeIds);
        foreach (var node in TREE_STRUCTURE)
        {
            if (userSkillTreeIds.Contains(node.Id) || node.Parent != -1 && !userSkillTreeIds.Contains(node.Parent))
                continue;
            if (GetRequiredSkillTreePoint(rarity, node.Id) is > 0 and var price && own >= price)
                return true;
        }
        return false;
    }

    public static List<ISkillTree> GetSkillNodeList(List<ISkillTree>? nodeList) =>
        [.. nodeList?.Where(node => node.Skill?.SkillId.IsNotNullOrEmpty() == true) ?? []];

    /// <summary>What must be unlocked to reach a node, from it towards the root.</summary>
    public static List<int> GetNodeIdsUntilTarget(ISkillTree? targetNode, List<ISkillTree> allNodes, int[] userGetNodeIds)
    {
        var ids = new List<int>();
        for (var node = targetNode; node is not null && !userGetNodeIds.Contains(node.TreeNodeId); )
        {
            ids.Add(node.TreeNodeId);
            var parent = GetParentId(node.TreeNodeId);
            node = allNodes.Find(other => other.TreeNodeId == parent);
            if (node?.IsLearning == true)
                break;
        }
        return ids;
    }

    public static SkillTreeDefine.NodeType GetNodeType(ISkillTree data) =>
        GetParameterType(data.EffectParam) != SkillTreeDefine.ParameterType.NONE ? SkillTreeDefine.NodeType.PARAMETER
        : data.Skill?.SkillId.IsNotNullOrEmpty() == true ? SkillTreeDefine.NodeType.SKILL
        : SkillTreeDefine.NodeType.NONE;

    public static SkillTreeDefine.ParameterType GetParameterType(IParameterData? data) =>
        data switch
        {
            { Critical: > 0 } => SkillTreeDefine.ParameterType.CRITICAL,
            { Hp: > 0 } => SkillTreeDefine.ParameterType.HP,
            { MagicAttack: > 0 } => SkillTreeDefine.ParameterType.MAGIC_ATTACK,
            { MagicDefense: > 0 } => SkillTreeDefine.ParameterType.MAGIC_DEFENCE,
            { PhysicalAttack: > 0 } => SkillTreeDefine.ParameterType.PHYSICAL_ATTACK,
            { PhysicalDefense: > 0 } => SkillTreeDefine.ParameterType.PHYSICAL_DEFENCE,
            { Speed: > 0 } => SkillTreeDefine.ParameterType.SPEED,
            _ => SkillTreeDefine.ParameterType.NONE,
        };

    /// <summary>Critical rates are shown in percent.</summary>
    public static int GetParameterPoint(IParameterData? data, SkillTreeDefine.ParameterType type) =>
        data is null
            ? 0
            : type switch
            {
                SkillTreeDefine.ParameterType.HP => data.Hp,
                SkillTreeDefine.ParameterType.PHYSICAL_ATTACK => data.PhysicalAttack,
                SkillTreeDefine.ParameterType.PHYSICAL_DEFENCE => data.PhysicalDefense,
                SkillTreeDefine.ParameterType.MAGIC_ATTACK => data.MagicAttack,
                SkillTreeDefine.ParameterType.MAGIC_DEFENCE => data.MagicDefense,
                SkillTreeDefine.ParameterType.SPEED => data.Speed,
                SkillTreeDefine.ParameterType.CRITICAL => (int)MathF.Round((float)(data.Critical * 100.0)),
                _ => 0,
            };

    public static int GetParameterPoint(List<ISkillTree> skillTreeList, SkillTreeDefine.ParameterType type) =>
        skillTreeList.Sum(node => GetParameterPoint(node.EffectParam, type));

    public static double GetCriticalPoint(List<ISkillTree> skillTreeList) =>
        skillTreeList.Sum(node =>
            GetParameterType(node.EffectParam) == SkillTreeDefine.ParameterType.CRITICAL ? node.EffectParam!.Critical : 0
        );

    public static string GetParameterPrefix(SkillTreeDefine.ParameterType type, bool omit)
    {
        var key = type switch
        {
            SkillTreeDefine.ParameterType.PHYSICAL_ATTACK => omit ? "PHYSICAL_ATTACK_AB" : "PHYSICAL_ATTACK",
            SkillTreeDefine.ParameterType.PHYSICAL_DEFENCE => omit ? "PHYSICAL_DEFENSE_AB" : "PHYSICAL_DEFENSE",
            SkillTreeDefine.ParameterType.MAGIC_ATTACK => omit ? "MAGIC_ATTACK_AB" : "MAGIC_ATTACK",
            SkillTreeDefine.ParameterType.MAGIC_DEFENCE => omit ? "MAGIC_DEFENSE_AB" : "MAGIC_DEFENSE",
            SkillTreeDefine.ParameterType.HP => "HP",
            SkillTreeDefine.ParameterType.SPEED => "SPEED",
            SkillTreeDefine.ParameterType.CRITICAL => "CRT",
            _ => null,
        };
        if (key is not null)
            return I18nHelper.Get(key);
        Log.Error("Invalid type : " + type);
        return "";
    }

    public static bool IsSufficientGold(int gold, int[]? userSkillIds, Rarity rarity) =>
        userSkillIds is { Length: > 0 } && gold >= GetRequireGold(userSkillIds, rarity);

    /// <summary>What it costs to take all nodes back.</summary>
    public static int GetRequireGold(int[]? userSkillIds, Rarity rarity) =>
        GetUsedSkillTreePoint(rarity, userSkillIds) * VeltoCommonSetting.weapon.SKILL_TREE_RESET_UNIT_GOLD;

    public static Color GetSkillColor() => Color.Parse(SKILL_COLOR);

    public static Color GetParameterColor(SkillTreeDefine.ParameterType type) =>
        type switch
        {
            SkillTreeDefine.ParameterType.PHYSICAL_ATTACK => Color.Parse(PHYSICAL_ATTACK_COLOR),
            SkillTreeDefine.ParameterType.PHYSICAL_DEFENCE => Color.Parse(PHYSICAL_DEFENCE_COLOR),
            SkillTreeDefine.ParameterType.MAGIC_ATTACK => Color.Parse(MAGIC_ATTACK_COLOR),
            SkillTreeDefine.ParameterType.MAGIC_DEFENCE => Color.Parse(MAGIC_DEFENCE_COLOR),
            SkillTreeDefine.ParameterType.HP => Color.Parse(HP_COLOR),
            SkillTreeDefine.ParameterType.SPEED => Color.Parse(SPEED_COLOR),
            SkillTreeDefine.ParameterType.CRITICAL => Color.Parse(CRITICAL_COLOR),
            _ => Color.White,
        };

    public static Color GetGlowColor(Attribute attr) => ColorsOf(attr).Glow;

    public static Color GetCrystalColor(Attribute attr) => ColorsOf(attr).Crystal;

    public static Color GetInLineColor(Attribute attr) => ColorsOf(attr).Line;

    public static Color GetBgColor(Attribute attr) => ColorsOf(attr).Background;

    static TreeColors ColorsOf(Attribute attr) => ColorsByAttribute.GetValueOrDefault(attr, Colorless);
}
