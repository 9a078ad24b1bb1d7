namespace Velto;

/// <summary>Who decides with whom a quest is fought.</summary>
public enum QuestMatching
{
    /// <summary>The player, who chooses among all kinds of <see cref="AutoMatchingType"/>.</summary>
    CHOICE,
    ALONE,
    HUNT,
    XBOOST,
    LABYRINTH,
}

/// <summary>What each quest allows, for the game that offers it and for the services that let people in.</summary>
public static class QuestMatchingExtensions
{
    public static QuestMatching Matching(this IQuestData quest) =>
        Of(
            quest.IsMultiForbidden,
            !string.IsNullOrEmpty(quest.HuntScoreRateId),
            quest.IsXBoostQuest,
            quest.Category == QuestCategory.LABYRINTH
        );

    public static QuestMatching Matching(this QuestMasterResponseData quest) =>
        Of(quest.multi_forbidden, !string.IsNullOrEmpty(quest.hunt_score_rate_id), quest.is_xboost, quest.category == "labyrinth");

    static QuestMatching Of(bool isMultiForbidden, bool isHunt, bool isXBoost, bool isLabyrinth) =>
        isMultiForbidden ? QuestMatching.ALONE
        : isHunt ? QuestMatching.HUNT
        : isXBoost ? QuestMatching.XBOOST
        : isLabyrinth ? QuestMatching.LABYRINTH
        : QuestMatching.CHOICE;

    /// <summary>What a player's wish comes to.</summary>
    public static AutoMatchingType Grant(this QuestMatching matching, AutoMatchingType wish) =>
        matching switch
        {
            QuestMatching.CHOICE => wish,
            QuestMatching.ALONE or QuestMatching.LABYRINTH => AutoMatchingType.SOLO,
            _ => AutoMatchingType.OPEN,
        };
}
