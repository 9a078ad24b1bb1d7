using System.Text.RegularExpressions;

namespace Velto;

/// <summary>Names the floors of the labyrinth.</summary>
public static class LabyrinthMapUtils
{
    /// <summary>The floor's number in the given text, or the quest's title when it names no floor.</summary>
    public static string ReplaceFloorString(IUserLabyrinthMapQuestData questData, string i18nId)
    {
        var title = questData.QuestData.Title;
        if (!Regex.IsMatch(title, I18nHelper.Get("LABYRINTH_MAP_FLOOR_PATTERN")))
            return title;
        return I18nHelper.Get(i18nId, Regex.Match(title, "[0-9]+").Value);
    }
}
