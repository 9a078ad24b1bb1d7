namespace Velto;

public partial class TutorialView : TutorialViewBase
{
    [ThreadStatic] static TutorialView? _instance;

    public enum ArrowDirection { UP, DOWN }

    public static TutorialView? Instance => _instance.Live;
    protected override void OnWake() => _instance = this;

    public bool IsForceTutorial() => Tutorial?.Progress < TutorialProgress.END;

    // It has nothing to show yet.
    public bool IsTutorialShowing() => false;
    public void ShowArrow(ArrowDirection dir, VeltoButtonBase target, Action? onClick = null, SceneObject? maskTarget = null) => throw new NotImplementedException();
    public void HideArrow() => throw new NotImplementedException();
}
