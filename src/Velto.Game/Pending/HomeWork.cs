namespace Velto;

public partial class HomeWork : BaseWork;
