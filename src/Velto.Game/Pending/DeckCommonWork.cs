namespace Velto;

public partial class DeckCommonWork;
