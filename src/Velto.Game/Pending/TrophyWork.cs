namespace Velto;

public partial class TrophyWork : BaseWork;
