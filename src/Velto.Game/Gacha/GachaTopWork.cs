using static Velto.GameState;

namespace Velto;

/// <summary>Which gachas are on offer now.</summary>
public class GachaTopWork : BaseWork
{
    public void Init()
    {
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public GachaSetDisplayData[] GetGachaSetDisplayDataList() =>
        CeckTerm(
            Works
                .GachaSetDataManager.GetAllDataList()
                .FindAll(static set =>
                    set.Type is PointType.GOLD or PointType.STONE or PointType.GACHA_TICKET && Utility.CheckTerm(set.Term)
                )
        );

    public GachaSetDisplayData[] GetSpecialTicketGachaSetDisplayDataList() =>
        CeckTerm([
            .. Works
                .GachaSetDataManager.GetAllDataList()
                .Where(static set => set.Type == PointType.SPECIAL_TICKET && Utility.CheckTerm(set.Term))
                .OrderByDescending(static set => set.Priority),
        ]);

    public bool CheckGachaSetCondition(IGachaSetData? set) =>
        set is { GachaList.Length: > 0 } && Works.ConditionDataManager.CheckConditionSetSatisfied(set.ConditionSetId);

    public GachaSetDisplayData[] CeckTerm(List<IGachaSetData> sets) =>
        [.. sets.Where(CheckGachaSetCondition).Select(static set => new GachaSetDisplayData { GachaSet = set, NewsUrl = set.NewsUrl })];

    /// <summary>Tickets that the player holds for the special gachas on offer.</summary>
    public int GetNumAvailableTickets() =>
        Works
            .GachaWork.GetSpecialTicketGachaDisplayDataList(GetSpecialTicketGachaSetDisplayDataList())
            .Sum(static gacha => gacha.UserItem?.Quantity ?? 0);
}
