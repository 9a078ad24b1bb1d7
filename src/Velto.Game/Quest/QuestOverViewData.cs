namespace Velto;

/// <summary>Stands for the overview of a quest, which holds nothing of its own.</summary>
[Spare]
public class QuestOverViewData;
