/*
 * Lets a player buy shelves and move weapons between them and what he carries. Push and Pop get
 * their shelf from Open, which refuses one that is still "unavailable"; Purchase lifts that
 * status. Both moves check the whole request before changing either side, so a refused check moves
 * nothing.
 */
namespace Velto.Server;

/// <summary>The back shelf: weapons that are kept and not carried.</summary>
static class WarehouseCalls
{
    static UserGetWarehouseListResponseData Open(Call call, string? id)
    {
        var shelf = call.Player.Warehouses.Find(each => each.warehouse_id == id) ?? throw new Refusal($"there is no shelf '{id}'");
        return shelf.status != "unavailable" ? shelf : throw new Refusal("this shelf is not yours yet");
    }

    [Endpoint("warehouse.purchase")]
    static WarehousePurchaseResponseDto Purchase(Call call, string id)
    {
        // Open cannot be used here, as it refuses the very shelves that are for sale.
        var shelf = call.Player.Warehouses.Find(each => each.warehouse_id == id) ?? throw new Refusal($"there is no shelf '{id}'");
        if (shelf.status != "unavailable")
            throw new Refusal("this shelf is yours already");
        call.Player.PayStones(call.Setting.warehouse.purchase_price);
        shelf.status = "purchased";
        shelf.time.update = call.Now;
        return new() { success = true };
    }

    [Endpoint("warehouse.pushContent")]
    static WarehousePushContentResponseDto Push(Call call, string id, List<string>? weapons)
    {
        var shelf = Open(call, id);
        // Without Distinct, an id sent twice would count twice and lie on the shelf twice.
        var moved = (weapons ?? []).Distinct().Select(call.Player.Weapon).ToList();
        // Filling the shelf exactly is allowed: with room for 100 and 98 there, two more fit and
        // three are refused.
        if (shelf.weapons.Length + moved.Count > call.Setting.warehouse.capacity)
            throw new Refusal("the shelf is full");
        call.Player.TakeAway(call, moved);
        shelf.weapons = [.. shelf.weapons, .. moved.AllAs<UserGetWarehouseWeaponsResponseData>()];
        return new() { success = true };
    }

    [Endpoint("warehouse.popContent")]
    static WarehousePopContentResponseDto Pop(Call call, string id, List<string>? weapons)
    {
        var shelf = Open(call, id);
        var moved = shelf.weapons.Where(weapon => weapons?.Contains(weapon.user_weapon_id) == true).ToList();
        // Ids that are not on the shelf find no weapon, so fewer weapons than distinct ids means
        // that one is missing, and the whole request is refused.
        if (moved.Count != (weapons ?? []).Distinct().Count())
            throw new Refusal("one of these does not lie on this shelf");
        if (call.Player.Weapons.Count + moved.Count > call.Player.WeaponLimit)
            throw new Refusal("you carry too much already");
        // The weapons change their record type on the way, since shelf and player keep them as
        // different types.
        shelf.weapons = [.. shelf.weapons.Except(moved)];
        call.Player.Weapons.AddRange(moved.AllAs<UserWeapon>());
        return new() { success = true };
    }
}
