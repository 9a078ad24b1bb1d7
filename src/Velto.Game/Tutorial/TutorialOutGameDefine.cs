namespace Velto;

/// <summary>Values of the tutorial in the menus.</summary>
public static class TutorialOutGameDefine
{
    public const string QUEST_SELECT_BATTLE_ID = "quest-main-1-2";
}
