using Velto.Server;

namespace Velto.Desktop;

/// <summary>Joins the services of this machine while the title opens, and starts them again when they die.</summary>
sealed class LocalKeeper : ServiceKeeper
{
    string _folder = "",
        _secret = Secret.New();
    string? _program,
        _trouble;
    Routine? _joining;

    public LocalServices? Services { get; private set; }

    /// <summary>Before the game starts, which needs the secret at once.</summary>
    /// <param name="program">See <see cref="LocalServices.Join"/>.</param>
    public void Begin(string folder, string? program = null)
    {
        _folder = folder;
        _program = program;
        try
        {
            _secret = Secret.Of(folder, _secret);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"The services' secret is not kept yet: {fault.Message}");
        }
        DeploymentSettings.Use("SHARED_SECRET", _secret);
        _joining = Run(Join());
    }

    protected override void OnFrame()
    {
        if (Services is { Gone.IsCompleted: true })
            _joining = Run(Join());
    }

    protected override void AfterDestroy() => Services?.Dispose();

    protected override async Routine<string?> Ensure()
    {
        if (_joining is { IsEnded: true } && Services is null or { Gone.IsCompleted: true })
            _joining = Run(Join());
        await Wait.Until(() => _joining is { IsEnded: true });
        return _trouble ?? (SpareCopy.TakeNotice(_folder) ? I18nHelper.Get("SERVICES_RESTORED") : null);
    }

    async Routine Join()
    {
        Services?.Dispose();
        Services = null;
        QVX.QVXBase.ServiceUrl = ""; // somebody else may live there by now, and passwords are sent to it
        _trouble = null;
        try
        {
            Services = await Workers.Run(() =>
            {
                Secret.Of(_folder, _secret);
                return LocalServices.Join(_folder, _program);
            });
            Services.Use();
            VeltoAssetManager.Instance.Live?.FollowServices();
            QVX.QVXBase.ServiceUrl = Services.BaseUrl;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or System.ComponentModel.Win32Exception)
        {
            Log.Warn(fault.Message);
            _trouble =
                fault is ServicesDoNotStartException { IsDiskFull: true } || Files.IsDiskFull(fault)
                    ? I18nHelper.Get("STORAGE_FULL")
                    : I18nHelper.Get("SERVICES_DO_NOT_START", _folder);
        }
    }
}
