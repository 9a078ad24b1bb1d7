namespace Velto;

public partial class GuildWork : BaseWork;
