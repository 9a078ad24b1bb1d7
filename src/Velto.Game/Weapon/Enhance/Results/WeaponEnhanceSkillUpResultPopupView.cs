/*
 * Shows the skills that an enhancement raised, taken from the result on its view model, and
 * stretches the popup by the height they need. Without a result only the title is set before the
 * base class builds the rest.
 */
namespace Velto;

/// <summary>The skills that rose. A button leads to the weapon's tree.</summary>
public class WeaponEnhanceSkillUpResultPopupView : WeaponEnhanceSkillUpResultPopupViewBase
{
    [Scene]
    WeaponEnhanceSkillUpResultPopup _resultPopup;

    [Scene]
    SceneObject _evolveTreeButtonAnchor;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_SKILL_UP_RESULT_TITLE"));
        if (WeaponEnhanceSkillUpResultPopup?.AnimationData is { } result)
        {
            _resultPopup.SetupActiveSkills(result);
            _resultPopup.SetupAutoKill(result);
            // Height is read after both setups, so that it can take in what they have laid out.
            SetSize(_bg.Object.Size + new Vector2(0, _resultPopup.Height));
            EvolveTreeButtons.Create(result, _evolveTreeButtonAnchor, ExecuteTransitionEvolveTreeFromSkillUpResult);
        }
        return base.CreatePopup(data);
    }
}
