namespace Velto;

/// <summary>An exchange that has brought one thing.</summary>
[Family(Loader = "Exchange", Order = 7)]
public partial class ExchangeResultPopupViewModel : GenericPopupViewModel
{
    public partial ExchangeResultData? ExchangeResult { get; set; }
}
