namespace Velto;

public partial class SkillFlashAdjustmentDataManager;
