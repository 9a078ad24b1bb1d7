namespace Velto;

/// <summary>A box that gives something every day for some days.</summary>
public interface IHappyBoxData
{
    string HappyBoxId { get; }
    List<HappyBoxDailyRewardData> DailyRewardDataList { get; }
    string Title { get; }
    TimeSpan ReceiptLimitDay { get; }
    List<IHappyBoxCharacterGroupData> HappyBoxCharacterGroupDataList { get; }
}
