namespace Velto;

/// <inheritdoc cref="IUserConsumptionData"/>
public class UserConsumptionData : ConsumptionData, IUserConsumptionData
{
    public IUserItemData? UserItem { get; set; }
    public IUserWeaponData? UserWeapon { get; set; }
    public IUserPointData? UserPoint { get; set; }
    public IUserStoneData? UserStone { get; set; }
    public IUserConsumptionSetData? UserConsumptionSet { get; set; }
    public bool IsSatisfied { get; set; }

    public UserConsumptionData() { }

    public UserConsumptionData(IConsumptionData source)
        : base(source) { }

    public UserConsumptionData(IUserConsumptionData? source)
        : base(source)
    {
        if (source is null)
            return;
        UserItem = new UserItemData(source.UserItem);
        UserWeapon = new UserWeaponData(source.UserWeapon);
        UserPoint = new UserPointData(source.UserPoint);
        UserStone = new UserStoneData(source.UserStone);
        IsSatisfied = source.IsSatisfied;
    }

    public int ConsumeLimit =>
        !IsSatisfied
            ? 0
            : ConsumptionType switch
            {
                ConsumptionType.POINT => Times(UserPoint?.Current),
                ConsumptionType.ITEM => Times(UserItem?.Quantity),
                ConsumptionType.STONE => Times(StonePaymentType == StonePaymentType.PAID_ONLY ? UserStone?.Paid : UserStone?.Current),
                ConsumptionType.SET => UserConsumptionSet?.ConsumeLimit ?? 0,
                ConsumptionType.WEAPON => UserWeapon is null ? 0 : 1,
                _ => 0,
            };

    // What costs nothing can be paid without end.
    int Times(int? held) => Quantity > 0 ? (held ?? 0) / Quantity : int.MaxValue;

    public override string ToString() =>
        $"[UserConsumptionData: {base.ToString()}, UserItem={UserItem}, UserWeapon={UserWeapon}, "
        + $"UserPoint={UserPoint}, UserConsumptionSet={UserConsumptionSet}, IsSatisfied={IsSatisfied}, "
        + $"ConsumeLimit={ConsumeLimit}]";
}
