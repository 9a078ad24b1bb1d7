namespace Velto;

public partial class GachaTopWork : BaseWork;
