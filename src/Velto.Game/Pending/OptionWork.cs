namespace Velto;

public partial class OptionWork : BaseWork;
