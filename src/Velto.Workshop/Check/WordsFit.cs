using Velto.Server;

namespace Velto.Workshop;

/// <summary>Names and lines that the screens have only so much room for.</summary>
sealed class WordsFit : ICheck
{
    // csharpier-ignore
    static readonly Dictionary<(string Table, string Member), int> Room = new()
    {
        [("quest", "title")] = 26, [("quest", "sub_title")] = 46, [("weapon", "name")] = 24, [("weapon", "description")] = 90, [("skill_charge", "short_name")] = 10,
        [("skill_charge", "name")] = 24, [("skill_chain", "name")] = 26, [("skill_special", "name")] = 24, [("item", "name")] = 24, [("character", "name")] = 24, [("enemy", "name")] = 24,
        [("tip", "text")] = 120, [("new_player", "phrases")] = 16, [("mission", "name")] = 28, [("map_city", "name")] = 16,
    };

    public IEnumerable<Finding> Run(GameData data) =>
        GameRows
            .Texts(data)
            .Where(text => Room.TryGetValue((text.Table, text.Name), out var room) && text.Text.Length > room)
            .Select(text => new Finding(
                text.Place,
                $"'{text.Text}' has {text.Text.Length} characters; {Room[(text.Table, text.Name)]} fit"
            ));
}
