using static Velto.GameState;

namespace Velto;

/// <summary>Makes an item of the server's record.</summary>
public class ItemDtoConverter
{
    public ItemData? ConvertItemMasterResponse(ItemMasterResponseData? row)
    {
        if (row is null)
            return null;
        var item = new ItemData
        {
            ItemId = row.item_id,
            Category = Utility.ItemCategoryStringToEnum(row.category),
            Type = Utility.ItemTypeStringToEnum(row.type),
            AssetId = row.asset_id,
            Name = row.name,
            Description = row.description,
            DropQuestOrder = row.drop_quest_orders is { Count: > 0 } drops ? [.. drops] : null,
            Order = row.order,
            RestrictionQuantity = row.restriction?.quantity ?? 0,
            Price = row.price,
            Rarity = Utility.RarityStringToEnum(row.rarity),
            Attribute = Utility.AttributeStringToEnum(row.attribute),
            SkillUpCategory = Utility.SkillCategoryStringToEnum(row.skillup_category),
            SkillUpType = Utility.SkillTypeStringToEnum(row.skillup_type),
            WeaponData = Works.WeaponDataManager.GetData(row.weapon_id),
            TermEnd = row.term?.end ?? 0,
            QuestIdList = row.quest_ids is { Count: > 0 } quests ? [.. quests] : null,
            Exp = row.exp,
            EffectType = Utility.ItemEffectTypeStringToEnum(row.effect?.effect_type),
        };
        // A fragment looks like the weapon that it becomes.
        if (item is { Type: ItemType.FRAGMENT, WeaponData: { } weapon })
        {
            item.Rarity = weapon.Rarity;
            item.Attribute = weapon.Attribute;
            item.AssetId = weapon.AssetId;
        }
        return item;
    }
}
