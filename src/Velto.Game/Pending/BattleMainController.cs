namespace Velto;

public partial class BattleMainController : BaseBattleController;
