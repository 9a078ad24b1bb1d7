namespace Velto;

public partial class StartUpWork : BaseWork;
