namespace Velto;

public partial class QuestGroupDataManager;
