namespace Velto;

public partial class InGameLabyrinthCharacter : InGameCharacter
{
    public bool IsTargetedEnemy => throw new NotImplementedException();
}
