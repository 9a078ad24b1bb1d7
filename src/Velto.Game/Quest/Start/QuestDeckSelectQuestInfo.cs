namespace Velto;

/// <summary>Kind, number and title of a quest in one line.</summary>
public class QuestDeckSelectQuestInfo : Component
{
    const float Gap = 20;

    [Scene]
    QuestCategoryLabel _categoryLabel;

    [Scene]
    Label _questNumber,
        _questTitle;

    [Scene]
    Row _layout;

    public void Setup(IQuestData? questData)
    {
        if (questData is null)
            return;
        // These two have no plate.
        _layout.Gap = new(questData.Category is QuestCategory.HUNT or QuestCategory.LABYRINTH ? 0 : Gap, 0);
        _categoryLabel.Setup(questData.Category);
        Write(_questNumber, questData.QuestMetaNumber);
        Write(_questTitle, questData.Title);
    }

    static void Write(Label label, string? text)
    {
        label.Text = text ?? "";
        label.Object.Active = label.Text.Length > 0;
        label.Object.Size = label.Object.Size with { X = Math.Min(label.TextSize.X + 2, label.Object.Size.X) };
    }
}
