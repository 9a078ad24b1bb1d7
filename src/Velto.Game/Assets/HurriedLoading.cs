using Vessa;

namespace Velto;

/// <summary>For screens that bring many small files, each of which takes some frames however small it is. One such screen at a time.</summary>
public static class HurriedLoading
{
    const int FILES_AT_ONCE = 24;

    public static void While(Component owner)
    {
        if (!VessaManager.IsSetUp)
            return;
        Hurry(VessaManager.DownloadExecutor, owner);
        Hurry(VessaManager.LoadExecutor, owner);
    }

    static void Hurry(IExecutor executor, Component owner)
    {
        var usual = executor.MaxParallel;
        executor.MaxParallel = Math.Max(usual, FILES_AT_ONCE);
        R3.Disposable.Create(() => executor.MaxParallel = usual).EndWith(owner);
    }
}
