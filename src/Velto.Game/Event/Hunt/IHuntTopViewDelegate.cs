namespace Velto;

/// <summary>Also hears the buttons that only a hunt has.</summary>
public interface IHuntTopViewDelegate : IEventTopViewDelegate
{
    void OnGotoHuntQuest(EventTopData data);
    void OnShowHuntRewardPopup(EventHuntRewardPopupData data);
    void OnShowHowToPlayHunt(EventTopData data);
    void OnShowHuntHistory(EventTopData data);
    void OnShowHuntRanking(EventTopData data);
    void OnShowHuntRewards(EventTopData data);
}
