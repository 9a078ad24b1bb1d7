namespace Velto;

/// <summary>How much of one kind came in, and whether the player can hold no more.</summary>
public interface IUserOpenedPresentCategoryData
{
    int Quantity { get; }
    bool IsUpperLimit { get; }
}
