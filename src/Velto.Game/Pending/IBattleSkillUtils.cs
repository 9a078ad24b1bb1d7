#nullable disable
namespace Velto;

public partial interface IBattleSkillUtils;
