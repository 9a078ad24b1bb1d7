#nullable disable
namespace Velto;

public partial class ChargeConnectBattleCharacter : BattleCharacter;
