/*
 * Fills the result popup from the view model's AnimationData and starts its animation while the
 * popup is being created. The old state is set before the gauge starts, since the climb begins
 * from it, and the base class goes on with the popup afterwards.
 */
namespace Velto;

/// <summary>The level climbs and the values with it. Unless skills rose too, a button leads to the weapon's tree.</summary>
public class WeaponEnhanceResultPopupView : WeaponEnhanceResultPopupViewBase
{
    [Scene]
    WeaponEnhanceResultPopup _resultPopup;

    [Scene]
    SceneObject _evolveTreeButtonAnchor;

    HexaButton? _evolveTreeButton;

    public Action? TutorialAction
    {
        set => _resultPopup.TutorialAction = value;
    }
    public VeltoButtonBase? EvolveTreeButton => _evolveTreeButton.Live;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_ENHANCE_RESULT_TITLE"));
        // Without animation data or a weapon after the step, the popup gets only its title.
        if (WeaponEnhanceResultPopup?.AnimationData is { afterWeaponData: { } after } result)
        {
            _resultPopup.SetBeforeWeaponData(result.beforeWeaponData);
            // Points are shown only for a rarity that has a skill tree.
            if (SkillTreeNodeUtils.HasTree(after.Rarity))
                _resultPopup.SetEvolvePoint(result.beforeEvolvePoint, result.afterEvolvePoint);
            _resultPopup.StartGaugeAnimation(result.beforeWeaponData, after);
            if (!result.skillUp)
                _evolveTreeButton = EvolveTreeButtons.Create(result, _evolveTreeButtonAnchor, ExecuteTransitionEvolveTreeFromEnhanceResult);
        }
        return base.CreatePopup(data);
    }
}
