namespace Velto;

/// <summary>Tells that stamina is short, and offers the two ways to more.</summary>
[Family(Loader = "Quest", Order = 7)]
public partial class QuestStaminaShortPopupViewModel : GenericPopupViewModel
{
    public partial bool HasRecoveryItem { get; set; }

    [Command]
    public partial void ExecuteUseStone();

    [Command]
    public partial void ExecuteUseItem();
}
