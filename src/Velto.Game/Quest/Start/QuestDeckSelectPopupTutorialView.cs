namespace Velto;

/// <summary>Tibb points at the button that starts the first quest.</summary>
public class QuestDeckSelectPopupTutorialView : QuestSelectGuide
{
    QuestDeckSelectPopupView _deckSelectView = null!;

    protected override void Attach()
    {
        _deckSelectView = Object.Get<QuestDeckSelectPopupView>()!;
        _deckSelectView.OnStartTutorial = StartTutorial;
    }

    public override Routine Tutorial() => SayAndPoint("TUTORIAL_QUEST_LIST_1", () => _deckSelectView.QuestStartButton, EndTutorial);

    public void EndTutorial() => Guide.ExecuteFinishProgress(TutorialProgress.QUEST_SELECT);
}
