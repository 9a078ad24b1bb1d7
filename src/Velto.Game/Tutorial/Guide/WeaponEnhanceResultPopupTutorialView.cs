/*
 * Lets the result popup start the lesson's closing talk through TutorialAction. StartTutorial runs
 * it only while the lesson stands at ENHNACE_ANIMATION, the step named by the confirm popup's
 * guide; Praise awaits two lines, then gives EvolveTreeButton and EVOLVE_TREE to Leave.
 */
namespace Velto;

/// <summary>Tibb is proud of the result, and leads on to the skill tree.</summary>
public class WeaponEnhanceResultPopupTutorialView : GrowthGuide
{
    WeaponEnhanceResultPopupView _popupView = null!;

    protected override void Hook()
    {
        _popupView = Object.Get<WeaponEnhanceResultPopupView>()!;
        _popupView.TutorialAction = StartTutorial;
    }

    public void StartTutorial()
    {
        if (IsAt(TutorialEnhanceProgress.ENHNACE_ANIMATION))
            Run(Praise());
    }

    async Routine Praise()
    {
        await Talk("TUTORIAL_ENHANCE_3", "TUTORIAL_ENHANCE_4");
        Leave(
            TutorialView.ArrowDirection.DOWN,
            _popupView.EvolveTreeButton,
            "EvolveTreeButton is null",
            TutorialEnhanceProgress.EVOLVE_TREE
        );
    }
}
