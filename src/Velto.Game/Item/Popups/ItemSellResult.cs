/*
 * Holds the two gold amounts of a sale; the copying constructor leaves both at 0 when its source
 * is null.
 */
namespace Velto;

/// <inheritdoc cref="IItemSellResult"/>
public class ItemSellResult : IItemSellResult
{
    public int BeforeGold { get; set; }
    public int AfterGold { get; set; }

    public ItemSellResult() { }

    public ItemSellResult(IItemSellResult? source)
    {
        if (source is null)
            return;
        BeforeGold = source.BeforeGold;
        AfterGold = source.AfterGold;
    }
}
