namespace Velto;

/// <summary>Tells that a tree is forgotten.</summary>
[Family(Loader = "SkillTree", Order = 8)]
public partial class SkillTreeAfterResetPopupViewModel : GenericPopupViewModel
{
    public partial int BeforeGold { get; set; }
    public partial int AfterGold { get; set; }
}
