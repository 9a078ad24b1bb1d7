namespace Velto;

/// <summary>The price, and stones and stamina before and after.</summary>
public class QuestStaminaRecoveryStoneUseConfirmPopupView : QuestStaminaRecoveryStoneUseConfirmPopupViewBase
{
    static QuestWork Work => ServiceContainer.WorkManager.QuestWork;
    static int Cost => VeltoCommonSetting.user.STAMINA_RECOVERY_STONE_COST;

    [Scene]
    Label _stoneUseConfirmText;

    [Scene]
    SceneObject _stoneThumbContainer,
        _staminaResult,
        _stonePossessionDiffContainer,
        _staminaDiffContainer,
        _stoneShortCaution;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _stoneUseConfirmText.Text = I18nHelper.Get("QUEST_STONE_USE_CONFIRM", Cost);
        var isRecoverable = Work.CheckStaminaRecoverableByStone();
        SetupStoneData(isRecoverable);
        SetupFooterButton(isRecoverable);
        return base.CreatePopup(data);
    }

    void SetupStoneData(bool isStaminaRecoverableByStone)
    {
        var factory = CommonUIFactory.Instance;
        factory.CreateItemThumb(
            new() { size = ItemThumbData.ThumbSize.Size210, assetId = VeltoConfig.STONE_ASSET_ID },
            _stoneThumbContainer,
            null
        );
        _staminaResult.Active = isStaminaRecoverableByStone;
        _stoneShortCaution.Active = !isStaminaRecoverableByStone;
        var stones = Work.GetUserStoneData().Current;
        if (isStaminaRecoverableByStone)
        {
            var stamina = Work.GetUserCurrentStamina();
            factory
                .CreateLargeDiffNumber(_stonePossessionDiffContainer, I18nHelper.Get("OWN"), LabelType.STONE, null)
                .SetNumber(stones, stones - Cost);
            factory
                .CreateLargeDiffNumber(_staminaDiffContainer, I18nHelper.Get("STAMINA"), LabelType.NONE, null)
                .SetNumber(stamina, stamina + Work.GetUserMaxStamina());
            return;
        }
        var held = factory.CreateLargeLabeledNumber(_stonePossessionDiffContainer, I18nHelper.Get("OWN"), LabelType.STONE, null);
        held.SetNumber(stones);
        held.SetNumTextColor(VeltoConfig.CAUTION_RED_TEXT_COLOR);
    }

    void SetupFooterButton(bool isStaminaRecoverableByStone)
    {
        if (isStaminaRecoverableByStone)
            AddFooterChoice("NOT_USE", "USE", ExecuteConfirmUseStone);
        else
            AddFooterChoice("CANCEL", "BUY", ExecuteGoToShop);
    }
}
