namespace Velto;

/// <summary>Screens between header and footer, one at a time.</summary>
public enum OutGameContentsType
{
    None, Quest, Enhance, Exchange, GachaTop, GachaDetail, GachaAnim, GachaResult, Friend, Item, Chat, Inventory, CultivationMenu,
    CharacterLimitBreak, Present, WeaponEnhance, WeaponLimitBreak, WeaponEvolution, WeaponDissolve, Map, SkillTree, Option, ADV, Trophy, Home, Deck,
    WarehouseDeposit, WarehouseTop, WarehouseInventory, WarehouseTakeout, Guild, WeaponLiberate, LabyrinthMap,
}
