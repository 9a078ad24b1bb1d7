namespace Velto;

/// <summary>How many of an item the player holds.</summary>
public interface IUserItemData : IItemData
{
    int Quantity { get; }
    int UseQuantity { get; }
}
