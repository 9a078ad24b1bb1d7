using Velto.Server;

namespace Velto.Workshop;

/// <summary>Players tell quests apart by chapter and order, such as "1-14". Without either there is no number.</summary>
sealed class QuestNumbersStandOnce : ICheck
{
    public IEnumerable<Finding> Run(GameData data) =>
        from chapter in data.All<QuestRow>()
            .Where(static quest => quest.chapter > 0 && quest.order > 0)
            .GroupBy(static quest => (quest.category, quest.chapter))
        from namesakes in chapter.GroupBy(static quest => quest.order)
        from quest in namesakes.Skip(1)
        select new Finding(
            data.PlaceOf("quest", quest.quest_id),
            $"'{namesakes.First().quest_id}' is {quest.chapter}-{quest.order} already; free is order {chapter.Max(static other => other.order) + 1}"
        );
}
