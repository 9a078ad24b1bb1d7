namespace Velto;

/// <summary>Shows the emblem with its name.</summary>
public class EventEmblemRewardPopupView : EventEmblemRewardPopupViewBase
{
    [Scene]
    SceneObject _emblemCell;

    [Scene]
    VeltoRawImage _emblem;

    [Scene]
    Label _name;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("EVENT_EMBLEM_TITLE"));
        if (EventEmblemRewardPopup?.Data is { } emblem)
        {
            _name.Text = emblem.name;
            _emblem.UpdateImage(ABInfoResolver.GetEmblemInfo(emblem.assetId), null);
        }
        else
            _emblemCell.Active = false;
        return base.CreatePopup(data);
    }
}
