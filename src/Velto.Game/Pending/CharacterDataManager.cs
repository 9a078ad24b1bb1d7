namespace Velto;

public partial class CharacterDataManager;
