using Vessa;

namespace Velto;

/// <summary>Holds what shows the fighters' skills. It lies in the world, so that its effects and cameras do too.</summary>
public class InGameFighters : Component
{
    // Fighters bring hundreds of small files, and each takes some frames however small it is.
    const int FILES_AT_ONCE = 24;

    [Scene]
    SpecialSkillManager _specialSkillManager;

    protected override void OnWake()
    {
        if (!VessaManager.IsSetUp)
            return;
        Hurry(VessaManager.DownloadExecutor);
        Hurry(VessaManager.LoadExecutor);
    }

    void Hurry(IExecutor executor)
    {
        var usual = executor.MaxParallel;
        executor.MaxParallel = Math.Max(usual, FILES_AT_ONCE);
        R3.Disposable.Create(() => executor.MaxParallel = usual).EndWith(this);
    }

    protected override void OnFirstFrame()
    {
        _specialSkillManager.InterfaceRoot = InGameView.UI.RootRectTr;
        _specialSkillManager.WorldShakeRequested += static shake => InGameView.World.TryShake(shake);
    }
}
