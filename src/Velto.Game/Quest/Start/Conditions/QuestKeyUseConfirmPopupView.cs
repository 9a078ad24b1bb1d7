namespace Velto;

/// <summary>The key, how many it takes, and how many would be left.</summary>
public class QuestKeyUseConfirmPopupView : QuestKeyUseConfirmPopupViewBase
{
    [Scene]
    Label _keyItemRequireText,
        _keyItemShortCautionText;

    [Scene]
    SceneObject _keyItemThumbContainer,
        _itemPossessionDiffContainer,
        _keyItemShortCaution;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupContent(QuestKeyUseConfirmPopup!.KeyItem!);
        return base.CreatePopup(data);
    }

    void SetupContent(QuestKeyItemUseData key)
    {
        var thumb = new ItemThumbData(key.KeyItemData, ItemThumbData.ThumbSize.Size180, ItemThumbData.ThumbType.WITH_USEQUANTITY)
        {
            useQuantity = key.Quantity,
        };
        CommonUIFactory.Instance.CreateItemThumb(thumb, _keyItemThumbContainer, null);
        _keyItemRequireText.Text = I18nHelper.Get("QUEST_REQUIRED_KEY_ITEM_NOTIFICATION", key.KeyItemData.Name);
        var held = key.UserKeyItemData?.Quantity ?? 0;
        SetupKeyItemUseDiff(key.Quantity, held);
        SetupKeyItemShortCautionText(key.KeyItemData, held < key.Quantity);
        SetupFooterButton(held < key.Quantity);
    }

    // Whoever has too few would be told of fewer than none.
    void SetupKeyItemUseDiff(int requireKeyItemQuantity, int userKeyItemQuantity)
    {
        var factory = CommonUIFactory.Instance;
        var caption = I18nHelper.Get("OWN");
        if (userKeyItemQuantity < requireKeyItemQuantity)
            factory.CreateLargeLabeledNumber(_itemPossessionDiffContainer, caption, LabelType.NONE, null).SetNumber(userKeyItemQuantity);
        else
            factory
                .CreateLargeDiffNumber(_itemPossessionDiffContainer, caption, LabelType.NONE, null)
                .SetNumber(userKeyItemQuantity, userKeyItemQuantity - requireKeyItemQuantity);
    }

    void SetupKeyItemShortCautionText(IItemData keyItemData, bool isKeyItemShort)
    {
        _keyItemShortCaution.Active = isKeyItemShort;
        _keyItemShortCautionText.Text = I18nHelper.Get("QUEST_REQUIRED_KEY_ITEM_SHORT", keyItemData.Name);
        _keyItemShortCautionText.Color = VeltoConfig.CAUTION_RED_TEXT_COLOR;
    }

    void SetupFooterButton(bool isKeyItemShort)
    {
        var use = AddFooterChoice("NOT_USE", "USE", ExecuteConfirmUseKey);
        if (isKeyItemShort)
            use?.DisableTap();
    }
}
