namespace Velto;

/// <summary>Opens the sort popup for the lists that keep their own filter.</summary>
static class CharacterSortRequests
{
    extension(IGameController controller)
    {
        /// <param name="filter">Changed in place when the player confirms.</param>
        public void ShowCharacterSortPopup(CharacterCommonFilter? filter, Action<CharacterCommonFilter> onConfirmed) =>
            PopupRequests.PublishPopup<CharacterCommonSortPopupViewModel>(
                controller.Kernel,
                (popup, _) =>
                {
                    popup.Id = "CharacterCommonSortPopup";
                    popup.FromContentType = CharacterCommonSortContentType.PARTY_EDIT;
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
