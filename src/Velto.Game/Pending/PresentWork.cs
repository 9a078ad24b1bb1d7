namespace Velto;

public partial class PresentWork : BaseWork;
