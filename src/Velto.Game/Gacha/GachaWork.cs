using static Velto.GameState;

namespace Velto;

/// <summary>What each draw costs the player now, and the draws themselves.</summary>
/// <remarks>Calls and what this machine remembers are in a further file.</remarks>
public partial class GachaWork : BaseWork
{
    const int NO_LOOP = -1;

    public IGachaSetData? GetGachaSetById(string? gachaSetId) => Works.GachaSetDataManager.GetData(gachaSetId);

    /// <summary>All ways to draw from the set; null when it has no gacha.</summary>
    public List<GachaDisplayData>? GetGachaDisplayDataList(IGachaSetData? set) =>
        set is not { GachaList.Length: > 0 }
            ? null
            :
            [
                .. set
                    .GachaList.Select(static gacha => Works.UserGachaDataManager.GetData(gacha.GachaId))
                    .OfType<IUserGachaData>()
                    .SelectMany(gacha =>
                        (
                            gacha.DrawType == GachaDrawType.BULK
                                ? GetBulkGachaDisplayData(gacha, set.GachaSetId, set.Type)
                                : GetContinuousGachaDisplayData(gacha, set.GachaSetId, set.Type)
                        ) ?? []
                    ),
            ];

    GachaDisplayData Option(IUserGachaData gacha, string gachaSetId, PointType pointType, IConsumptionSetData? price) =>
        new()
        {
            UserGacha = gacha,
            GachaSetId = gachaSetId,
            PointType = pointType,
            IsWithInTerm = Utility.CheckTerm(gacha.Term),
            IsGachaLimitClear = CheckUserGachaLimit(gacha),
            GachaLimit = gacha.ExecuteLimit,
            UserConsumption = Price(price),
            IsConsumable = Price(price) is { IsSatisfied: true },
            DisplayLabels = gacha.Labels,
            UserItem = pointType is PointType.SPECIAL_TICKET or PointType.EVENT
                ? Works.UserItemDataManager.GetData(gacha.GachaConsumption?.Consumptions?.FirstOrDefault()?.Item?.ItemId)
                : null,
        };

    static IUserConsumptionData? Price(IConsumptionSetData? set) =>
        Works.UserConsumptionDataManager.GetData(set)?.UserConsumptions?.FirstOrDefault();

    /// <summary>Many at once for one price, which can be lower the first time.</summary>
    public GachaDisplayData[]? GetBulkGachaDisplayData(IUserGachaData? userGacha, string gachaSetId, PointType pointType)
    {
        if (userGacha is null)
            return null;
        var discount = GetDiscountPrice(userGacha);
        var option = Option(userGacha, gachaSetId, pointType, discount?.ConsumptionSet ?? userGacha.GachaConsumption);
        option.DisplayDrawCount = userGacha.DrawCount;
        option.DisplayLabels = [.. (userGacha.Labels ?? []).Union(discount?.Labels ?? [])];
        if (discount is not null)
        {
            option.IsDiscount = true;
            option.IsFirstDiscount = discount.Count == 1;
            option.BeforeDiscountQuantity = Price(userGacha.GachaConsumption)?.Quantity ?? 0;
        }
        return [option];
    }

    /// <summary>One, or for gold as many as the player can pay.</summary>
    public GachaDisplayData[]? GetContinuousGachaDisplayData(IUserGachaData? userGacha, string gachaSetId, PointType pointType)
    {
        if (userGacha is null)
            return null;
        var one = Option(userGacha, gachaSetId, pointType, userGacha.GachaConsumption);
        one.DisplayDrawCount = 1;
        if (one is not { UserConsumption: { PointType: PointType.GOLD } price, IsGachaLimitClear: true, IsWithInTerm: true })
            return [one];
        var count = Math.Min(Math.Min(price.ConsumeLimit, userGacha.MaxDrawCount), GetCurrentExecuteLimitCount(userGacha) ?? int.MaxValue);
        if (count < 2)
            return [one];
        var many = Option(userGacha, gachaSetId, pointType, userGacha.GachaConsumption);
        many.DisplayDrawCount = count;
        return [one, many];
    }

    /// <summary>Of the next draw, when it is cheaper.</summary>
    public IGachaDiscountPriceData? GetDiscountPrice(IUserGachaData userGacha)
    {
        if (userGacha.Discount is not { Type: not GachaDiscountType.NONE, DiscountPriceList: { } prices } discount)
            return null;
        var drawn = discount.Type == GachaDiscountType.TOTAL ? userGacha.UserGachaCount?.Total : userGacha.UserGachaCount?.Daily;
        return prices.FirstOrDefault(price => price.Count == (drawn ?? 0) + 1);
    }

    public bool CheckUserGachaLimit(IUserGachaData userGacha) => GetCurrentExecuteLimitCount(userGacha) is null or > 0;

