namespace Velto;

/// <summary>Hears the buttons of an event's top page.</summary>
public interface IEventTopViewDelegate
{
    void OnGotoQuestListView(EventTopData data);
    void OnGotoTrophyView(EventTopData data);
    void OnGotoExchangeView(EventTopData data);
    void OnShowFeatureDetail(EventTopFeaturedData data);
    void OnShowHowToPlay(EventTopData data);
    void OnGotoEventGachaView(EventTopData data);
}
