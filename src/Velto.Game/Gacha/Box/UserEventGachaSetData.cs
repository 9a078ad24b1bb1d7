namespace Velto;

/// <inheritdoc cref="IUserEventGachaSetData"/>
public class UserEventGachaSetData : EventGachaSetData, IUserEventGachaSetData
{
    public int CurrentBoxIndex { get; set; }
    public List<IUserEventGachaPrizeData> EarnedPrizes { get; set; } = [];
    public IUserItemData? UserItem { get; set; }

    public UserEventGachaSetData(IEventGachaSetData source)
        : base(source) { }
}
