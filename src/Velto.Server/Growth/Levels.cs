/*
 * Looks up level rows, turns experience into a level and finds the highest level that a rarity and
 * its limit breaks allow.
 */
namespace Velto.Server;

/// <summary>Levels and the experience that they take, from the tables that the client reads too.</summary>
static class Levels
{
    /// <summary>
    /// The first row is level 1, and Reached needs exp to rise from row to row: with 0, 100 and
    /// 300, a total of 150 reaches level 2.
    /// </summary>
    static LevelLevelsMasterResponseData[] Table(GameData data, string table) => data.Get<LevelMasterResponseData>(table).levels;

    /// <summary>
    /// Levels outside the table take its nearest end, so 0 gives the first row.
    /// </summary>
    public static LevelLevelsMasterResponseData Row(GameData data, string table, int level) =>
        Table(data, table)[Math.Clamp(level, 1, Table(data, table).Length) - 1];

    /// <summary>The level that a total of experience reaches.</summary>
    public static int Reached(GameData data, string table, int exp) => Table(data, table).TakeWhile(level => level.exp <= exp).Count();

    public static int HighestOf(CommonSettingMasterResponseData setting, CharacterRow character, int limitBreak) =>
        (
            character.rarity switch
            {
                "SSR" => setting.character.max_level_ssr,
                "SR" => setting.character.max_level_sr,
                _ => setting.character.max_level_r,
            }
        )[limitBreak];

    /// <summary>
    /// Both kinds of raise share one array: two limit breaks and one liberation read entry 3.
    /// </summary>
    public static int HighestOf(CommonSettingMasterResponseData setting, WeaponRow weapon, int limitBreak, int liberation) =>
        ByRarity(
            weapon.rarity,
            setting.weapon.max_level_n,
            setting.weapon.max_level_r,
            setting.weapon.max_level_sr,
            setting.weapon.max_level_ssr
        )[limitBreak + liberation];

    /// <summary>
    /// An unknown rarity counts as SSR here.
    /// </summary>
    public static T ByRarity<T>(string rarity, T n, T r, T sr, T ssr) =>
        rarity switch
        {
            "N" => n,
            "R" => r,
            "SR" => sr,
            _ => ssr,
        };
}
