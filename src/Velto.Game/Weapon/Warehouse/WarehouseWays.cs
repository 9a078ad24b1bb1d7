namespace Velto;

/// <summary>What the screens of the shelves share: the number of a shelf, and the way from one of them to the next.</summary>
static class WarehouseWays
{
    /// <summary>Shelves are counted from "warehouse_0", and players count from 1.</summary>
    public static int NumberOf(string? warehouseId) => int.TryParse(warehouseId?.Split('_').GetSafeValue(1), out var index) ? index + 1 : 0;

    static WarehouseWork Work => ServiceContainer.WorkManager.WarehouseWork;

    extension(IShelfScreen screen)
    {
        /// <summary>Begins a visit to the shelf that the player has chosen.</summary>
        public void Enter(WarehouseContentType page)
        {
            if (screen.InitSubContentData is WarehouseContentData target)
                screen.SelectWarehouseId = target.selectWarehouseId;
            Work.Init(page, screen.SelectWarehouseId);
            screen.WeaponListFilter = Work.WeaponListFilter;
            screen.ReloadWeaponList();
        }

        public void ReloadWeaponList() => screen.ShowWeapons(Work.GetWeaponByPosition);
    }

    extension(IGameController controller)
    {
        public void SortShelf(IShelfScreen screen, WeaponSortContentType list) =>
            controller.ShowWeaponSortPopup(
                list,
                screen.WeaponListFilter,
                filter =>
                {
                    screen.WeaponListFilter = filter;
                    Work.ExecuteTargetCandidateSort(filter);
                    screen.ReloadWeaponList();
                }
            );

        /// <summary>Also from a popup, which closes.</summary>
        public void DoPublish(OutGameContentsType content, ISubContentChangeData? target = null)
        {
            var events = controller.Kernel.Events;
            events.Publish(new ClosePopupEvent());
            events.Publish(DynamicBgEvent.End(0.05f));
            events.Publish(new ContentChangeEvent { content = content, nextSubContentData = target });
        }

        public void MoveToShelf(OutGameContentsType content, string? warehouseId) =>
            controller.DoPublish(content, new WarehouseContentData { selectWarehouseId = warehouseId ?? "" });

        public void MoveToWeapons() =>
            controller.DoPublish(OutGameContentsType.Inventory, new InventoryContentData { contentType = InventoryContentType.WEAPON });

        /// <summary>Before weapons are moved.</summary>
        public void AskOfShelf(string titleKey, string question, Action agreed) =>
            PopupRequests.PublishSimplePopup(
                controller.Kernel,
                (_, data) =>
                {
                    data.Title = I18nHelper.Get(titleKey);
                    data.BodyText = question;
                    data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                },
                onClose: canceled =>
                {
                    if (!canceled)
                        agreed();
                }
            );

        /// <summary>A result, or why nothing happened.</summary>
        public void TellOfShelf(string text) =>
            PopupRequests.PublishSimplePopup(
                controller.Kernel,
                (_, data) =>
                {
                    data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                    data.ButtonType = PopupFooterButtonType.OK;
                    data.BodyText = text;
                }
            );
    }
}
