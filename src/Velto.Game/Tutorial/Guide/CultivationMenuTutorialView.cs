namespace Velto;

/// <summary>Tibb at the growth menu: points at the polishing bench.</summary>
public class CultivationMenuTutorialView : GrowthGuide
{
    CultivationMenuView _cultivationView = null!;

    protected override void Hook()
    {
        _cultivationView = Object.Get<CultivationMenuView>()!;
        _cultivationView.OnStartTutorial = OnStartTutorial;
    }

    public void OnStartTutorial() => Run(PointAtEnhancing());

    async Routine PointAtEnhancing()
    {
        await Talk("TUTORIAL_CULTIVATION_MENU_0");
        await Point(TutorialView.ArrowDirection.UP, _cultivationView.EnhanceBtn, "EnhanceButton is null");
        Guide.UnBlockAllTap(); // the loading screen follows, and if that fails, the player must be able to answer
        Guide.DisableView();
    }
}
