using Velto.OutGame.Event;

namespace Velto;

/// <summary>Builds the event pages anew for each target, and passes on what they ask for.</summary>
public class EventView : EventViewBase, IEventContentViewDelegate
{
    [Scene]
    Template<EventContentView> _contentViewTemplate;

    EventContentView? _contentView;

    protected override void TargetMapEventDataChanged(TargetMapEventData? data)
    {
        if (data is null || !QuestUtils.IsTypeForEventList(data.MapContentType))
            return;
        RemoveContentViewChanged(true);
        _contentView = _contentViewTemplate.Create(Object);
        _contentView.Setup(Event!.EventTopDataList ?? [], Event.NextEventText, OnClose, this);
        _contentView.Show(data);
    }

    protected override void RemoveContentViewChanged(bool removeView)
    {
        if (!removeView)
            return;
        _contentView.Live?.Remove();
        _contentView = null;
    }

    protected override void ContentBackChanged(bool back)
    {
        if (back)
            _contentView.Live?.Back();
    }

    void OnClose()
    {
        RemoveContentViewChanged(true);
        ExecuteCloseView();
    }

    public bool OnBeforeContentChange(MapEventContentType type, EventTopData data)
    {
        var isOpen = false;
        ExecuteIsOpenEvent(
            new()
            {
                eventContentType = type,
                eventTopData = data,
                onValidate = answer => isOpen = answer,
            }
        );
        return isOpen;
    }

    public void OnSliding(bool sliding)
    {
        if (sliding)
            ContentBlockView.Instance?.ExecuteBlock();
        else
            ContentBlockView.Instance?.ExecuteUnBlock();
    }

    public void OnAfterContentChange(MapEventContentType type, EventTopData? data) => ExecuteChangeEventContent(data);

    public void OnContentReload(EventTopData data) => ExecuteReloadEventView(data);

    public void OnTapQuestListItem(EventQuestData data) => ExecuteStartEventQuest(data);

    public void OnLongTapQuestListItem(EventQuestData data) => ExecuteShowEventQuestConditionInfoPopup(data.QuestCellData);

    public void OnLoading(bool loading) => ExecuteEventContentLoading(loading);

    public void OnBackEventList() => ExecuteReloadEventListData();

    // The pages have turned there by themselves.
    public void OnGotoQuestListView(EventTopData data) { }

    public void OnGotoTrophyView(EventTopData data) => ExecuteGotoTrophyView(data);

    public void OnGotoExchangeView(EventTopData data) => ExecuteGotoExchangeView(data);

    public void OnShowFeatureDetail(EventTopFeaturedData data) => ExecuteShowEventFeatureDetail(data);

    public void OnShowHowToPlay(EventTopData data) => ExecuteShowHowToPlay(data);

    public void OnGotoEventGachaView(EventTopData data) => ExecuteGotoEventGachaView(data);

    public void OnGotoGuildView(EventTopData data) => ExecuteGotoGuildView(data);

    public void OnShowCollectiveRewards(EventTopData data) => ExecuteShowCollectiveRewardListPopup(data);

    public void OnGotoHuntQuest(EventTopData data) => ExecuteStartHuntEventQuest(data);

    public void OnShowHuntRewardPopup(EventHuntRewardPopupData data) => ExecuteShowHuntRewardPopup(data);

    public void OnShowHuntHistory(EventTopData data) => ExecuteShowHuntHistoryPopup(data);

    public void OnShowHowToPlayHunt(EventTopData data) => ExecuteShowHowToPlay(data);

    public void OnShowCollectiveRewardPopup(EventTopData data) => ExecuteShowCollectiveRewardPopup(data);

    public void OnShowHuntRanking(EventTopData data) => ExecuteShowHuntRankingPopup(data);

    public void OnShowHuntRewards(EventTopData data) => ExecuteShowHuntRewardListPopup(data);
}
