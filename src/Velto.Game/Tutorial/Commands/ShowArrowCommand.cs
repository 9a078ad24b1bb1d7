namespace Velto.OutGame.Deck;

/// <summary>Points at a button until the player has tapped it.</summary>
public class ShowArrowCommand(TutorialView.ArrowDirection direction, VeltoButtonBase? button, Action? onComplete = null)
    : Command(onComplete)
{
    public TutorialView.ArrowDirection Direction => direction;
    public VeltoButtonBase? Button => button;

    public override void Execute()
    {
        Guide.UnBlockAllTap();
        Guide.ShowArrow(Direction, Button, Complete);
    }
}
