namespace Velto;

/// <summary>The player's gold before and after a sale.</summary>
public interface IItemSellResult
{
    int BeforeGold { get; }
    int AfterGold { get; }
}
