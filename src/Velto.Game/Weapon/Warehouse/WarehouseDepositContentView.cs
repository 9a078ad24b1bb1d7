/*
 * Supplies the texts and the upper figure of the count for the page that puts weapons away; the
 * base class runs the choosing itself.
 */
namespace Velto;

/// <summary>The player's weapons, to be put on a shelf.</summary>
public class WarehouseDepositContentView : WarehouseChoiceContentView
{
    protected override string MainButtonKey => "WAREHOUSE_CONFIRM_BUTTON_TITLE";
    protected override string InductionKey => "WAREHOUSE_DEPOSIT_DIRECTION";
    protected override string NoRoomKey => "WAREHOUSE_DEPOSIT_NO_ROOM";
    /// <summary>
    /// The delegate given to Init must also be an IWarehouseDepositDelegate, or this cast throws.
    /// </summary>
    protected override int MostWeapons => ((IWarehouseDepositDelegate)_warehouseDelegate).GetWeaponBoxLimitNumber();

    protected override void InitCommonView()
    {
        _titleText.SetTitle(I18nHelper.Get("WAREHOUSE_DEPOSIT_TITLE", _warehouseDelegate.GetSelectWarehouseNumber()));
        base.InitCommonView();
    }
}
