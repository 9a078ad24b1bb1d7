using System.Text.RegularExpressions;

namespace Velto;

/// <summary>Sizes of the labyrinth's map.</summary>
public static class LabyrinthMapDefine
{
    public const float GRID_X = 700,
        GRID_Y = 375,
        SUB_QUEST_OFFSET_Y = 210;
    public const int LIST_TOP_MARGIN = 825,
        LIST_BOTTOM_MARGIN = 825,
        MAX_FRIEND_DISPLAY_COUNT = 3;
    public const string LABYRINTH_MAP_BOSS_EFFECT = "ef_ad_aura_10";
    public static readonly string[] LABYRINTH_MAP_EFFECTS = [LABYRINTH_MAP_BOSS_EFFECT];
}
