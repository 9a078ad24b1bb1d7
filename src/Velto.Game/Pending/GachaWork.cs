namespace Velto;

public partial class GachaWork : BaseWork;
