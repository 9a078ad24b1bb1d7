using Velto.Server;

namespace Velto.Workshop;

/// <summary>Whatever can lie in a bag comes from somewhere and is good for something.</summary>
sealed class ItemsHaveASourceAndAUse : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var given = new HashSet<string>();
        var taken = new HashSet<string>();
        foreach (var member in GameRows.Texts(data).Where(static member => member.Table != "item"))
            if (member.Name == "item_id")
                (member.Record.IsAssignableTo(typeof(RewardDto)) ? given : taken).Add(member.Text);
            else if (member.Record == typeof(GachaPrizeRow))
                given.Add(member.Text);
        foreach (var item in data.All<ItemRow>())
        {
            var place = data.PlaceOf("item", item.item_id);
            if (!given.Contains(item.item_id))
                yield return new(place, $"nothing brings '{item.item_id}'");
            if (!taken.Contains(item.item_id) && !HasOwnUse(data, item))
                yield return new(
                    place,
                    item.type == "skillup" ? $"'{item.item_id}' teaches no weapon" : $"'{item.item_id}' is good for nothing"
                );
        }
    }

    static bool HasOwnUse(GameData data, ItemRow item) =>
        item.type is "enhance" or "stamina"
        || item.type == "skillup"
            && data.All<WeaponRow>()
                .Any(weapon => (weapon.active_skill_ids ?? []).Exists(skill => WeaponCalls.Teaches(data, item, weapon, skill)));
}
