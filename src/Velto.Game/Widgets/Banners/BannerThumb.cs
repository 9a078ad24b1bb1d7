namespace Velto;

/// <summary>The picture of a banner.</summary>
public class BannerThumb : VeltoRawImage
{
    [Scene]
    Label _title;

    public void UpdateData(IBannerData banner)
    {
        _title.Text = banner.Title;
        UpdateImage(ABInfoResolver.GetBannerInfo(banner.AssetId), null);
    }
}
