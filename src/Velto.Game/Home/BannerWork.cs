using static Velto.GameState;

namespace Velto;

/// <summary>Fetches the banners of a screen.</summary>
public class BannerWork : BaseWork
{
    readonly BannerDtoConverter _converter = new();
    List<IBannerData> _bannerDataList = [];

    /// <summary>In the server's order. The same list is filled again by the next call.</summary>
    public List<IBannerData> BannerDataList => _bannerDataList;

    public void Init()
    {
        _bannerDataList = [];
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public void ExecuteList(Action? onSuccess, OutGameContentsType contentType, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.BannerUserApiConnection.ExecuteGetList(
            contentType,
            () => Finish(ExecuteListAfterTask, onSuccess),
            Begin(onFail),
            onMissionComplete
        );

    void ExecuteListAfterTask()
    {
        _bannerDataList.Clear();
        _bannerDataList.AddRange((User.bannerList?.list ?? []).Select(_converter.ConvertBannerListListResponse).OfType<IBannerData>());
    }
}
