#nullable disable
namespace Velto;

public partial class BattleLabyrinthSkillUtils : IBattleSkillUtils;
