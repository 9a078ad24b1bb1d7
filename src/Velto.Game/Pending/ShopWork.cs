namespace Velto;

public partial class ShopWork : BaseWork;
