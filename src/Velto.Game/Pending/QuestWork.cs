namespace Velto;

public partial class QuestWork : BaseWork;
