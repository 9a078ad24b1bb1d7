namespace Velto;

/// <summary>The keys that a quest is about to use up.</summary>
public class QuestKeyItemUseData
{
    public int Quantity { get; set; }
    public bool IsFreeable { get; set; }
    public IItemData KeyItemData { get; set; } = null!;
    public IUserItemData? UserKeyItemData { get; set; }
}
