namespace Velto;

/// <summary>Shows the emblem with its name.</summary>
public class EventEmblemRewardPopupView : EventEmblemRewardPopupViewBase
{
    [Scene]
    GuildEmblemCell _emblemCell;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("EVENT_EMBLEM_TITLE"));
        if (EventEmblemRewardPopup?.Data is { } emblem)
            _emblemCell.Setup(emblem, action: null);
        else
            _emblemCell.Object.Active = false;
        return base.CreatePopup(data);
    }
}
