namespace Velto;

/// <summary>Base of Tibb's two words on the way to the first quest; there only during the first day.</summary>
public abstract class QuestSelectGuide : Component
{
    protected static TutorialView Guide => TutorialView.Instance!;

    protected sealed override void OnWake()
    {
        if (TutorialView.Instance?.Tutorial?.Progress <= TutorialProgress.END_HOME)
            Attach();
        else
            Destroy();
    }

    /// <summary>Has the view beside it call <see cref="StartTutorial"/>.</summary>
    protected abstract void Attach();

    public void StartTutorial()
    {
        if (Guide.Tutorial?.Progress == TutorialProgress.QUEST_SELECT)
            Run(Tutorial());
    }

    public abstract Routine Tutorial();

    protected static async Routine SayAndPoint(string key, Func<VeltoButtonBase?> target, Action? onClick = null)
    {
        await Wait.Frame; // the tap that led here still has to put the last arrow away, and the guide with it
        Guide.BlockAllTap();
        await Guide.Say(key);
        Guide.UnBlockAllTap();
        Guide.ShowArrow(
            TutorialView.ArrowDirection.UP,
            target(),
            () =>
            {
                Guide.HideArrow();
                Guide.UnBlockAllTap();
                onClick?.Invoke();
            }
        );
    }
}
