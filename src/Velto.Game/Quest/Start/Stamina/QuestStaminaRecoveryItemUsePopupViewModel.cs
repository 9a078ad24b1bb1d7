namespace Velto;

/// <summary>The items that give stamina back.</summary>
[Family(Loader = "Quest", Order = 6)]
public partial class QuestStaminaRecoveryItemUsePopupViewModel : GenericPopupViewModel
{
    public partial ObservableList<QuestStaminaRecoveryItemData> UserRecoveryItems { get; }

    [Command]
    public partial void ExecuteUseRecoveryItem(IUserItemData arg);
}
