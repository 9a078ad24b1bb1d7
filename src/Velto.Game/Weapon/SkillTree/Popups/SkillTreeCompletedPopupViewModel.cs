namespace Velto;

/// <summary>Tells what a weapon has learnt.</summary>
[Family(Loader = "SkillTree", Order = 4)]
public partial class SkillTreeCompletedPopupViewModel : GenericPopupViewModel
{
    /// <summary>As it was before.</summary>
    public partial IUserWeaponData? Target { get; set; }
    public partial ObservableList<ISkillTree> CompleteList { get; }
}
