using Velto.OutGame.Deck;

namespace Velto;

/// <summary>Tibb explains the recommendation, and has it taken as it is.</summary>
public class DeckRecommendPopupTutorialView : Component
{
    DeckRecommendPopupView _deckRecommendPopupView = null!;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        if (TutorialView.Instance?.IsForceTutorial() != true)
        {
            Destroy();
            return;
        }
        _deckRecommendPopupView = Object.Get<DeckRecommendPopupView>()!;
        _deckRecommendPopupView.OnCreatePopup = () => Guide.Run(StartTutorial());
    }

    async Routine StartTutorial()
    {
        // The tap that opens the popup is still ending the step before.
        await Wait.EndOfFrame;
        if (IsDestroyed || Guide.Tutorial is not { Progress: TutorialProgress.DECK_EDIT, DeckProgress: TutorialDeckProgress.RECOMMEND })
            return;
        Guide.BlockAllTap();
        var balloon = new ShowMessageBalloonCommand([I18nHelper.Get("TUTORIAL_DECK_1"), I18nHelper.Get("TUTORIAL_DECK_2")])
        {
            Position = TutorialMessage.Position.UP,
        };
        var arrow = new ShowArrowCommand(TutorialView.ArrowDirection.DOWN, _deckRecommendPopupView.OkButton);
        new SerialCommand([balloon, arrow], EndTutorial).Execute();
    }

    static void EndTutorial()
    {
        Guide.HideArrow();
        Guide.BlockAllTap();
        Guide.ExecuteSetDeckProgress(TutorialDeckProgress.AFTER_RECOMMEND);
    }
}
