namespace Velto;

/// <summary>The kind of a quest, on a plate in the colours of that kind.</summary>
public class QuestCategoryLabel : Component
{
    static readonly Vector2 Narrow = new(102, 42),
        Wide = new(150, 42);

    // csharpier-ignore
    static readonly Dictionary<QuestCategory, Vector2> _categorySizeMap = new()
    {
        [QuestCategory.MAIN] = Narrow, [QuestCategory.FREE] = Narrow, [QuestCategory.DAY_OF_WEEK] = Narrow,
        [QuestCategory.EVENT] = Wide, [QuestCategory.CHARACTER] = Narrow, [QuestCategory.GUERRILLA] = Narrow,
        [QuestCategory.EXTRA] = Narrow, [QuestCategory.DAILY] = Wide, [QuestCategory.EVENT_EXTRA] = Narrow,
    };

    static readonly Dictionary<QuestCategory, Color[]> _categoryColorMap = new()
    {
        [QuestCategory.MAIN] = [Color.Bytes(104, 192, 87), Color.Bytes(37, 184, 123)],
        [QuestCategory.FREE] = [Color.Bytes(60, 183, 209), Color.Bytes(58, 111, 207)],
        [QuestCategory.DAY_OF_WEEK] = [Color.Bytes(255, 172, 41), Color.Bytes(207, 97, 0)],
        [QuestCategory.EVENT] = [Color.Bytes(164, 74, 180), Color.Bytes(131, 74, 180)],
        [QuestCategory.CHARACTER] = [Color.Bytes(255, 253, 113), Color.Bytes(192, 160, 11)],
        [QuestCategory.GUERRILLA] = [Color.Bytes(255, 78, 116), Color.Bytes(171, 38, 73)],
        [QuestCategory.EXTRA] = [Color.Bytes(214, 97, 51), Color.Bytes(168, 35, 9)],
        [QuestCategory.DAILY] = [Color.Bytes(205, 235, 99), Color.Bytes(118, 164, 44)],
        [QuestCategory.EVENT_EXTRA] = [Color.Bytes(214, 97, 51), Color.Bytes(168, 35, 9)],
    };

    static readonly Dictionary<QuestCategory, string> NameKeys = Enum.GetValues<QuestCategory>()
        .ToDictionary(static category => category, static category => $"QUEST_CATEGORY_{category}");

    [Scene]
    Label _categoryName;

    [Scene]
    Gradient _gradient;

    public void Setup(QuestCategory category)
    {
        Object.Size = _categorySizeMap.GetValueOrDefault(category);
        Object.Alpha = Object.Size == default ? 0 : 1; // rim and letters would stand out of a plate without size
        _categoryName.Text = I18nHelper.Get(NameKeys[category]);
        if (_categoryColorMap.TryGetValue(category, out var colors))
            _gradient.UpdateGradient(Gradient.DIRECTION.HORIZONTAL, colors);
    }
}
