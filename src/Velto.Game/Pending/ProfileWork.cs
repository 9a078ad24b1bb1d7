namespace Velto;

public partial class ProfileWork : BaseWork;
