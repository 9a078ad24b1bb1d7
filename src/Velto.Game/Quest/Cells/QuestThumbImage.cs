namespace Velto;

/// <summary>The square picture of a quest in its frame.</summary>
public class QuestThumbImage : VeltoRawImage;
