namespace Velto;

public partial class InGameLabyrinthCharacter : InGameCharacter;
