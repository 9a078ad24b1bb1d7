namespace Velto;

/// <summary>Stones on the left, items on the right.</summary>
public class QuestStaminaShortPopupView : QuestStaminaShortPopupViewBase
{
    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupFooterButton(QuestStaminaShortPopup!.HasRecoveryItem);
        return base.CreatePopup(data);
    }

    void SetupFooterButton(bool hasRecoveryItem)
    {
        MainButtonData stone = new(MainButton.ButtonType.ORANGE, I18nHelper.Get("USE_STONE"), OnStoneUseButtonTapped),
            item = new(MainButton.ButtonType.ORANGE, I18nHelper.Get("USE_ITEM"), OnItemUseButtonTapped);
        var buttons = _buttonTemplate?.AddFooterButton([stone, item], true);
        if (!hasRecoveryItem)
            buttons?[item.label]?.DisableTap();
    }

    void OnStoneUseButtonTapped() => ExecuteUseStone();

    void OnItemUseButtonTapped() => ExecuteUseItem();
}
