namespace Velto;

/// <summary>The box from which the player draws, and what is gone from it.</summary>
public interface IUserEventGachaSetData : IEventGachaSetData
{
    int CurrentBoxIndex { get; }
    List<IUserEventGachaPrizeData> EarnedPrizes { get; }
    IUserItemData? UserItem { get; }
}
