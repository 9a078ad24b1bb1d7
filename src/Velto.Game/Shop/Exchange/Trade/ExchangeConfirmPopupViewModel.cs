namespace Velto;

/// <summary>An offer, before the player agrees.</summary>
[Family(Loader = "Exchange", Order = 6)]
public partial class ExchangeConfirmPopupViewModel : GenericPopupViewModel
{
    public partial ExchangeConfirmData? ExchangeConfirm { get; set; }

    [Command]
    public partial void ExecuteExchangeComfirmExecute(int arg);
}
