namespace Velto;

public partial class EventTopWork : BaseWork;
