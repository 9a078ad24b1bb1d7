namespace Velto;

/// <summary>Opens the sort popup for the lists that keep their own filter.</summary>
static class WeaponSortRequests
{
    extension(IGameController controller)
    {
        /// <param name="filter">Changed in place when the player confirms.</param>
        public void ShowWeaponSortPopup(WeaponSortContentType list, WeaponFilter? filter, Action<WeaponFilter> onConfirmed) =>
            PopupRequests.PublishPopup<WeaponSortPopupViewModel>(
                controller.Kernel,
                (popup, _) =>
                {
                    popup.Id = "WeaponSortPopup";
                    popup.FromContentType = list;
                    popup.Filter = filter;
                },
                onClose: (popup, canceled) =>
                {
                    if (!canceled && popup.Filter is { } chosen)
                        onConfirmed(chosen);
                }
            );
    }
}
