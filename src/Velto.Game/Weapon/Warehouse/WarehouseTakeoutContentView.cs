/*
 * Sets the texts and the count's upper figure for taking weapons off a shelf; the choosing comes
 * from the base class.
 */
namespace Velto;

/// <summary>The weapons on a shelf, to be taken back.</summary>
public class WarehouseTakeoutContentView : WarehouseChoiceContentView
{
    protected override string MainButtonKey => "WAREHOUSE_TAKEOUT_BUTTON_TITLE";
    protected override string InductionKey => "WAREHOUSE_TAKEOUT_DIRECTION";
    protected override string NoRoomKey => "WAREHOUSE_TAKEOUT_NO_ROOM";
    /// <summary>
    /// The shelf's full capacity, not the limit for choosing; the delegate must be an
    /// IWarehouseTakeoutDelegate.
    /// </summary>
    protected override int MostWeapons => ((IWarehouseTakeoutDelegate)_warehouseDelegate).GetWarehouseCapacityNumber();

    protected override void InitCommonView()
    {
        ShowShelfNumber();
        base.InitCommonView();
    }
}
