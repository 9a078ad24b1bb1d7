namespace Velto;

public partial class CharacterLimitbreakWork : BaseWork;
