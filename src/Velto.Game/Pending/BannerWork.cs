namespace Velto;

public partial class BannerWork : BaseWork;
