namespace Velto;

/// <summary>A cost beside what the player holds of it.</summary>
public interface IUserConsumptionData : IConsumptionData, IUserConsumptionOptionalData
{
    IUserItemData? UserItem { get; }
    IUserWeaponData? UserWeapon { get; }
    IUserPointData? UserPoint { get; }
    IUserStoneData? UserStone { get; }
    IUserConsumptionSetData? UserConsumptionSet { get; }
    bool IsSatisfied { get; }
}
