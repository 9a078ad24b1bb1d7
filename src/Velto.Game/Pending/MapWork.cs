namespace Velto;

public partial class MapWork : BaseWork;
