namespace Velto.Server;

/// <summary>A reward as it is kept while it waits: only what the game's rewards say.</summary>
public sealed record Reward(string Kind, string? Type, string? Thing, int Quantity, int Level)
{
    public static Reward Of(RewardDto reward) =>
        new(
            reward.reward_type,
            reward.type,
            reward.item_id ?? reward.weapon_id ?? reward.character_id ?? reward.emblem_id,
            Math.Max(1, reward.quantity),
            reward.level
        );

    public RewardDto ToDto() =>
        new()
        {
            reward_type = Kind,
            type = Type,
            quantity = Quantity,
            level = Level,
            min = Kind == "point" ? Quantity : 0,
            max = Kind == "point" ? Quantity : 0,
            item_id = Kind == "item" ? Thing : null,
            weapon_id = Kind == "weapon" ? Thing : null,
            character_id = Kind == "character" ? Thing : null,
            emblem_id = Kind == "emblem" ? Thing : null,
        };
}
