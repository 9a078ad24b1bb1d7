namespace Velto;

/// <summary>All that the map shows in one visit.</summary>
public class MapDisplayData
{
    public bool IsTutorial;
    public bool IsTodayFirst;
    public bool IsTodayFirstLastestRegion;
    public IUserCharacterData? character;
    public MapEventDisplayData eventDisplayData = null!;
    public MapRecommendDisplayData recommendDisplayData = null!;
    public MapCharacterQuestDisplayData characterQuestDisplayData = null!;
    public MapWorldSelectDisplayData worldSelectDisplayData = null!;

    /// <summary>Stays null: <see cref="MapWork.GetModuleUnLockData"/> has them, and forgets them once they have been read.</summary>
    public ModuleUnLockData? _moduleUnLockData;
    public bool IsAllMainQuestCleared;

    /// <summary>Stays false: <see cref="MapWork.IsAllMainQuestClearSession"/> knows, and forgets it once it has been shown.</summary>
    public bool IsAllMainQuestClearCurrentSession;
}
