#nullable disable

namespace Velto;

/// <summary>All that the map shows in one visit.</summary>
public class MapDisplayData
{
    public bool IsTutorial;
    public bool IsTodayFirst;
    public bool IsTodayFirstLastestRegion;
    public IUserCharacterData character;
    public MapEventDisplayData eventDisplayData;
    public MapRecommendDisplayData recommendDisplayData;
    public MapCharacterQuestDisplayData characterQuestDisplayData;
    public MapWorldSelectDisplayData worldSelectDisplayData;
    public bool IsAllMainQuestCleared;
    /// <summary>Stays false: <see cref="MapWork.IsAllMainQuestClearSession"/> knows, and forgets it once it has been shown.</summary>
    public bool IsAllMainQuestClearCurrentSession;
}
