namespace Velto;

/// <summary>Asks whether a node is to be learnt, with all that leads to it.</summary>
[Family(Loader = "SkillTree", Order = 2)]
public partial class SkillTreeCompleteConfirmPopupViewModel : GenericPopupViewModel
{
    public partial IUserWeaponData? Target { get; set; }
    public partial int UpdateId { get; set; }

    /// <summary>The node that was tapped, then those that lead to it, upwards.</summary>
    public partial ObservableList<ISkillTree> CompleteList { get; }

    [Command]
    public partial void ExecuteUseSkillTreePoint();
}
