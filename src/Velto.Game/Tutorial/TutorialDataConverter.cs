namespace Velto;

/// <summary>Finds the step that a row of the server means.</summary>
public class TutorialDataConverter
{
    const string CATEGORY_FORCE = "force";

    public TutorialProgressData ConvertTutorialMasterResponse(TutorialMasterResponseData row) =>
        new()
        {
            tutorialId = row.tutorial_id,
            questId = row.quest_id,
            order = row.order,
            isForce = row.category == CATEGORY_FORCE,
            progress = Enum.GetValues<TutorialProgress>()
                .FirstOrDefault(step => step.ToString().Equals(row.tutorial_id, StringComparison.OrdinalIgnoreCase)),
        };
}
