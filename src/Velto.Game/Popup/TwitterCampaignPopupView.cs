namespace Velto;

/// <summary>The offer, and the stones that it brings.</summary>
public class TwitterCampaignPopupView : TwitterCampaignPopupViewBase
{
    [Scene]
    Label _description;

    [Scene]
    SceneObject _reward;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _description.Text = TwitterCampaignPopup!.Description ?? "";
        SetupTitle(I18nHelper.Get("TWITTER_WEBVIEW_TITLE"));
        CommonUIFactory.Instance.CreateItemThumb(
            new ItemThumbData { assetId = VeltoConfig.STONE_ASSET_ID, size = ItemThumbData.ThumbSize.Size210 },
            _reward,
            null
        );
        return base.CreatePopup(data);
    }
}
