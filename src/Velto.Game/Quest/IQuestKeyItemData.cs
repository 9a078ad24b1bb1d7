namespace Velto;

/// <summary>The key that a play of a quest uses up.</summary>
public interface IQuestKeyItemData
{
    string ItemId { get; }
    int Quantity { get; }
    bool IsFreeable { get; }
}
