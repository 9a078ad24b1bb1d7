using Velto.Server;

namespace Velto.Workshop;

/// <summary>Players choose a party by the attribute on a quest's card. It must not lose against most who wait there.</summary>
sealed class WeakAttributesWin : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        foreach (var quest in data.All<QuestRow>().Where(static quest => quest.wave is { Length: > 0 }))
        {
            if (!Enum.TryParse<Velto.Attribute>(quest.advantageous_attribute, ignoreCase: true, out var praised))
                continue;
            var foes = quest
                .wave.SelectMany(wave => Foes.Of(data, wave))
                .Select(static enemy => Enum.Parse<Velto.Attribute>(enemy.attribute, ignoreCase: true))
                .ToList();
            if (foes.Count(foe => praised.IsWeakAttribute(foe, isExecuterEnemy: false)) * 2 > foes.Count)
                yield return new(
                    data.PlaceOf("quest", quest.quest_id),
                    $"{quest.advantageous_attribute} is said to win, and loses against most of its enemies"
                );
        }
    }
}
