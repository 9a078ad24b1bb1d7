namespace Velto;

/// <inheritdoc cref="IHappyBoxData"/>
public class HappyBoxData : IHappyBoxData
{
    public string HappyBoxId { get; set; } = "";
    public List<HappyBoxDailyRewardData> DailyRewardDataList { get; set; } = [];
    public string Title { get; set; } = "";
    public TimeSpan ReceiptLimitDay { get; set; }
    public List<IHappyBoxCharacterGroupData> HappyBoxCharacterGroupDataList { get; set; } = [];

    public HappyBoxData() { }

    public HappyBoxData(IHappyBoxData? source)
    {
        if (source is null)
            return;
        HappyBoxId = source.HappyBoxId;
        DailyRewardDataList = [.. source.DailyRewardDataList?.Select(each => new HappyBoxDailyRewardData(each)) ?? []];
        Title = source.Title;
        HappyBoxCharacterGroupDataList = source.HappyBoxCharacterGroupDataList;
        ReceiptLimitDay = TimeSpan.FromDays(source.ReceiptLimitDay.Days);
    }

    public override string ToString() =>
        $"[HappyBoxData: HappyBoxId={HappyBoxId}, DailyRewards={DailyRewardDataList}, Title={Title}, "
        + $"ReceiptLimitDay={ReceiptLimitDay}]";
}
