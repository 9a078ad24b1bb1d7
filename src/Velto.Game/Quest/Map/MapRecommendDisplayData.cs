namespace Velto;

/// <summary>The map's button for recommended quests.</summary>
public class MapRecommendDisplayData
{
    public bool IsVisible { get; set; }
}
