namespace Velto;

/// <summary>How many tickets are to be used at once.</summary>
[Family(Loader = "Gacha", Order = 5)]
public partial class GachaTicketPopupViewModel : GenericPopupViewModel
{
    public partial int UseQuantity { get; set; }
    public partial int CurrentTicket { get; set; }

    [Command]
    public partial void ExecuteChangeUseQuantity(int arg);
}
