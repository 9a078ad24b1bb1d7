namespace Velto;

/// <summary>Base of the controllers of popups with the common frame.</summary>
public class GenericPopupController : GenericPopupControllerBase
{
    protected override void InitializeGenericPopup(GenericPopupViewModel viewModel)
    {
        base.InitializeGenericPopup(viewModel);
        viewModel.Id = "GenericPopup";
    }
}
