namespace Velto.OutGame.Deck;

/// <summary>Shows pages of tips until the player has closed them.</summary>
[Spare]
public class ShowTutorialTipsPopupCommand(TutorialTipsPoupData data, Action? onComplete = null) : Command(onComplete)
{
    public TutorialTipsPoupData PopupData => data;

    public override void Execute()
    {
        PopupData.onClose = Complete;
        Guide.ExecuteShowTutorialTipsPopup(PopupData);
    }
}
