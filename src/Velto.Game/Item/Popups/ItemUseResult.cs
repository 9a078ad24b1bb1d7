/*
 * Holds the stamina and the item count on both sides of a use as plain numbers; copying from a
 * null result leaves all four at 0.
 */
namespace Velto;

/// <inheritdoc cref="IItemUseResult"/>
public class ItemUseResult : IItemUseResult
{
    public int BeforeStamina { get; set; }
    public int AfterStamina { get; set; }
    public int BeforeQuantity { get; set; }
    public int AfterQuantity { get; set; }

    public ItemUseResult() { }

    public ItemUseResult(IItemUseResult? source)
    {
        if (source is null)
            return;
        BeforeStamina = source.BeforeStamina;
        AfterStamina = source.AfterStamina;
        BeforeQuantity = source.BeforeQuantity;
        AfterQuantity = source.AfterQuantity;
    }
}
