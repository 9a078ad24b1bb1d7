namespace Velto.OutGame.Deck;

/// <summary>Tibb says these texts, one for each tap.</summary>
public class ShowMessageBalloonCommand(string[] messages, Action? onComplete = null) : Command(onComplete)
{
    public string[] Messages => messages;

    public override void Execute() => Guide.ShowMessageBalloon(Messages, Complete)?.SetChara(TutorialMessage.Chara.KELMORA);
}
