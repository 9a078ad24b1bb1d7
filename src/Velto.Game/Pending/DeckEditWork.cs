namespace Velto;

public partial class DeckEditWork : BaseWork;
