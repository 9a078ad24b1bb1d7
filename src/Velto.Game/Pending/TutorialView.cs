namespace Velto;

public partial class TutorialView : TutorialViewBase
{
    [ThreadStatic] static TutorialView? _instance;

    public static TutorialView? Instance => _instance.Live;
    protected override void OnWake() => _instance = this;

    public bool IsForceTutorial() => Tutorial?.Progress < TutorialProgress.END;

    // It has nothing to show yet.
    public bool IsTutorialShowing() => false;
}
