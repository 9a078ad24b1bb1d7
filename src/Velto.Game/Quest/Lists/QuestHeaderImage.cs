namespace Velto;

/// <summary>The wide picture above a list of quests.</summary>
public class QuestHeaderImage : VeltoRawImage;
