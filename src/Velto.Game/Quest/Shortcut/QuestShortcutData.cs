namespace Velto;

/// <summary>What the quest shortcut shows.</summary>
public class QuestShortcutData
{
    public IQuestTopData questTopData = null!;
    public List<IBannerData> bannerList = [];

    public override string ToString() => $"[QuestShortcutData: questTopData={questTopData}, bannerList={bannerList}]";
}
