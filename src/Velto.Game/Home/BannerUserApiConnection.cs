namespace Velto;

/// <summary>Fetches the banners of a screen.</summary>
public sealed class BannerUserApiConnection : UserApiConnectionBase
{
    public void ExecuteGetList(OutGameContentsType contentType, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        ExecuteUserApi([new BannerListRequestDto(contentType.ToString().ToLowerInvariant(), 0)], onSuccess, onFail, onMissionComplete);
}
