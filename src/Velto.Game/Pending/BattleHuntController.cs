namespace Velto;

public partial class BattleHuntController : BaseBattleController;
