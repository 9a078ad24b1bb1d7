namespace Velto;

/// <summary>One row for each kind of item.</summary>
public class QuestStaminaRecoveryItemUsePopupView : QuestStaminaRecoveryItemUsePopupViewBase
{
    [Scene]
    Template<QuestStaminaRecoveryItem> _questStaminaRecoveryItemTemplate;

    [Scene]
    SceneObject _questStaminaRecoveryItemListContainer;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        Setup(QuestStaminaRecoveryItemUsePopup!.UserRecoveryItems);
        return base.CreatePopup(data);
    }

    void Setup(IReadOnlyList<QuestStaminaRecoveryItemData> items)
    {
        foreach (var item in items)
        {
            var row = _questStaminaRecoveryItemTemplate.Create(_questStaminaRecoveryItemListContainer);
            row.Setup(item.StaminaRecoveryItem, item.StaminaRecoveryUserItem, () => ExecuteUseRecoveryItem(item.StaminaRecoveryUserItem!));
        }
        var list = _questStaminaRecoveryItemListContainer.Get<Column>()!;
        list.Arrange();
        SetSize(_bg.Object.Size + new Vector2(0, list.Object.Size.Y));
        SetupFooterButton();
    }

    void SetupFooterButton() => AddFooterButton(MainButton.ButtonType.GRAY, "CANCEL", ExecuteClosePopup);
}
