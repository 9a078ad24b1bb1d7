namespace Velto;

public partial class CharacterListWork : BaseWork;
