namespace Velto;

/// <summary>Tibb points at the first quest.</summary>
public class QuestTutorialView : QuestSelectGuide
{
    QuestView _questView = null!;

    protected override void Attach()
    {
        _questView = Object.Get<QuestView>()!;
        _questView.OnStartTutorial = StartTutorial;
    }

    public override Routine Tutorial()
    {
        _questView.SetActiveQuestListViewScroll(false);
        return SayAndPoint("TUTORIAL_QUEST_LIST_0", GetQuestCell);
    }

    public VeltoButtonBase? GetQuestCell() => _questView.GetCellFromQuestId(TutorialOutGameDefine.QUEST_SELECT_BATTLE_ID)?.QuestButton;
}
