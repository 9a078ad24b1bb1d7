/*
 * Guides the player through the enhance screen in two separate lessons, one for the weapon and one
 * for the material. The screen starts each through an action set in Hook. The weapon lesson ends
 * without touching the enhance progress; only the material lesson calls Leave, with
 * ENHANCE_CONFIRM for the popup that follows.
 */
using static Velto.TutorialView;

namespace Velto;

/// <summary>Tibb at the polishing bench: the first weapon, and something to rub it with.</summary>
public class WeaponEnhanceTutorialView : GrowthGuide
{
    WeaponEnhanceView _weaponEnhanceView = null!;

    protected override void Hook()
    {
        _weaponEnhanceView = Object.Get<WeaponEnhanceView>()!;
        _weaponEnhanceView.OnStartBaseSelectTutorial = OnStartTutorial;
        _weaponEnhanceView.OnStartMaterialSelectTutorial = SelectMaterial;
    }

    public void OnStartTutorial() => Run(ChooseWeapon());

    async Routine ChooseWeapon()
    {
        _weaponEnhanceView.DisableScrollBaseGrid();
        await Talk("TUTORIAL_ENHANCE_0");
        // When Point returns false the lesson stops here, so the text about the chosen weapon
        // isn't shown and the OK button isn't pointed at.
        if (!await Point(ArrowDirection.DOWN, _weaponEnhanceView.BaseWeaponThumbButton, "ThumbButton is null"))
            return;
        await Guide.Say(TutorialMessage.Position.MIDDLE, "TUTORIAL_ENHANCE_1"); // the weapon shows above
        await Point(ArrowDirection.DOWN, _weaponEnhanceView.BaseOKButton, "OKButton is null");
    }

    public void SelectMaterial() => Run(ChooseMaterial());

    async Routine ChooseMaterial()
    {
        _weaponEnhanceView.DisableScrollMaterialGrid();
        await Talk("TUTORIAL_ENHANCE_2");
        if (!await Point(ArrowDirection.DOWN, _weaponEnhanceView.MaterialItemThumbButton, "ItemThumbButton is null"))
            return;
        Leave(ArrowDirection.DOWN, _weaponEnhanceView.MaterialOKButton, "OKButton is null", TutorialEnhanceProgress.ENHANCE_CONFIRM);
    }
}
