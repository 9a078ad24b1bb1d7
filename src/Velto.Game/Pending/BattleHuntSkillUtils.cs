#nullable disable
namespace Velto;

public partial class BattleHuntSkillUtils : IBattleSkillUtils;
