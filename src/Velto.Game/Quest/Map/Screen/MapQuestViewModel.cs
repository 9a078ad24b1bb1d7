namespace Velto;

/// <summary>The quests of a town, over the map.</summary>
[Family(Loader = "Map", Order = 2)]
public partial class MapQuestViewModel : QuestViewModel;
