namespace Velto;

/// <summary>An event's box draws.</summary>
public class EventGachaSetGroupDisplayData
{
    public string NewsUrl { get; set; } = "";
    public IEventGachaSetGroupData EventGachaSetGroupData { get; set; } = null!;
    public List<EventGachaSetDisplayData> EventGachaSetDisplayDatas { get; set; } = [];
    public ITermData? Term;

    public List<IUserItemData> GetUserItems() => EventGachaSetDisplayDatas.ConvertAll(set => set.UserEventGachaSetData.UserItem)!;
}
