namespace Velto;

/// <summary>Levels and experience of the player, of characters and of weapons.</summary>
public static class ExpTableUtils
{
    public const string RANK_TABLE_KEY = "rank",
        CHARA_TABLE_KEY = "character",
        WEAPON_TABLE_KEY = "weapon_needed",
        WEAPON_N_KEY = "weapon_resource_n",
        WEAPON_R_KEY = "weapon_resource_r",
        WEAPON_SR_KEY = "weapon_resource_sr",
        WEAPON_SSR_KEY = "weapon_resource_ssr";

    public static string GetTableKey(TableType keyType) =>
        keyType switch
        {
            TableType.RANK => RANK_TABLE_KEY,
            TableType.CHARACTER => CHARA_TABLE_KEY,
            TableType.WEAPON => WEAPON_TABLE_KEY,
            TableType.WEAPON_RESOURCE_N => WEAPON_N_KEY,
            TableType.WEAPON_RESOURCE_R => WEAPON_R_KEY,
            TableType.WEAPON_RESOURCE_SR => WEAPON_SR_KEY,
            TableType.WEAPON_RESOURCE_SSR => WEAPON_SSR_KEY,
            _ => "",
        };

    public static LevelMasterResponseData? SafeGetTable(string tableKey)
    {
        if (ServiceContainer.VeltoMasterToDictionaryManager.LevelMasterMap.SafeTryGetValue(tableKey, out var table))
            return table;
        Log.Error($"levelMasterData == null TableKey:{tableKey}");
        return null;
    }

    public static LevelLevelsMasterResponseData? SafeGetTableData(int level, string tableKey)
    {
        if (SafeGetTable(tableKey) is not { } table)
            return null;
        var row = table.levels.GetSafeValue(level - 1);
        if (row is null)
            Log.Error($"levelData == null Level:{level}");
        return row;
    }

    /// <summary>The total with which a level begins.</summary>
    public static int GetTotalExp(int level, TableType type)
    {
        if (SafeGetTableData(level, GetTableKey(type)) is { } row)
            return row.exp;
        Log.Error($"levelData == null  Level:{level} Type:{type}");
        return 0;
    }

    /// <summary>The last total that still belongs to the level.</summary>
    public static int GetMaxTotalExp(int level, TableType type) => GetTotalExp(level + 1, type) - 1;

    public static int GetMaxStaminaFromRank(int rank) => RankRow(rank)?.max_stamina ?? 0;

    public static int GetMaxFriendFromRank(int rank) => RankRow(rank)?.max_friends ?? 0;

    /// <summary>Total by level, from the first level to one above the second.</summary>
    public static Dictionary<int, int> GetLimitedExpTable(int beforeLevel, int afterLevel, TableType type)
    {
        var totals = new Dictionary<int, int>();
        var last = Math.Min(afterLevel + 1, GetTableMaxLevel(type));
        for (var level = beforeLevel; level <= last; level++)
            totals[level] = GetTotalExp(level, type);
        return totals;
    }

    public static int GetTableMaxLevel(TableType type) => GetTableMaxLevel(GetTableKey(type));

    public static int GetTableMaxLevel(string tableKey) => SafeGetTable(tableKey)?.levels?.Length ?? 0;

    public static int GetExpRangeValue(int level, int nextNum, TableType type) =>
        GetTotalExp(Math.Min(GetTableMaxLevel(type), level + nextNum), type) - GetTotalExp(level, type);

    public static int GetRequireExp(int level, int userTotalExp, TableType type) => GetTotalExp(level, type) - userTotalExp;

    public static int GetLevelFromExp(int userTotalExp, TableType type)
    {
        if (SafeGetTable(GetTableKey(type))?.levels is not { Length: > 0 } levels)
        {
            Log.Error($"levelList == null UserTotalExp:{userTotalExp} Type:{type}");
            return 0;
        }
        var above = Array.FindIndex(levels, row => row.exp > userTotalExp);
        return above < 0 ? levels.Length : above;
    }

    public static int GetExpFromCurrentLevel(int userTotalExp, int currentLevel, TableType type) =>
        userTotalExp - GetTotalExp(currentLevel, type);

    public static int GetLevelUpNumFromExp(int levelBeforeLevelUp, int userTotalExpAfterLevelUp, TableType type) =>
        GetLevelFromExp(userTotalExpAfterLevelUp, type) - levelBeforeLevelUp;

    /// <summary>How full a level's gauge is; the last level's is full.</summary>
    public static float GetExpRatio(int currentLevel, int userTotalExp, TableType type) =>
        GetExpRangeValue(currentLevel, 1, type) is > 0 and var range
            ? GetExpFromCurrentLevel(userTotalExp, currentLevel, type) / (float)range
            : 1;

    public static TableType WeaponRarityToTableType(Rarity rarity) =>
        rarity switch
        {
            Rarity.N => TableType.WEAPON_RESOURCE_N,
            Rarity.R => TableType.WEAPON_RESOURCE_R,
            Rarity.SR => TableType.WEAPON_RESOURCE_SR,
            Rarity.SSR => TableType.WEAPON_RESOURCE_SSR,
            _ => TableType.NONE,
        };

    public static int GetWeaponMaxLevel(Rarity rarity, int limitBreak, int liberation) =>
        rarity switch
        {
            Rarity.N => At(VeltoCommonSetting.weapon.MAX_LEVEL_N, limitBreak + liberation),
            Rarity.R => At(VeltoCommonSetting.weapon.MAX_LEVEL_R, limitBreak + liberation),
            Rarity.SR => At(VeltoCommonSetting.weapon.MAX_LEVEL_SR, limitBreak + liberation),
            Rarity.SSR => At(VeltoCommonSetting.weapon.MAX_LEVEL_SSR, limitBreak + liberation),
            _ => 1,
        };

    public static int GetCharacterMaxLevel(Rarity rarity, int limitBreak) =>
        rarity switch
        {
            Rarity.R => At(VeltoConfig.CHARACTER_MAX_LEVEL_R, limitBreak),
            Rarity.SR => At(VeltoConfig.CHARACTER_MAX_LEVEL_SR, limitBreak),
            Rarity.SSR => At(VeltoConfig.CHARACTER_MAX_LEVEL_SSR, limitBreak),
            _ => 1,
        };

    // A count beyond the list keeps the last cap instead of stopping the game.
    static int At(IReadOnlyList<int> levels, int count) => levels[Math.Min(count, levels.Count - 1)];

    static LevelLevelsMasterResponseData? RankRow(int rank)
    {
        var row = SafeGetTableData(rank, RANK_TABLE_KEY);
        if (row is null)
            Log.Error($"levelData is null, Rank : {rank}");
        return row;
    }
}
