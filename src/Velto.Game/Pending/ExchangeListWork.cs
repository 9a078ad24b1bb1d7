namespace Velto;

public partial class ExchangeListWork : BaseWork;
