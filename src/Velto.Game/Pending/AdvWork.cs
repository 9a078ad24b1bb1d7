namespace Velto;

public partial class AdvWork : BaseWork;
