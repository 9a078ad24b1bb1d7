namespace Velto;

/// <summary>The scenery around a tree.</summary>
[Family(Loader = "SkillTree", Order = 7)]
public partial class SkillTree3DContentViewModel : ViewModel
{
    public partial IUserWeaponData? Target { get; set; }
}
