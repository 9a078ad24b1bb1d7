namespace Velto;

public partial class UserQuestDataManager;
