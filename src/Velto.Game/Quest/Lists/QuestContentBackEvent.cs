namespace Velto;

/// <summary>Steps back within the quest pages.</summary>
public class QuestContentBackEvent;
