namespace Velto;

/// <summary>The picture of a banner.</summary>
public class BannerThumb : VeltoRawImage
{
    public void UpdateData(IBannerData banner) => UpdateImage(ABInfoResolver.GetBannerInfo(banner.AssetId), null);
}
