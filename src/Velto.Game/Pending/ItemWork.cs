namespace Velto;

public partial class ItemWork : BaseWork;
