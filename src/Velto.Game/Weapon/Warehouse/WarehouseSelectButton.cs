/*
 * Draws one shelf's button and reports a tap with the shelf's id. Setup fills in the number and
 * the count; whether it can be tapped, the lock and the price are set by separate calls.
 */
namespace Velto;

/// <summary>One shelf in a list: its number, how full it is, and its price while it isn't bought.</summary>
public class WarehouseSelectButton : Component
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _titleText,
        _capacityText,
        _warehouseLockText;

    [Scene]
    SceneObject _warehouseLock;

    public void Setup(string warehouseId, int currentCapacityNumber, int maxCapacityNumber, Action<string>? onClick)
    {
        // Without a callback the button's handler is left as it was.
        if (onClick is not null)
            _button.OnClickHandler = () => onClick(warehouseId);
        TitleTextSetup(WarehouseWays.NumberOf(warehouseId));
        CapacotyTextSetup(currentCapacityNumber, maxCapacityNumber);
    }

    public void TitleTextSetup(int warehouseNumber) => _titleText.Text = I18nHelper.Get("WAREHOUSE_SELECT_BUTTON_TEXT", warehouseNumber);

    /// <summary>
    /// 12 weapons on a shelf for 50 read "12 / 50".
    /// </summary>
    public void CapacotyTextSetup(int currentCapacityNumber, int maxCapacityNumber) =>
        _capacityText.Text = $"{currentCapacityNumber} / {maxCapacityNumber}";

    public void EnableWarehouseButton() => _button.EnableTap();

    public void DisableWarehouseButton() => _button.DisableTap();

    public void EnableWarehouseLock() => ShowLock(true);

    public void DisableWarehouseLock() => ShowLock(false);

    /// <summary>
    /// Lock sign and greyed look change together; EnableTap and DisableTap are not called here.
    /// </summary>
    void ShowLock(bool isLocked)
    {
        _warehouseLock.Active = isLocked;
        _button.DisableView = isLocked;
    }

    /// <summary>
    /// Sets only the price text; the lock itself appears through EnableWarehouseLock.
    /// </summary>
    public void WarehouseLockTextSetup(int warehousePayNumber) =>
        _warehouseLockText.Text = I18nHelper.Get("WAREHOUSE_SELECT_BUTTON_LOCK_TEXT", warehousePayNumber);
}
