namespace Velto;

/// <summary>Asks before an item is used for stamina.</summary>
[Family(Loader = "Quest", Order = 8)]
public partial class QuestStaminaRecoveryItemUseConfirmPopupViewModel : GenericPopupViewModel
{
    public partial IUserItemData? RecoveryItem { get; set; }

    [Command]
    public partial void ExecuteConfirmUseRecoveryItem();
}
