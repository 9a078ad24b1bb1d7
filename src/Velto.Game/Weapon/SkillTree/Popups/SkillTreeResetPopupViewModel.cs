namespace Velto;

/// <summary>Asks whether a weapon is to forget its whole tree.</summary>
[Family(Loader = "SkillTree", Order = 5)]
public partial class SkillTreeResetPopupViewModel : GenericPopupViewModel
{
    public partial int GoldCount { get; set; }
    public partial IUserWeaponData? Target { get; set; }

    [Command]
    public partial void ExecuteReset();
}
