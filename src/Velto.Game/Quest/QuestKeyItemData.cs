namespace Velto;

/// <inheritdoc cref="IQuestKeyItemData"/>
public class QuestKeyItemData : IQuestKeyItemData
{
    public string ItemId { get; set; } = "";
    public int Quantity { get; set; }
    public bool IsFreeable { get; set; }

    public QuestKeyItemData() { }

    public QuestKeyItemData(IQuestKeyItemData? source)
    {
        if (source is null)
            return;
        ItemId = source.ItemId;
        Quantity = source.Quantity;
        IsFreeable = source.IsFreeable;
    }
}
