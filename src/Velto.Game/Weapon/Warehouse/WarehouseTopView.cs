namespace Velto;

/// <summary>One row for each shelf of the player, and below them the next one that he can buy.</summary>
public class WarehouseTopView : WarehouseTopViewBase
{
    [Scene]
    Template<WarehouseSelectButton> _warehouseSelectButtonTemplate;

    [Scene]
    SceneObject _buttonContainer,
        _inventorybuttonContainer;

    List<IUserWarehouseData> _warehouseList = [];

    static WarehouseWork Work => ServiceContainer.WorkManager.WarehouseWork;

    protected override void Bind()
    {
        base.Bind();
        GetWarehouseList();
        SetupSelectButton();
        SetupInventoryButton();
    }

    void GetWarehouseList() => _warehouseList = Work.WarehouseList;

    void SetupSelectButton()
    {
        foreach (var warehouse in _warehouseList)
        {
            var button = _warehouseSelectButtonTemplate.Create(_buttonContainer);
            button.Setup(warehouse.WarehouseId, warehouse.Weapons.Count, Work.warehouseCapacity, OnButtonTap);
            if (warehouse.Status != WarehouseStatus.UNAVAILABLE)
                continue;
            button.EnableWarehouseLock();
            button.WarehouseLockTextSetup(Work.warehousePrice);
            return; // they are bought one after the other
        }
    }

    void SetupInventoryButton()
    {
        var button = CommonUIFactory.Instance.CreateMiniSubButton(
            MiniSubButton.ButtonType.GRAY,
            _inventorybuttonContainer,
            MiniSubButton.ButtonWidth.WIDTH_210,
            I18nHelper.Get("WEAPON_LIST")
        );
        button.OnClickHandler = ExecuteMoveToInventory;
    }

    void OnButtonTap(string warehouseId)
    {
        if (_warehouseList.Find(warehouse => warehouse.WarehouseId == warehouseId) is not { } tapped)
            return;
        if (tapped.Status == WarehouseStatus.UNAVAILABLE)
            ExecuteOpenWarehousePurchasePopup(warehouseId);
        else
            ExecuteMoveToWarehouseInventory(warehouseId);
    }
}
