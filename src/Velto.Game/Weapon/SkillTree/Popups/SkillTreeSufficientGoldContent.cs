namespace Velto;

/// <summary>A price, and the player's gold before and after.</summary>
public class SkillTreeSufficientGoldContent : Component
{
    [Scene]
    SceneObject _requireGoldAnchor,
        _diffGoldAnchor;

    LabeledNumber _requireGold = null!;
    DiffNumber _diffGold = null!;

    public void Init(int beforeGold, int requireGold)
    {
        Object.Active = true;
        var factory = CommonUIFactory.Instance;
        _requireGold = factory.CreateLargeLabeledNumber(_requireGoldAnchor, I18nHelper.Get("REQUIRED"), LabelType.GOLD, null);
        _requireGold.SetNumber(requireGold);
        _diffGold = factory.CreateLargeDiffNumber(_diffGoldAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null);
        _diffGold.SetNumber(beforeGold, beforeGold - requireGold);
    }
}
