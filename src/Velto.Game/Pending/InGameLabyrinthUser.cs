namespace Velto;

public partial class InGameLabyrinthUser : InGameUser
{
    public void OnChangeAiType(BattleAiType type) => throw new NotImplementedException();
}
