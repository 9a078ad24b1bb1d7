namespace Velto;

/// <summary>What forgetting costs, beside the gold that the player has.</summary>
public class SkilltreeResetPopupView : SkillTreeResetPopupViewBase
{
    [Scene]
    SkillTreeLuckGoldContent _luckContent;

    [Scene]
    SkillTreeSufficientGoldContent _sufficientContent;

    [Scene]
    Label _description;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _description.Text = I18nHelper.Get("SKILL_TREE_RESET_CONFIRM_DESC");
        if (SkillTreeResetPopup is { Target: { } weapon, GoldCount: var gold })
        {
            var price = SkillTreeNodeUtils.GetRequireGold(weapon.SkillTreeIds, weapon.Rarity);
            var isSufficient = SkillTreeNodeUtils.IsSufficientGold(gold, weapon.SkillTreeIds, weapon.Rarity);
            if (isSufficient)
                _sufficientContent.Init(gold, price);
            else
                _luckContent.Init(gold, price);
            AddFooterButtons(isSufficient);
        }
        return base.CreatePopup(data);
    }

    void AddFooterButtons(bool isSufficient) =>
        _buttonTemplate?.AddFooterButton(
            [
                new(MainButton.ButtonType.GRAY, I18nHelper.Get("CANCEL"), ExecuteClosePopup),
                new(MainButton.ButtonType.ORANGE, I18nHelper.Get("OK"), isSufficient ? ExecuteReset : null),
            ],
            true
        );
}

/// <summary>Popups are found by the names of their view models, of which this one's is spelt in another way.</summary>
public class SkillTreeResetPopupView : SkilltreeResetPopupView;
