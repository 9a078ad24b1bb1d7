namespace Velto;

/// <inheritdoc cref="IUserWarehouseData"/>
public class UserWarehouseData : IUserWarehouseData
{
    public string WarehouseId { get; set; } = "";
    public WarehouseStatus Status { get; set; }
    public List<IUserWeaponData> Weapons { get; set; } = [];

    public UserWarehouseData() { }

    public UserWarehouseData(IUserWarehouseData? source)
    {
        if (source is null)
            return;
        WarehouseId = source.WarehouseId;
        Status = source.Status;
        Weapons = source.Weapons;
    }

    public override string ToString() =>
        $"["
        + $"U"
        + $"s"
        + $"e"
        + $"r"
        + $"W"
        + $"a"
        + $"r"
        + $"e"
        + $"h"
        + $"o"
        + $"u"
        + $"s"
        + $"e"
        + $"D"
        + $"a"
        + $"t"
        + $"a"
        + $": WarehouseId={WarehouseId} Status={Status} Weapons={string.Concat(Weapons?.Select(weapon => weapon + ", " +
        $"") ?? [])}";
}
