namespace Velto;

public partial class BattleLabyrinthController : BaseBattleController;
