namespace Velto;

/// <summary>The terms can't be passed by with the back key.</summary>
public class TermsPopupController : TermsPopupControllerBase
{
    protected override void AgreeTerms(TermsPopupViewModel viewModel) => ClosePopup(viewModel);

    protected override void PopupBack(PopupViewModel viewModel) { }
}
