namespace Velto.OutGame.Deck;

/// <summary>Base of the steps of a guide.</summary>
public class Command(Action? onComplete = null) : ICommand
{
    protected static TutorialView Guide => TutorialView.Instance!;

    public Action? OnComplete { get; set; } = onComplete;

    public virtual void Execute() { }

    public virtual void Complete() => OnComplete?.Invoke();

    public virtual void Dispose() { }
}
