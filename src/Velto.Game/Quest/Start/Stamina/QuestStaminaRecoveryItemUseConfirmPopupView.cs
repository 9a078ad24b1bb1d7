namespace Velto;

/// <summary>The item, and stamina and stock before and after.</summary>
public class QuestStaminaRecoveryItemUseConfirmPopupView : QuestStaminaRecoveryItemUseConfirmPopupViewBase
{
    static QuestWork Work => ServiceContainer.WorkManager.QuestWork;

    [Scene]
    Label _itemName,
        _itemDescription;

    [Scene]
    SceneObject _itemThumbContainer,
        _itemPossessionDiffContainer,
        _staminaDiffContainer;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        Setup(QuestStaminaRecoveryItemUseConfirmPopup!.RecoveryItem!);
        return base.CreatePopup(data);
    }

    public void Setup(IUserItemData item)
    {
        SetupItemData(item);
        SetupFooterButton();
    }

    void SetupItemData(IUserItemData item)
    {
        var factory = CommonUIFactory.Instance;
        _itemName.Text = item.Name;
        _itemDescription.Text = item.Description;
        var thumb = new ItemThumbData(item, ItemThumbData.ThumbSize.Size210, ItemThumbData.ThumbType.WITH_USEQUANTITY);
        factory.CreateItemThumb(thumb, _itemThumbContainer, null).UpdateUseQuantity(1);
        var stamina = Work.GetUserCurrentStamina();
        var after = ServiceContainer.WorkManager.ItemWork.GetExpectedAfterStamina(item);
        factory.CreateLargeDiffNumber(_staminaDiffContainer, I18nHelper.Get("STAMINA"), LabelType.NONE, null).SetNumber(stamina, after);
        factory
            .CreateLargeDiffNumber(_itemPossessionDiffContainer, I18nHelper.Get("OWN"), LabelType.NONE, null)
            .SetNumber(item.Quantity, item.Quantity - 1);
    }

    void SetupFooterButton() => AddFooterChoice("NOT_USE", "USE", ExecuteConfirmUseRecoveryItem);
}
