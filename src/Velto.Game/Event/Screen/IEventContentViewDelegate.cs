namespace Velto;

/// <summary>Who holds the event pages: hears of each change between them, and all that they ask for.</summary>
public interface IEventContentViewDelegate : ICollectiveTopViewDelegate, IHuntTopViewDelegate
{
    /// <summary>Whether the page may still open.</summary>
    bool OnBeforeContentChange(MapEventContentType type, EventTopData data);
    void OnAfterContentChange(MapEventContentType type, EventTopData? data);
    void OnContentReload(EventTopData data);
    void OnTapQuestListItem(EventQuestData data);
    void OnLongTapQuestListItem(EventQuestData data);
    void OnSliding(bool sliding);
    void OnLoading(bool loading);
    void OnBackEventList();
}
