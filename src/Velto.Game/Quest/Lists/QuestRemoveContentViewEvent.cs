namespace Velto;

/// <summary>Takes the quest pages away.</summary>
public class QuestRemoveContentViewEvent;
