using Velto.OutGame.Deck;

namespace Velto;

/// <summary>Tibb at the party: has the chairs filled by a recommendation, and leads on to the map.</summary>
public class DeckTopTutorialView : Component
{
    DeckTopView _deckTopView = null!;

    static TutorialView Guide => TutorialView.Instance!;

    protected override void OnWake()
    {
        if (TutorialView.Instance?.IsForceTutorial() != true)
        {
            Destroy();
            return;
        }
        _deckTopView = Object.Get<DeckTopView>()!;
        _deckTopView.OnLoadData = StartTutorial;
    }

    public void StartTutorial()
    {
        if (Guide.Tutorial is not { Progress: TutorialProgress.DECK_EDIT } tutorial)
            return;
        if (tutorial.DeckProgress == TutorialDeckProgress.START)
            ExecuteTutorialStartCommand();
        else if (tutorial.DeckProgress == TutorialDeckProgress.AFTER_RECOMMEND)
            ExecuteTutorialAfterRecommendCommand();
    }

    public void ExecuteTutorialStartCommand()
    {
        Guide.BlockAllTap();
        var arrow = new ShowArrowCommand(TutorialView.ArrowDirection.DOWN, _deckTopView.AutoButton, HideTutorialArrow);
        new SerialCommand([Say("TUTORIAL_DECK_0"), arrow], HandOverToPopup).Execute();
    }

    public void HideTutorialArrow()
    {
        Guide.HideArrow();
        Guide.BlockAllTap();
    }

    static void HandOverToPopup()
    {
        Guide.ExecuteSetDeckProgress(TutorialDeckProgress.RECOMMEND);
        Guide.UnBlockAllTap();
    }

    public void ExecuteTutorialAfterRecommendCommand()
    {
        Guide.BlockAllTap();
        new SerialCommand([Say("TUTORIAL_DECK_3"), Say("TUTORIAL_DECK_4")], EndTutorial).Execute();
    }

    public void EndTutorial()
    {
        Guide.UnBlockAllTap();
        FooterTutorialView.Instance?.ShowTutorialArrow(OutGameContentsType.Map);
        Guide.ExecuteSetDeckProgress(TutorialDeckProgress.END);
        Guide.ExecuteFinishProgress(TutorialProgress.DECK_EDIT);
    }

    static ShowMessageBalloonCommand Say(string key) => new([I18nHelper.Get(key)]);
}
