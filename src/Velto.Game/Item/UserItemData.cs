/*
 * Adds to an item how many the player holds and how many are to be used; made from a bare item,
 * both amounts start at 0.
 */
namespace Velto;

/// <inheritdoc cref="IUserItemData"/>
public class UserItemData : ItemData, IUserItemData
{
    public int Quantity { get; set; }
    public int UseQuantity { get; set; }

    public UserItemData() { }

    public UserItemData(IItemData source)
        : base(source) { }

    public UserItemData(IUserItemData? source)
        : base(source)
    {
        if (source is null)
            return;
        Quantity = source.Quantity;
        UseQuantity = source.UseQuantity;
    }

    /// <summary>Stocks are the same by their item; amounts don't count.</summary>
    public override bool Equals(object? obj) => obj is UserItemData { ItemId: { Length: > 0 } id } && id == ItemId;

    /// <summary>
    /// Hashes the id alone, in step with Equals, so changing Quantity doesn't lose an entry in a
    /// set or dictionary.
    /// </summary>
    public override int GetHashCode() => (ItemId ?? "").GetHashCode();
}
