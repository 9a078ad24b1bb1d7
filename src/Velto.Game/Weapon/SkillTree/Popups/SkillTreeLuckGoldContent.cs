namespace Velto;

/// <summary>A price that the player can't pay, and what he has.</summary>
public class SkillTreeLuckGoldContent : Component
{
    [Scene]
    SceneObject _requireGoldAnchor,
        _ownGoldAnchor;

    LabeledNumber _requireGold = null!,
        _ownGold = null!;

    public void Init(int ownGold, int requireGold)
    {
        Object.Active = true;
        var factory = CommonUIFactory.Instance;
        _requireGold = factory.CreateLargeLabeledNumber(_requireGoldAnchor, I18nHelper.Get("REQUIRED"), LabelType.GOLD, null);
        _requireGold.SetNumber(requireGold);
        _requireGold.SetNumTextColor(VeltoConfig.CAUTION_RED_TEXT_COLOR);
        _ownGold = factory.CreateLargeLabeledNumber(_ownGoldAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null);
        _ownGold.SetNumber(ownGold);
    }
}
