namespace Velto;

/// <summary>Writes each choice into the filter, and hands it to the list when the player confirms.</summary>
public class PresentRefinePopupController : PresentRefinePopupControllerBase
{
    protected override void ChangeCategoryRefine(PresentRefinePopupViewModel viewModel, PresentCategoryRefineChangeData arg) =>
        viewModel.Filter!.Category = arg.presentCategory;

    protected override void ChangeRarityRefine(PresentRefinePopupViewModel viewModel, PresentRarityRefineChangeData arg) =>
        Change(viewModel.Filter!.Raritys, arg.presentRarityType, arg.IsSelected);

    protected override void ChangeAttributeRefine(PresentRefinePopupViewModel viewModel, PresentAttributeRefineChangeData arg) =>
        Change(viewModel.Filter!.Attributes, arg.presentAttributeType, arg.IsSelected);

    protected override void ChangeWeaponPartRefine(PresentRefinePopupViewModel viewModel, PresentWeaponPartRefineChangeData arg) =>
        Change(viewModel.Filter!.Positions, arg.presentWeaponPositionType, arg.IsSelected);

    static void Change<T>(List<T> chosen, T value, bool isSelected)
    {
        if (!isSelected)
            chosen.RemoveAll(one => Equals(one, value));
        else if (!chosen.Contains(value))
            chosen.Add(value);
    }

    protected override void ClosePopup(PopupViewModel viewModel)
    {
        if (viewModel is PresentRefinePopupViewModel { IsCanceled: false, WillClose: false, PresentList: { } list, Filter: { } filter })
        {
            Publish(new PresentFilterChangeEvent { presentListViewModel = list, filter = filter });
            Publish(new ListOrderChosenEvent());
        }
        base.ClosePopup(viewModel);
    }
}
