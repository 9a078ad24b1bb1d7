namespace Velto;

/// <summary>The terms of use, which a new player accepts.</summary>
[Family(Loader = "Title", Order = 2)]
public partial class TermsPopupViewModel : GenericPopupViewModel
{
    public partial Action? OnClickTakeOver { get; set; }
    public partial Action? OnClickTermsWeb { get; set; }
    public partial Action? OnClickBetaWeb { get; set; }

    [Command(Published = true)]
    public partial void ExecuteAgreeTerms();
}
