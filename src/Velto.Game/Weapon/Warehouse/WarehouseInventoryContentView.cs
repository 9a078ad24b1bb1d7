/*
 * Shows one shelf without any choosing, and offers the way to the takeout page as its main button.
 * That button follows the position shown: it is checked at the start, on a change of position and
 * when the visible list changes.
 */
namespace Velto;

/// <summary>What lies on a shelf, to be looked at.</summary>
public class WarehouseInventoryContentView : WarehouseContentView
{
    protected override void InitCommonView()
    {
        ShowShelfNumber();
        ShowNumber(_warehouseDelegate.GetSelectCapacityNumber());
        _footer.OkButton.SetLabel(I18nHelper.Get("WAREHOUSE_TAKEOUT_BUTTON_TITLE"));
        // The event tells only of later changes, so the position shown at the start is checked by
        // the direct call after it.
        _pager.PositionChanged += OfferTakeout;
        OfferTakeout(_pager.Position);
    }

    void OfferTakeout(WeaponPosition position)
    {
        // Only the position shown counts: with weapons for attack but none for defense, the button
        // is off on the defense page.
        if (_warehouseDelegate.GetWeaponDataListByPosition(position).Count > 0)
            _footer.EnableOKButton();
        else
            _footer.DisableOKButton();
    }

    protected override void UpdateGrid(WarehouseGridListView grid, WeaponPosition position)
    {
        grid.OnInductionButtonTap = ((IWarehouseInventoryDelegate)_warehouseDelegate).OnInductionButtonTap;
        grid.UpdateData(
            _warehouseDelegate.GetWeaponDataListByPosition(position),
            GetContentTextType(),
            _warehouseDelegate.GetFilterSortKey(),
            onCellUpdated: null
        );
    }

    /// <summary>
    /// Goes by the number for the whole shelf: if 4 weapons lie there and the filter hides them
    /// all, the plain text appears without the way out.
    /// </summary>
    NoContentTextType GetContentTextType() =>
        _warehouseDelegate.GetWeaponNumber() == 0 ? NoContentTextType.INDUCTUION : NoContentTextType.NO_CONTENTS;

    public void UpdateWeaponListView(WeaponPosition position)
    {
        if (!IsReady || position != _pager.Position)
            return;
        _pager.Refresh();
        OfferTakeout(position);
    }
}
