namespace Velto.Workshop;

/// <summary>What samples let somebody win.</summary>
static class Prizes
{
    public static Reward Of(IWeaponData weapon) =>
        new()
        {
            RewardType = RewardType.WEAPON,
            Weapon = weapon,
            Quantity = 1,
        };

    public static Reward Of(UserCharacterData character) =>
        new()
        {
            RewardType = RewardType.CHARACTER,
            Character = character,
            Quantity = 1,
        };

    public static Reward Tonics(int count) =>
        new()
        {
            RewardType = RewardType.ITEM,
            Item = Examples.Tonic,
            Quantity = count,
        };

    public static Reward Points(PointType type, int count) =>
        new()
        {
            RewardType = RewardType.POINT,
            PointType = type,
            Quantity = count,
        };

    public static Reward Stones(int count) => new() { RewardType = RewardType.STONE, Quantity = count };
}
