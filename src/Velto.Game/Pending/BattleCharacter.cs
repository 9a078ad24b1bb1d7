namespace Velto;

public partial class BattleCharacter;