    /// <summary>Draws that are left; null when nothing limits them.</summary>
    public int? GetCurrentExecuteLimitCount(IUserGachaData userGacha)
    {
        if (userGacha.ExecuteLimit is not { } limit)
            return null;
        int? daily = limit.Daily == 0 ? null : limit.Daily - (userGacha.UserGachaCount?.Daily ?? 0),
            total = limit.Total == 0 ? null : limit.Total - (userGacha.UserGachaCount?.Total ?? 0);
        return daily is null || total < daily ? total : daily;
    }

    public int GetRestCount(GachaDisplayData gacha) =>
        Math.Min(gacha.DisplayDrawCount, GetCurrentExecuteLimitCount(gacha.UserGacha) ?? int.MaxValue);

    /// <summary>Some are only seen by those who have a ticket.</summary>
    public List<GachaDisplayData> GetSpecialTicketGachaDisplayDataList(GachaSetDisplayData[] sets) =>
        [
            .. sets.Select(OnlyOption)
                .OfType<GachaDisplayData>()
                .Where(static gacha => gacha.IsWithInTerm && (gacha.UserItem is { Quantity: > 0 } || !gacha.UserGacha.Disappear)),
        ];

    GachaDisplayData? OnlyOption(GachaSetDisplayData set)
    {
        var options = GetGachaDisplayDataList(set.GachaSet);
        if (options is { Count: > 1 })
            Log.Error("ガチャグループのガチャセットには、ガチャ台は1つしか設定できません");
        return options?.FirstOrDefault();
    }

    public List<StepGachaSetGroupDisplayData> GetStepGachaSetGroupDisplayDataList()
    {
        var shown = new List<StepGachaSetGroupDisplayData>();
        foreach (var group in Works.StepGachaSetGroupDataManager.GetAllDataList())
        {
            if (!Utility.CheckTerm(group.Term) || !Works.ConditionDataManager.CheckConditionSetSatisfied(group.ConditionSet))
                continue;
            var user = Works.UserStepGachaSetGroupDataManager.GetData(group.StepGachaSetGroupId);
            var step = user?.CurrentStep ?? 0;
            if (group.LoopTarget == NO_LOOP && user?.TotalStep > group.LastStep)
                continue;
            if (step >= group.GachaSets.Count)
            {
                Log.Error(
                    $"[gacha] invalid current step. step_gacha_id: {group.StepGachaSetGroupId}, GachaSetsCount: {group.GachaSets.Count}, currentStep: {step}."
                );
                continue;
            }
            if (GetGachaDisplayDataList(group.GachaSets[step])?.FirstOrDefault() is not { } gacha)
                continue;
            gacha.UserStepGacha = user;
            gacha.StepCount = new() { Current = step + 1, LastStep = group.LastStep + 1 };
            shown.Add(
                new()
                {
                    Description = group.Description,
                    GachaDisplayData = gacha,
                    StepGachaSetGroupData = group,
                }
            );
        }
        return shown;
    }

    public List<EventGachaSetGroupDisplayData> GetEventGachaSetGroupuDisplayDataList() =>
        [
            .. Works
                .EventGachaSetGroupDataManager.GetAllDataList()
                .Where(static group => Utility.CheckTerm(group.Term) && IsKnown(group.EventScheduleId))
                .Select(group => new EventGachaSetGroupDisplayData
                {
                    EventGachaSetGroupData = group,
                    NewsUrl = group.NewsUrl,
                    Term = group.Term,
                    EventGachaSetDisplayDatas = group.EventGachaSets.ConvertAll(set => Box(group, set)),
                }),
        ];

    static bool IsKnown(string? eventScheduleId) =>
        string.IsNullOrEmpty(eventScheduleId)
        || Works.EventScheduleDataManager.GetData(eventScheduleId) is { } schedule && Openness.Of(schedule, schedule.ReceiptTerm).IsKnown;

    EventGachaSetDisplayData Box(IEventGachaSetGroupData group, IEventGachaSetData set)
    {
        var gacha = GetGachaDisplayDataList(set.GachaSetData)?.FirstOrDefault();
        var user =
            Works.UserEventGachaSetDataManager.GetData(set.EventGachaSetId)
            ?? new UserEventGachaSetData(set)
            {
                EarnedPrizes = [],
                UserItem = Works.UserItemDataManager.GetData(
                    set.GachaSetData?.GachaList?.FirstOrDefault()?.GachaConsumption?.Consumptions?.FirstOrDefault()?.Item?.ItemId
                ),
            };
        // After the last box it is filled again.
        var box = set.Boxes.ElementAtOrDefault(user.CurrentBoxIndex) ?? set.Boxes.LastOrDefault() ?? [];
        return new()
        {
            EventScheduleId = group.EventScheduleId,
            EventGachaSetGroupId = group.EventGachaSetGroupId,
            UserEventGachaSetData = user,
            GachaDisplayData = gacha,
            DisplayCurrentBox =
            [
                .. box.OfType<IEventGachaPrizeData>()
                    .Select(prize =>
                        user.EarnedPrizes?.Find(earned => earned.id == prize.id) is { } earned
                            ? new UserEventGachaPrizeData(earned)
                            : new UserEventGachaPrizeData(prize)
                    ),
            ],
        };
    }
}
