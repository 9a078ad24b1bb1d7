namespace Velto;

/// <summary>Also hears the buttons that only a guild's event has.</summary>
public interface ICollectiveTopViewDelegate : IEventTopViewDelegate
{
    void OnGotoGuildView(EventTopData data);
    void OnShowCollectiveRewardPopup(EventTopData data);
    void OnShowCollectiveRewards(EventTopData data);
}
