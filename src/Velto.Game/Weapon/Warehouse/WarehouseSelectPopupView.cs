/*
 * Lists the shelves as buttons and sends the id of the one tapped on as a command. Bind fetches
 * the list first and then makes the buttons from it, growing the popup with each.
 */
namespace Velto;

/// <summary>The shelves that the player has. A full one can't be chosen.</summary>
public class WarehouseSelectPopupView : WarehouseSelectPopupViewBase
{
    /// <summary>
    /// Height added to the background per button, so three shelves make it 546 taller.
    /// </summary>
    const float BUTTON_PITCH = 182;

    [Scene]
    Template<WarehouseSelectButton> _warehouseSelectButtonTemplate;

    [Scene]
    SceneObject _buttonContainer;

    [Scene]
    MainButton _footerCloseButton;

    List<IUserWarehouseData> _warehouseList = [];

    static WarehouseWork Work => ServiceContainer.WorkManager.WarehouseWork;

    protected override void Bind()
    {
        base.Bind();
        SetupTitle(I18nHelper.Get("WAREHOUSE_SELECT_TITLE"));
        GetWarehouseList();
        SetupSelectButton();
        SetupFooter();
    }

    void GetWarehouseList() => _warehouseList = Work.WarehouseList;

    void SetupSelectButton()
    {
        foreach (var warehouse in _warehouseList)
        {
            // Skipped shelves get neither a button nor extra height.
            if (warehouse.Status == WarehouseStatus.UNAVAILABLE)
                continue;
            var button = _warehouseSelectButtonTemplate.Create(_buttonContainer);
            button.Setup(warehouse.WarehouseId, warehouse.Weapons.Count, Work.warehouseCapacity, OnButtonTap);
            // With a capacity of 50, a shelf holding 50 is shown but can't be tapped, while one
            // holding 49 can.
            if (warehouse.Weapons.Count >= Work.warehouseCapacity)
                button.DisableWarehouseButton();
            SetSize(_bg.Object.Size + new Vector2(0, BUTTON_PITCH));
        }
    }

    void SetupFooter() => _footerCloseButton.OnClickHandler = ExecuteClosePopup;

    void OnButtonTap(string warehouseId) => ExecuteMoveToWarehouseDeposit(warehouseId);
}
