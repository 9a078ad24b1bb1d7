/*
 * Takes the start action of the confirm popup on the same object and, only while the enhance
 * lesson stands at ENHANCE_CONFIRM, hands the OK button to Leave with ENHNACE_ANIMATION as the
 * next step.
 */
namespace Velto;

/// <summary>Tibb has the polishing confirmed.</summary>
public class WeaponEnhanceConfirmPopupTutorialView : GrowthGuide
{
    WeaponEnhanceConfirmPopupView _popupView = null!;

    protected override void Hook()
    {
        _popupView = Object.Get<WeaponEnhanceConfirmPopupView>()!;
        _popupView.OnStart = StartTutorial;
    }

    public void StartTutorial()
    {
        if (IsAt(TutorialEnhanceProgress.ENHANCE_CONFIRM))
            Leave(
                TutorialView.ArrowDirection.DOWN,
                _popupView.TutorialOKButton,
                "OKButton is null",
                TutorialEnhanceProgress.ENHNACE_ANIMATION
            );
    }
}
