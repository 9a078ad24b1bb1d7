using Vessa;

namespace Velto;

/// <summary>For screens that bring many small files, each of which takes some frames however small it is.</summary>
public static class HurriedLoading
{
    const int FILES_AT_ONCE = 120;

    // The next screen may wake before the last one has gone.
    [ThreadStatic]
    static int _screens;

    public static void While(Component owner)
    {
        if (!VessaManager.IsSetUp)
            return;
        Count(1);
        R3.Disposable.Create(static () => Count(-1)).EndWith(owner);
    }

    static void Count(int change)
    {
        _screens += change;
        if (!VessaManager.IsSetUp)
            return;
        var usual = VeltoVessaSetting.GetVessaSetting();
        VessaManager.DownloadExecutor.MaxParallel = _screens > 0 ? FILES_AT_ONCE : usual.maxParallelDownload;
        VessaManager.LoadExecutor.MaxParallel = _screens > 0 ? FILES_AT_ONCE : usual.maxParallelLoad;
    }
}
