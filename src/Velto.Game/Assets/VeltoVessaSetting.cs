using Vessa;

namespace Velto;

/// <summary>How the game speaks to the asset delivery service.</summary>
public static class VeltoVessaSetting
{
    const int APP_ID = 3;

    public static VessaSettings GetVessaSetting() =>
        new()
        {
            url = DeploymentSettings.Get("ASSET_URL", VeltoUrlConfig.BASE_URL + "/assets"),
            clientSecretKey = DeploymentSettings.Get("ASSET_CLIENT_KEY", "3f0c97d2a45be816c7d90e2b5a18f643"),
            aesKey = DeploymentSettings.Get("ASSET_LIST_KEY", "8c41e07db"),
            appId = APP_ID,
            cachingType = CachingType.VessaAutoDelete,
            unloadAll = false,
            version = 2,
            maxParallelDownload = 1,
            maxParallelLoad = 2,
        };
}
