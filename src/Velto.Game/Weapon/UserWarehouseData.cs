/*
 * Holds one warehouse with its status and weapons, either empty or taken over from another
 * instance; a null source leaves the defaults.
 */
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
        // The list itself is shared, so a weapon added to it through one warehouse appears in the
        // other.
        Weapons = source.Weapons;
    }

    public override string ToString() =>
        $"[UserWarehouseData: WarehouseId={WarehouseId} Status={Status} Weapons={string.Concat((Weapons ?? []).Select(static weapon => $"{weapon}, "))}";
}
