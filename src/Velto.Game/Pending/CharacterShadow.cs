namespace Velto;

public partial class CharacterShadow : Component;
