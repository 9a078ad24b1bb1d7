namespace Velto;

/// <summary>A town's quests have slid off the map.</summary>
public class MapCloseQuestEvent;
