namespace Velto;

/// <summary>Asks before stones are spent on stamina, or leads to the shop when they are too few.</summary>
[Family(Loader = "Quest", Order = 5)]
public partial class QuestStaminaRecoveryStoneUseConfirmPopupViewModel : GenericPopupViewModel
{
    [Command]
    public partial void ExecuteConfirmUseStone();

    [Command]
    public partial void ExecuteGoToShop();
}
