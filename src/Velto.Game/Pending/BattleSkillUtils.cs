#nullable disable
namespace Velto;

public partial class BattleSkillUtils : IBattleSkillUtils;
