/*
 * Shows an item's summary and picks its footer buttons from the item's category, effect and type
 * together with the mode in which the popup was opened. A button for a next step performs nothing
 * itself: it stores the step in the view model and closes the popup as not canceled.
 */
namespace Velto;

/// <summary>Offers what can be done with an item where it was tapped: sell it, use it, or look where it comes from.</summary>
public class ItemDetailPopupView : ItemDetailPopupViewBase
{
    [Scene]
    ItemSummary _item;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("ITEM"));
        SetupCloseButton();
        if (ItemDetailPopup is { UserItemData: { } item } popup)
        {
            _item.SetContent(item);
            _buttonTemplate?.AddFooterButton(ButtonsFor(item, popup.ItemDetailPopupType), true);
        }
        await Wait.Frame;
    }

    MainButtonData[] ButtonsFor(IUserItemData item, ItemDetailPopupType mode)
    {
        // The order of the checks matters: categories that can be sold are settled here by mode
        // alone, and only INSTANT items get past the next check. An owned material offers SELL and
        // GO_TO_QUEST, the same item as a reward only CLOSE.
        if (IsEnhanceOrMaterialItem(item))
            return mode switch
            {
                ItemDetailPopupType.MATERIAL => CreateGoQuestButton(),
                ItemDetailPopupType.OWNED => CreateSellAndGoQuestButton(item),
                _ => CreateCloseButton(),
            };
        if (item.Category != ItemCategory.INSTANT)
            return [];
        // Outside OWNED a recovery item falls through to the last line, where its type decides
        // between the quest button and CLOSE.
        if (IsStaminaRecoveryItem(item) && mode == ItemDetailPopupType.OWNED)
            return CreateUseButton(item);
        return IsRelatedToQuestItem(item) ? CreateGoQuestButton() : CreateCloseButton();
    }

    static bool IsEnhanceOrMaterialItem(IUserItemData item) =>
        item.Category is ItemCategory.EXCHANGE or ItemCategory.MATERIAL or ItemCategory.FRAGMENT;

    static bool IsStaminaRecoveryItem(IUserItemData item) => item.EffectType is ItemEffectType.STAMINA_FULL or ItemEffectType.STAMINA_HALF;

    static bool IsRelatedToQuestItem(IUserItemData item) => item.Type is ItemType.KEY or ItemType.EVENT_GACHA_EXCHANGE;

    /// <summary>
    /// With a quantity of 0 SELL stays in the footer without an action, while GO_TO_QUEST still
    /// works.
    /// </summary>
    MainButtonData[] CreateSellAndGoQuestButton(IUserItemData item) =>
        [Step("SELL", ItemPopupType.ITEM_SELL, item.Quantity > 0), .. CreateGoQuestButton()];

    MainButtonData[] CreateGoQuestButton() => [Step("GO_TO_QUEST", ItemPopupType.ITEM_QUEST, isEnabled: true)];

    MainButtonData[] CreateUseButton(IUserItemData item) =>
        [Step("USE", ItemPopupType.ITEM_USE_CONFIRM, item is { Quantity: > 0, Type: ItemType.STAMINA })];

    /// <summary>
    /// Closes as canceled. ItemPopupType starts at ITEM_SELL, its zero value, so the step alone
    /// does not show whether one was chosen.
    /// </summary>
    MainButtonData[] CreateCloseButton() => [new(MainButton.ButtonType.GRAY, I18nHelper.Get("CLOSE"), () => Close(canceled: true))];

    /// <summary>
    /// A disabled step keeps its label and colour but gets null for its action.
    /// </summary>
    MainButtonData Step(string labelKey, ItemPopupType step, bool isEnabled) =>
        new(MainButton.ButtonType.ORANGE, I18nHelper.Get(labelKey), isEnabled ? () => Choose(step) : null);

    void Choose(ItemPopupType step)
    {
        // Stored before closing, so the step is already there when the close is handled.
        ItemDetailPopup!.ItemPopupType = step;
        Close(canceled: false);
    }
}
