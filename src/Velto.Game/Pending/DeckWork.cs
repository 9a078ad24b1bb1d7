namespace Velto;

public partial class DeckWork : BaseWork;
