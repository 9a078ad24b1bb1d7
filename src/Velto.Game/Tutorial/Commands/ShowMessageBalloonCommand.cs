namespace Velto.OutGame.Deck;

/// <summary>Tibb says these texts, one for each tap.</summary>
public class ShowMessageBalloonCommand(string[] messages, Action? onComplete = null) : Command(onComplete)
{
    public string[] Messages => messages;

    /// <summary>For when the balloon's usual place would hide what he speaks of.</summary>
    public TutorialMessage.Position? Position { get; init; }

    public override void Execute()
    {
        var balloon = Guide.ShowMessageBalloon(Messages, Complete)?.SetChara(TutorialMessage.Chara.KELMORA);
        if (Position is { } position)
            balloon?.SetPosition(position);
    }
}
