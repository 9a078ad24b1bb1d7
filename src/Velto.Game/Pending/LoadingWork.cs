namespace Velto;

public partial class LoadingWork : BaseWork;
