namespace Velto;

public partial class ModuleLockWork : BaseWork;
