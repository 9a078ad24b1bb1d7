namespace Velto;

/// <summary>How many of an item the player has, and his stamina, before and after its use.</summary>
public class ItemUseNumbers : Component
{
    [Scene]
    SceneObject _quantityAnchor,
        _staminaAnchor;

    public void SetDiffNumbers(int quantityBefore, int quantityAfter, int staminaBefore, int staminaAfter)
    {
        Create(_quantityAnchor, "OWN").SetNumber(quantityBefore, quantityAfter);
        Create(_staminaAnchor, "STAMINA").SetNumber(staminaBefore, staminaAfter);
    }

    static DiffNumber Create(SceneObject anchor, string labelKey) =>
        CommonUIFactory.Instance.CreateLargeDiffNumber(anchor, I18nHelper.Get(labelKey), LabelType.NONE, null);
}
