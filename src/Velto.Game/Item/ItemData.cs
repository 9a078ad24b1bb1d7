namespace Velto;

/// <inheritdoc cref="IItemData"/>
public class ItemData : IItemData
{
    public string ItemId { get; set; } = "";
    public ItemCategory Category { get; set; }
    public ItemType Type { get; set; }
    public string Name { get; set; } = "";
    public Rarity Rarity { get; set; }
    public string Description { get; set; } = "";
    public string[]? DropQuestOrder { get; set; }
    public int Price { get; set; }
    public ItemEffectType EffectType { get; set; }
    public string AssetId { get; set; } = "";
    public Attribute Attribute { get; set; }
    public string[]? QuestIdList { get; set; }
    public int Exp { get; set; }
    public int RestrictionQuantity { get; set; }
    public long TermStart { get; set; }
    public long TermEnd { get; set; }
    public int Order { get; set; }
    public SkillCategory SkillUpCategory { get; set; }
    public SkillType SkillUpType { get; set; }
    public IWeaponData? WeaponData { get; set; }

    public ItemData() { }

    public ItemData(IItemData? source)
    {
        if (source is null)
            return;
        ItemId = source.ItemId;
        Category = source.Category;
        Type = source.Type;
        Name = source.Name;
        Rarity = source.Rarity;
        Description = source.Description;
        Price = source.Price;
        EffectType = source.EffectType;
        AssetId = source.AssetId;
        Attribute = source.Attribute;
        QuestIdList = [.. source.QuestIdList ?? []];
        Exp = source.Exp;
        RestrictionQuantity = source.RestrictionQuantity;
        TermStart = source.TermStart;
        TermEnd = source.TermEnd;
        Order = source.Order;
        SkillUpCategory = source.SkillUpCategory;
        SkillUpType = source.SkillUpType;
        WeaponData = source.WeaponData;
    }

    public override string ToString() =>
        $"[ItemData: ItemId={ItemId}, Category={Category}, Type={Type}, Name={Name}, Rarity={Rarity}, "
        + $"Description={Description}, DropQuestOrder={DropQuestOrder}, Price={Price}, EffectType={EffectType}, "
        + $"AssetId={AssetId}, Attribute={Attribute}, QuestIdList={QuestIdList}, Exp={Exp}, "
        + $"RestrictionQuantity={RestrictionQuantity}, TermStart={TermStart}, TermEnd={TermEnd}, Order={Order}, "
        + $"SkillUpCategory={SkillUpCategory}, SkillUpType={SkillUpType}, WeaponData={WeaponData}]";
}
