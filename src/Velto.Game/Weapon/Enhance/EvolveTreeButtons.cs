namespace Velto;

/// <summary>The way from a result to the skill tree of its weapon.</summary>
static class EvolveTreeButtons
{
    /// <summary>None for the weapons that have no tree.</summary>
    public static HexaButton? Create(CultivationAnimationData result, SceneObject anchor, Action onClick)
    {
        if (!SkillTreeNodeUtils.HasTree(result.baseWeapon.Rarity))
            return null;
        // Its words stand one below the other, or they would be too small to read.
        var label = I18nHelper.Get("WEAPON_DETAIL_POPUP_BUTTON_LABEL_EVOLVETREE").Replace(' ', '\n');
        var button = CommonUIFactory.Instance.CreateHexaButton(anchor, HexaButton.ButtonWidth.WIDTH_156, label);
        button.SetFontSize(30);
        button.OnClickHandler = onClick;
        return button;
    }
}
