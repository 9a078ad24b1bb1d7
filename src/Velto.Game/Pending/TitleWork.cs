namespace Velto;

public partial class TitleWork : BaseWork;
